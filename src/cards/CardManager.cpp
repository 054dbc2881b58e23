#include "cards/CardManager.h"

#include "app/common/Debug.h"
#include "team/roster/Roster.h"
#include "team/roster/RosterManager.h"
#include "team/staff/StaffBase.h"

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

bool CardManager::Initialize(int count) {
  cards.Cleanup();
  cards_MyPlayer.Cleanup();
  invenCount = count;
  return isValid();
}

void CardManager::ResetInvenCount(int count) {
  Debug::LogFormat("[CARD] inven count reset! ({0} > {1})", invenCount, count);
  invenCount = count;
}

Ptr<PlayerBase> CardManager::FindCard(int uniqueID) const {
  if (auto card = FindCard_Player(uniqueID)) return card;
  auto created = FindCard_MyPlayer(uniqueID);
  return created ? created->playerBase : nullptr;
}

Ptr<PlayerBase> CardManager::RemoveCard(int uniqueID) {
  if (auto card = RemoveCard_Player(uniqueID)) return card;
  auto created = RemoveCard_MyPlayer(uniqueID);
  return created ? created->playerBase : nullptr;
}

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
