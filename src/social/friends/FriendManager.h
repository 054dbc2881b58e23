#pragma once

#include "social/friends/FriendData.h"

/// One of the user's friend lists, in the order in which it is shown.
struct FriendList {
  int friendCount() const { return Count(friends); }
  Ptr<FriendData> Find(int friendIndex) const;
  /// Returns the removed user, or null.
  Ptr<FriendData> Remove(int friendIndex);
  void Sort(FriendSortType type);

  std::vector<Ptr<FriendData>> friends;
};

/// The user's four friend lists, as the server has last sent them.
class FriendManager : public Singleton<FriendManager> {
 public:
  using Lists = std::array<FriendList, ToInt(FriendType::Max)>;

  const FriendList& GetFriends(FriendType type) const { return At(arrFriends, type); }
  Ptr<FriendData> GetFriend(FriendType type, int friendIndex) const { return GetFriends(type).Find(friendIndex); }
  /// With `isCheckOverlap`, the new entry replaces an earlier one of the same user.
  void AddFriend(FriendType type, Ptr<FriendData> data, bool isCheckOverlap);
  Ptr<FriendData> RemoveFriend(FriendType type, int friendIndex) { return At(arrFriends, type).Remove(friendIndex); }
  void Replace(Lists lists) { arrFriends = std::move(lists); }
  void Clear() { arrFriends = {}; }

 private:
  Lists arrFriends;
};
