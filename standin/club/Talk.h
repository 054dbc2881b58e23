#pragma once

#include "engine/base/Date.h"
#include "social/club/community/NewsFeeds.h"
#include "standin/Users.h"

namespace StandIn {

class Peers;

struct ClubLine {
  int number = 0;
  std::string writer, text;
  DateTime time;
  KEPT(number, writer, text, time)
};

/// Something that has happened in a club; what the values mean depends on its kind.
struct ClubEvent {
  int number = 0;
  NewsFeeds::FeedType kind{};
  std::string who;
  int value1 = 0, value2 = 0;
  DateTime time;
  KEPT(number, kind, who, value1, value2, time)
};

/// The notices, chat and news of one club, stored under its key. It is not part of `Club`, so that a line of the chat
/// does not rewrite the whole club.
struct ClubTalk {
  /// Keyed by the number of the slot; 0 is the main notice.
  std::map<int, ClubLine> notices;
  /// The oldest first.
  std::vector<ClubLine> chat;
  std::vector<ClubEvent> events;
  int lastNumber = 0;
  /// When a made-up member does something next. It is not saved, because its timer ends with the program.
  DateTime nextDeed;
  KEPT(notices, chat, events, lastNumber)
};

ClubTalk TalkOf(const Users& users, int clubKey);
ClubTalk& EditTalk(Users& users, int clubKey);

/// Adds a line to the chat, and sends it to all members on the club server, the writer included.
void Say(Peers& peers, int clubKey, int userKey, const std::string& text);
void PutNotice(Peers& peers, int clubKey, int userKey, int slot, const std::string& text);

constexpr int kHasJoined = 1, kHasLeft = 2, kWasExpelled = 3;
/// Adds an event to the club's news without telling the members.
void Remember(Users& users, int clubKey, NewsFeeds::FeedType kind, int userKey, int value1 = 0, int value2 = 0);
void TellNews(Peers& peers, int clubKey, NewsFeeds::FeedType kind, int userKey, int value1 = 0, int value2 = 0);

/// The lines that users find in a made-up club's chat when they first look.
std::vector<ClubLine> FormerChat(const Users& users, int clubKey);
/// Lets the made-up members talk and donate now and then, while a user is on the club server.
void Liven(Peers& peers, int clubKey);
/// Lets a made-up member answer the user, unless other users are online.
void AnswerPerson(Peers& peers, int clubKey, int userKey);

}  // namespace StandIn
