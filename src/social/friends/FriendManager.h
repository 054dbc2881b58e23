#pragma once

#include "social/friends/FriendData.h"

/// The user's four friend lists.
// Partial: only what the login, the main menu and the card screens need.
class FriendManager : public Singleton<FriendManager> {
 public:
  const std::vector<Ptr<FriendData>>& GetFriends(FriendType type) const { return At(arrFriends, type); }
  Ptr<FriendData> GetFriend(FriendType type, int friendIndex) const;
  /// With `isCheckOverlap` it replaces an entry of the same user.
  void AddFriend(FriendType type, Ptr<FriendData> data, bool isCheckOverlap);
  Ptr<FriendData> RemoveFriend(FriendType type, int friendIndex);
  void Clear() { arrFriends = {}; }

 private:
  std::array<std::vector<Ptr<FriendData>>, ToInt(FriendType::Max)> arrFriends;
};
