/*
 * Searches, changes and evaluates a list of users. Find hands out the shared entry itself, so a
 * change made through it, as in AuthLevelChange, shows in the list.
 */
#include "social/club/User.h"

namespace Club {

Ptr<User> Users::Find(int userKey) const {
  const auto* member = FindIf(lstUsers, [&](const auto& one) { return one->userKey == userKey; });
  return member ? *member : nullptr;
}

void Users::Remove(int userKey) {
  std::erase_if(lstUsers, [&](const auto& member) { return member->userKey == userKey; });
}

void Users::Clean(const std::vector<int>& userKeys) {
  std::erase_if(lstUsers, [&](const auto& member) { return !Contains(userKeys, member->userKey); });
}

int Users::GetAuthLevelCount(ClubMemberLevel level) const {
  return static_cast<int>(std::ranges::count(lstUsers, level, [](const auto& member) { return member->authLevel; }));
}

bool Users::AuthLevelChange(int userKey, ClubMemberLevel level) {
  Ptr<User> member = Find(userKey);
  if (member) member->authLevel = level;
  return member != nullptr;
}

int Users::CalcAvgTeamPower() const {
  // 64 bits keep the sum of many int values from overflowing.
  int64_t sum = 0;
  for (const auto& member : lstUsers) sum += member->teamPower;
  // An empty list gives 0 instead of a division by zero, and fractions are cut off: 70 and 75
  // average 72.
  return lstUsers.empty() ? 0 : static_cast<int>(sum / length());
}

}  // namespace Club
