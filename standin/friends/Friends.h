#pragma once

#include "engine/base/Date.h"
#include "social/friends/FriendMessages.h"
#include "standin/Users.h"

namespace StandIn {

class Peers;

/// A friend request, which becomes a friendship when it is accepted. The two users share this one record.
struct Friendship {
  struct Side {
    int userKey = 0;
    /// The day of this user's latest gift, and how many of their gifts the friend has not taken yet.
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

/// The relation of one user to another.
enum class Bond { None, Friends, HasAsked, WasAsked };

/// What a user has done for their friends today.
struct FriendDay {
  int dayNo = 0, sent = 0, taken = 0;
  DateTime lastSeen;
  /// Accepted requests and gifts that came since the user last opened the friend list.
  int news = 0;
  KEPT(dayNo, sent, taken, lastSeen, news)
};

Bond BondOf(const Users& users, int userKey, int otherKey);
/// All users to whom this one has that bond, each under the key of the record that the two share.
std::map<int, int> UsersBy(const Users& users, int userKey, Bond bond);
/// Sends a friend request, or returns why that user cannot be asked. A made-up user accepts after two seconds.
std::optional<Net::GProtocol::FriendRefusal> AskToBeFriends(Peers& peers, int userKey, const User* other);
/// False if that user has not asked, or one of the two has no room for another friend.
bool AcceptRequest(Peers& peers, int userKey, int askingKey);
/// Ends a friendship or a request; false if the two have another bond by now.
bool EndBond(Users& users, int userKey, int otherKey, Bond bond);

/// Sends the friend a gift, for which the sender gets points; false if today's gifts are used up.
bool SendGift(Peers& peers, int userKey, int friendKey);
/// Takes all gifts that wait from that friend, also of earlier days, as far as today's limit allows.
bool TakeGifts(Peers& peers, int userKey, int friendKey);
bool MaySendGift(const Users& users, int userKey, int friendKey);
bool HasGiftFrom(const Users& users, int userKey, int friendKey);

/// Notes that the user is online. Once a day, made-up friends send gifts, and one more made-up user asks to be a
/// friend. A new user gets two friends.
FriendDay& StartFriendDay(Users& users, int userKey);

}  // namespace StandIn
