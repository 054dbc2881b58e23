/*
 * Keeps the cards in one list, `lstStaff`. They enter through `BuildCard`, directly or by way of
 * `Receive`, and leave through `RemoveCard` or when `Initialize` or `Destroy` empties the list.
 * The queries filter the list by a mask of positions and then, if asked, by roster.
 */
#include "cards/staff/StaffManager.h"

#include "app/frame/AccountManagers.h"
#include "app/helpers/Lists.h"
#include "app/tables/constants/GameCommonTBL.h"

ACCOUNT(StaffManager)

bool StaffManager::Initialize() {
  lstStaff.clear();
  // This default holds until `ResetInvenCount` replaces it; a value of 0 or less makes
  // `Initialize` return false.
  invenCount = GameCommonTBL::GetData(GameCommonData::TEAMMANAGE_INVENTORY_STAFF_DEFAULT);
  return isValid();
}

void StaffManager::Destroy() {
  lstStaff.clear();
  invenCount = 0;
}

Ptr<StaffBase> StaffManager::BuildCard(int uniqueID, int staffID) {
  Ptr<StaffBase> card = StaffBase::BuildCard(uniqueID, staffID);
  if (card) lstStaff.push_back(card);
  return card;
}

Ptr<StaffBase> StaffManager::Receive(int uniqueID, int staffID, uint8_t playStyle, bool isLock) {
  Ptr<StaffBase> card = BuildCard(uniqueID, staffID);
  if (!card) return nullptr;
  card->SetLock(isLock);
  card->SetPlayStyle(playStyle);
  card->InitStat();
  return card;
}

Ptr<StaffBase> StaffManager::FindCard(int uniqueID) const {
  return FirstOrEmpty(lstStaff, [&](const auto& card) { return card->uniqueID == uniqueID; });
}

// Several cards may show the same staff member; this gives the one that arrived first.
Ptr<StaffBase> StaffManager::FindCard2CardID(int staffID) const {
  return FirstOrEmpty(lstStaff, [&](const auto& card) { return card->staffID() == staffID; });
}

Ptr<StaffBase> StaffManager::RemoveCard(int uniqueID) {
  Ptr<StaffBase> card = FindCard(uniqueID);
  // For an unknown id `card` is null. The list holds no nulls, as `BuildCard` does not add them,
  // so nothing is erased and the caller gets null.
  std::erase(lstStaff, card);
  return card;
}

StaffManager::Staffs StaffManager::Of(Jobs jobs) const {
  // The shift binds before the `&`. With `kCoach` the pitcher and batter bits are set, so a
  // manager's shift ends in 0 and he is left out.
  return Those(lstStaff, [&](const auto& card) { return jobs >> ToInt(card->staffPosition()) & 1; });
}

StaffManager::Staffs StaffManager::Of(Jobs jobs, std::optional<int> roster, bool isInclude) const {
  return Those(Of(jobs), [&](const auto& card) {
    return (roster ? card->IsIncludeToRoster(*roster) : card->IsIncludeToRoster()) == isInclude;
  });
}
