#include "social/friends/FriendManager.h"

#include "app/frame/AccountManagers.h"

ACCOUNT(FriendManager)

int FriendData::CompareByAdded(const FriendData& left, const FriendData& right) {
  return Compare(left.regIndex, right.regIndex);
}

int FriendData::CompareByLogin(const FriendData& left, const FriendData& right) {
  int presence = Compare(right.isOnline, left.isOnline);
  return presence != 0 ? presence : Compare(left.elapsedLoginTime, right.elapsedLoginTime);
}

Ptr<FriendData> FriendList::Find(int friendIndex) const {
  auto* found = FindIf(friends, [&](const auto& user) { return user->friendIndex == friendIndex; });
  return found ? *found : nullptr;
}

Ptr<FriendData> FriendList::Remove(int friendIndex) {
  Ptr<FriendData> user = Find(friendIndex);
  if (user) friends.erase(std::ranges::find(friends, user));
  return user;
}

void FriendList::Sort(FriendSortType type) {
  auto compare = type == FriendSortType::Login ? &FriendData::CompareByLogin : &FriendData::CompareByAdded;
  ::Sort(friends, [&](const auto& left, const auto& right) { return compare(*left, *right); });
}

void FriendManager::AddFriend(FriendType type, Ptr<FriendData> data, bool isCheckOverlap) {
  if (isCheckOverlap) RemoveFriend(type, data->friendIndex);
  At(arrFriends, type).friends.push_back(std::move(data));
}
