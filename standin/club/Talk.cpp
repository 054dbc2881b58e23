/*
 * Keeps a club's notices, chat and news, and sends what is added to its members. Access goes
 * through `TalksOf`, which fills in the talk of a made-up club when it is first asked for.
 * `TalkOf` hands out a copy for reading, `EditTalk` a reference for changing. Chat lines and
 * events take their numbers from one shared counter, and both lists are cut to their newest
 * entries after an addition.
 */
#include "standin/club/Talk.h"

#include "standin/Answer.h"
#include "standin/Seconds.h"
#include "standin/club/Clubs.h"
#include "standin/club/People.h"
#include "standin/keeping/KeptAsJson.h"

KEPT_IN_COMMON(ClubTalk)

namespace StandIn {
namespace {

/// How many chat lines and events a club keeps; older ones are forgotten.
constexpr int kMostLines = 50, kMostEvents = 100;

// Entries are appended at the end, so the oldest are at the front and go first. With 51 lines and
// a count of 50, one is erased.
void KeepNewest(auto& list, int count) {
  if (Count(list) > count) list.erase(list.begin(), list.end() - count);
}

// Clubs with keys from `kFirstFoundedClub` on start without any talk; the others get a notice and
// a former chat, once.
Commons<ClubTalk>& TalksOf(Users& users, int clubKey) {
  auto& talks = users.CommonsOf<ClubTalk>();
  const Club* club = FindClub(users, clubKey);
  if (talks.Find(clubKey) || !club || clubKey >= kFirstFoundedClub) return talks;
  ClubTalk made;
  // Five hours before today's midnight in UTC, which is 19:00 of the day before.
  DateTime yesterday = DateTime::UtcNow().date() - TimeSpan::FromHours(5);
  std::string manager = FaceOf(users, club->members.front().userKey).name;
  made.notices[0] = {.writer = manager, .text = club->introduction, .time = yesterday};
  made.chat = FormerChat(users, clubKey);
  // Numbering goes on after the former chat: with 8 lines in it, the next line or event gets 9.
  made.lastNumber = Count(made.chat);
  talks.Offer(clubKey, std::move(made));
  return talks;
}

}  // namespace

// The cast is needed because even a reader may be the first to ask, and then the talk is created.
ClubTalk TalkOf(const Users& users, int clubKey) {
  const ClubTalk* talk = TalksOf(const_cast<Users&>(users), clubKey).Find(clubKey);
  return talk ? *talk : ClubTalk();
}

ClubTalk& EditTalk(Users& users, int clubKey) { return TalksOf(users, clubKey).Edit(clubKey); }

void Say(Peers& peers, int clubKey, int userKey, const std::string& text) {
  ClubTalk& talk = EditTalk(peers.users, clubKey);
  ClubLine line{++talk.lastNumber, FaceOf(peers.users, userKey).name, text, DateTime::UtcNow()};
  talk.chat.push_back(line);
  KeepNewest(talk.chat, kMostLines);
  TellMembers(peers, clubKey, [&](Session& member) {
    member.Send(PROTOCOL_TYPE_CX::E_CLUB_CHAT, clubKey, line.number, line.writer, line.text);
  });
}

void PutNotice(Peers& peers, int clubKey, int userKey, int slot, const std::string& text) {
  // A notice is numbered by its slot, not by the shared counter, and replaces what the slot held.
  ClubLine notice{slot, FaceOf(peers.users, userKey).name, text, DateTime::UtcNow()};
  EditTalk(peers.users, clubKey).notices[slot] = notice;
  TellMembers(peers, clubKey, [&](Session& member) {
    member.Send(PROTOCOL_TYPE_CX::E_CLUB_NOTICE, uint8_t(slot), notice.writer, notice.text);
  });
  TellNews(peers, clubKey, NewsFeeds::FeedType::NewNotice, userKey);
}

void Remember(Users& users, int clubKey, NewsFeeds::FeedType kind, int userKey, int value1, int value2) {
  ClubTalk& talk = EditTalk(users, clubKey);
  talk.events.push_back({++talk.lastNumber, kind, FaceOf(users, userKey).name, value1, value2, DateTime::UtcNow()});
  KeepNewest(talk.events, kMostEvents);
}

void TellNews(Peers& peers, int clubKey, NewsFeeds::FeedType kind, int userKey, int value1, int value2) {
  if (!FindClub(peers.users, clubKey)) return;
  Remember(peers.users, clubKey, kind, userKey, value1, value2);
  // `Remember` appends and trims from the front, so the last event is the one just added.
  ClubEvent event = TalkOf(peers.users, clubKey).events.back();
  TellMembers(peers, clubKey, [&](Session& member) {
    member.Send(PROTOCOL_TYPE_CX::E_CLUB_NEWSFEED, event.number, uint8_t(event.kind), event.who, event.value1,
                event.value2, SecondsSince(event.time));
  });
}

}  // namespace StandIn
