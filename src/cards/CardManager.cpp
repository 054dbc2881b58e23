#include "cards/CardManager.h"

#include "app/frame/AccountManagers.h"
#include "team/roster/Roster.h"
#include "team/roster/RosterManager.h"
#include "team/staff/StaffBase.h"

static constexpr int kFirstRoom = 100;

ACCOUNT(CardManager, Initialize(kFirstRoom))

namespace {

/// One person stands in a lineup only once.
CardList WithoutPlaced(CardList candidates, const CardList& otherSide, int rosterNo) {
  std::vector<Ptr<StaffBase>> staffs;
  if (auto roster = RosterManager::Inst().FindRoster(rosterNo)) staffs = roster->GetLineupStaffs();
  std::erase_if(candidates, [&](const Ptr<PlayerBase>& card) -> bool {
    if (card->isMyPlayer)
      return FindIf(otherSide, [&](const auto& placed) { return placed->uniqueID == card->uniqueID; });
    return FindIf(otherSide, [&](const auto& placed) { return placed->playerNO() == card->playerNO(); }) ||
           FindIf(staffs, [&](const auto& staff) { return staff && staff->staffNO() == card->playerNO(); });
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
