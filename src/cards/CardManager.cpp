/*
 * Builds the candidate lists for filling a roster automatically. Each query takes the matching
 * list without a roster number and drops everyone who would then stand in that roster twice, as
 * both batter and pitcher or as both player and staff.
 */
#include "cards/CardManager.h"

#include "app/frame/AccountManagers.h"
#include "cards/rosters/Roster.h"
#include "cards/rosters/RosterManager.h"
#include "cards/staff/StaffBase.h"
#include "cards/utility/CompareUtility.h"

using Manage::Utility::IsSamePerson;

// Being above zero, this count makes the set valid from the start; `ResetInvenCount` can replace
// it.
static constexpr int kFirstRoom = 100;

ACCOUNT(CardManager, Initialize(kFirstRoom))

namespace {

// Works on its own copy of the candidates. Without such a roster there are no staff to compare, so
// only `otherSide` filters. The staff list may hold null for an empty place, hence the check.
CardList WithoutPlaced(CardList candidates, const CardList& otherSide, int rosterNo) {
  std::vector<Ptr<StaffBase>> staffs;
  if (auto roster = RosterManager::Inst().FindRoster(rosterNo)) staffs = roster->GetLineupStaffs();
  std::erase_if(candidates, [&](const Ptr<PlayerBase>& card) -> bool {
    return FindIf(otherSide, [&](const auto& placed) { return IsSamePerson(*placed, *card); }) ||
           FindIf(staffs, [&](const auto& staff) { return staff && IsSamePerson(*card, *staff); });
  });
  return candidates;
}

}  // namespace

CardList CardManager::GetUsableAutoOptimazerBatters(int roster) const {
  return WithoutPlaced(GetUsableAutoOptimazerBatters(), GetRosterPitchers(roster), roster);
}

CardList CardManager::GetUsableAutoOptimazerBatters_MyPlayer(int roster) const {
  return WithoutPlaced(GetUsableAutoOptimazerBatters_MyPlayer(), GetRosterPitchers_MyPlayer(roster), roster);
}

CardList CardManager::GetUsableAutoOptimazerPitchers(int roster) const {
  return WithoutPlaced(GetUsableAutoOptimazerPitchers(), GetRosterBatters(roster), roster);
}

CardList CardManager::GetUsableAutoOptimazerPitchers_MyPlayer(int roster) const {
  return WithoutPlaced(GetUsableAutoOptimazerPitchers_MyPlayer(), GetRosterBatters_MyPlayer(roster), roster);
}
