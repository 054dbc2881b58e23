#pragma once

#include "engine/base/Date.h"
#include "social/friends/FriendMessages.h"
#include "standin/Users.h"

namespace StandIn {

class Peers;

/// A request, and a friendship once it is accepted. Both users share this one record; its key counts them all.
struct Friendship {
  struct Side {
    int userKey = 0;
    /// The day of his last gift, and how many the other has not taken yet.
    int giftDay = 0, giftsWaiting = 0;
    KEPT(userKey, giftDay, giftsWaiting)
  };

  bool Has(int userKey) const { return asking.userKey == userKey || asked.userKey == userKey; }
  Side& of(int userKey) { return asking.userKey == userKey ? asking : asked; }
  const Side& of(int userKey) const { return asking.userKey == userKey ? asking : asked; }
  const Side& other(int userKey) const { return asking.userKey == userKey ? asked : asking; }

  Side asking, asked;
  bool isAccepted = false;
  KEPT(asking, asked, isAccepted)
};

/// How a user stands to another one.
enum class Bond { None, Friends, HasAsked, WasAsked };

/// What a user has done for his friends today.
struct FriendDay {
  int dayNo = 0, sent = 0, taken = 0;
  DateTime lastSeen;
  /// Requests that were accepted and gifts that came since he last looked at his friends.
  int news = 0;
  KEPT(dayNo, sent, taken, lastSeen, news)
};

Bond BondOf(const Users& users, int userKey, int otherKey);
/// Everybody to whom the user stands so, by the number of their record.
std::map<int, int> UsersBy(const Users& users, int userKey, Bond bond);
/// Sends a friend request, or returns why that user cannot be asked. A made-up user accepts after two seconds.
std::optional<Net::GProtocol::FriendRefusal> AskToBeFriends(Peers& peers, int userKey, const User* other);
/// False unless he has asked, or one of them has no room.
bool AcceptRequest(Peers& peers, int userKey, int askingKey);
/// Ends what there is between them; false when it is something else by now.
bool EndBond(Users& users, int userKey, int otherKey, Bond bond);

/// Each gives the friend, or himself, points; false when today's are used up, or none is waiting.
bool SendGift(Peers& peers, int userKey, int friendKey);
/// All that wait from him; those of several days may.
bool TakeGifts(Peers& peers, int userKey, int friendKey);
bool MaySendGift(const Users& users, int userKey, int friendKey);
bool HasGiftFrom(const Users& users, int userKey, int friendKey);

/// Once a day, when he is first seen: made-up friends send their gifts, and one more user asks to be a friend. A new
/// user has two friends already.
FriendDay& StartFriendDay(Users& users, int userKey);

}  // namespace StandIn
