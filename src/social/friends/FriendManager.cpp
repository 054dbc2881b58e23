#include "social/friends/FriendManager.h"

Ptr<FriendData> FriendManager::GetFriend(FriendType type, int friendIndex) const {
  auto* found = FindIf(GetFriends(type), [&](const auto& user) { return user->friendIndex == friendIndex; });
  return found ? *found : nullptr;
}

void FriendManager::AddFriend(FriendType type, Ptr<FriendData> data, bool isCheckOverlap) {
  if (isCheckOverlap) RemoveFriend(type, data->friendIndex);
  At(arrFriends, type).push_back(std::move(data));
}

Ptr<FriendData> FriendManager::RemoveFriend(FriendType type, int friendIndex) {
  Ptr<FriendData> user = GetFriend(type, friendIndex);
  std::erase(At(arrFriends, type), user);
  return user;
}
