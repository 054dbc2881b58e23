/*
 * Puts the records of a user together into one team object and keeps it in a cache under the
 * user's index. The Make overloads differ only in the parts they require; all pass through Keep,
 * which checks the parts before anything is cached. Find then returns the cached team until it is
 * replaced, dropped or cleared.
 */
#include "team/users/UserTeamInfo.h"

#include "app/assets/Cache.h"
#include "app/frame/AccountManagers.h"
#include "app/frame/Assert.h"
#include "team/users/UserLineupInfo.h"
#include "team/users/UserRosterInfo.h"
#include "team/users/UserVsRankInfo.h"

namespace {

// Created at the first call, so use during static initialisation does not depend on the order of
// files.
Cache<int, Ptr<UserTeamInfo>>& userCache() {
  static Cache<int, Ptr<UserTeamInfo>> cache(20);
  return cache;
}

// The next account begins with an empty cache.
[[maybe_unused]] const bool accountOfUserCache =
    AccountManagers::Offer("UserTeamInfo", {&UserTeamInfo::Clear, &UserTeamInfo::Clear});

Ptr<UserTeamInfo> Keep(bool isComplete, UserTeamInfo parts) {
  // isComplete is tested first, because without a roster or lineup userIndex() would give 0 and
  // not a real user.
  if (!isComplete || (parts.vsRankInfo && parts.vsRankInfo->userIndex != parts.userIndex())) {
    LogMistake();
    return nullptr;
  }
  auto team = MakePtr<UserTeamInfo>(std::move(parts));
  userCache().Add(team->userIndex(), team);
  return team;
}

}  // namespace

Ptr<UserTeamInfo> UserTeamInfo::Make(Ptr<UserRosterInfo> roster, Ptr<UserVsRankInfo> rank) {
  // Designated initialisers must follow the order of the fields in the class.
  return Keep(roster && rank, {.vsRankInfo = rank, .rosterInfo = roster});
}

Ptr<UserTeamInfo> UserTeamInfo::Make(Ptr<UserRosterInfo> roster) {
  return Keep(static_cast<bool>(roster), {.rosterInfo = roster});
}

Ptr<UserTeamInfo> UserTeamInfo::Make(Ptr<UserLineupInfo> lineup, Ptr<UserVsRankInfo> rank) {
  return Keep(lineup && rank, {.lineupInfo = lineup, .vsRankInfo = rank});
}

Ptr<UserTeamInfo> UserTeamInfo::Find(int userIndex) { return userCache().Find(userIndex); }

void UserTeamInfo::Clear() { userCache().Clear(); }

int UserTeamInfo::userIndex() const {
  return rosterInfo ? rosterInfo->userIndex : lineupInfo ? lineupInfo->userIndex : 0;
}

std::string UserTeamInfo::userName() const {
  return rosterInfo ? rosterInfo->userName : lineupInfo ? lineupInfo->userName : "";
}

int UserTeamInfo::userDivision() const { return rosterInfo ? rosterInfo->userDivision : 0; }
