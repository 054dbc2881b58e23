/*
 * Tracks which places of a collection are filled. The constructor makes the places from the table,
 * cards are then offered with `CheckingCollection2PB` and withdrawn with `CancleCollection2IQID`,
 * and `State` is derived again after each change. A collection in state `Complete` ignores both.
 */
#include "cards/collection/CollectionData.h"

#include "cards/PlayerFactory.h"

using enum CollectionSeriesData::State;

CollectionData::CollectionData(int collectionID, bool isComplete)
    : UniqueID(collectionID), basicData(CollectionTBL::Keep(CollectionTBL::GetData(collectionID))), State(Complete) {
  for (const CollectionListRow* row : CollectionListTBL::FindRows(&CollectionListRow::UniqueID, collectionID)) {
    // The place of a retired card counts as filled from the start.
    componentList.push_back({*row, isComplete || IsRetiredCardByCollectionPID(row->CardUID)});
  }
  if (!isComplete) CheckingCollectionState();
}

bool CollectionData::IsRetiredCardByCollectionPID(int playerID) {
  // Builds a temporary card just to ask it; an unknown player counts as not retired.
  Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(playerID);
  return card && card->isRetiredCard();
}

int CollectionData::HaveCardCount2Collection() const {
  return int(std::ranges::count(componentList, true, &CollectionListItemData::IsActive));
}

void CollectionData::CheckingCollectionState() {
  // `all_of` is true for an empty list, so that case is excluded first.
  bool isFull = !componentList.empty() && std::ranges::all_of(componentList, &CollectionListItemData::IsActive);
  State = isFull ? NeedReward : Normal;
}

void CollectionData::CheckingCollection2PB(const PlayerBase& pBase) {
  if (State != Normal) return;
  for (auto& place : componentList) {
    // A filled place keeps its card. The loop goes on after a match, so one card can fill several
    // places.
    if (place.IsActive || place.CardUID != pBase.playerID() || pBase.playerEnchant < place.CardEnchantValue) continue;
    place.IsActive = true;
    place.InvenCardUID = pBase.uniqueID;
  }
  CheckingCollectionState();
}

int CollectionData::CancleCollection2IQID(int carduID) {
  // 0 marks a place with no inventory card, so it must not be searched for.
  if (State == Complete || carduID == 0) return 0;
  int playerID = 0;
  for (auto& place : componentList) {
    if (place.InvenCardUID != carduID) continue;
    place.IsActive = false;
    place.InvenCardUID = 0;
    playerID = place.CardUID;
  }
  // Emptying a place turns `NeedReward` back into `Normal`, so that cards are accepted again.
  CheckingCollectionState();
  return playerID;
}
