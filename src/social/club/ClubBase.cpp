/*
 * Fills, empties and copies the plain data of one club.
 */
#include "social/club/ClubBase.h"

#include "cards/rosters/Roster.h"
#include "social/club/create/ClubDefineTBL.h"
#include "team/roster/RosterUtility.h"

namespace Club {

void ClubBase::Clear() {
  clubKey = division = 0;
  clubName.clear();
  description.clear();
  // Both types end up at Max here, whereas a new ClubBase starts with Signup and Public.
  joinType = JoinType::Max;
  accessType = AccessType::Max;
  level = 0;
  curMemberCnt = maxMemberCnt = 0;
  clubMoney.Reset();
  actionPoint = 0;
  emblem.Reset();
}

void ClubBase::SetDefault() {
  level = 1;
  teampower = Manage::Utility::GetTeamPower(Roster::defRosterNo, true);
  curMemberCnt = 1;
  maxMemberCnt = static_cast<uint32_t>(ClubDefineTBL::GetData(ClubDefine::Min_Members));
  createTime = DateTime::Now();
}

ClubBase ClubBase::Clone() const {
  ClubBase copy = *this;
  copy.clubMoney.Reset();
  // Takes the amount from this club, because the copy's own was reset just above.
  copy.clubMoney.SetValue(clubPoint());
  copy.division = 0;
  return copy;
}

}  // namespace Club
