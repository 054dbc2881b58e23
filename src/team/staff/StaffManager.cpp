/*
 * Keeps the list of the user's staff cards and answers searches on it by unique id or by roster
 * membership. Initialize must run before isValid can hold, and Destroy empties the list and makes
 * the manager invalid again.
 */
#include "team/staff/StaffManager.h"

#include "app/helpers/Lists.h"
#include "app/tables/constants/GameCommonTBL.h"

bool StaffManager::Initialize() {
  lstStaff.clear();
  // The table's default is the limit until ResetInvenCount sets another. A default of 0 makes
  // Initialize fail.
  invenCount = GameCommonTBL::GetData(GameCommonData::TEAMMANAGE_INVENTORY_STAFF_DEFAULT);
  return isValid();
}

void StaffManager::Destroy() {
  lstStaff.clear();
  invenCount = 0;
}

Ptr<StaffBase> StaffManager::BuildCard(int uniqueID, int staffID) {
  Ptr<StaffBase> card = StaffBase::BuildCard(uniqueID, staffID);
  // A null card is kept out of the list, since the searches below dereference every entry.
  if (card) lstStaff.push_back(card);
  return card;
}

Ptr<StaffBase> StaffManager::FindCard(int uniqueID) const {
  auto* found = FindIf(lstStaff, [&](const auto& card) { return card->uniqueID == uniqueID; });
  return found ? *found : nullptr;
}

Ptr<StaffBase> StaffManager::RemoveCard(int uniqueID) {
  Ptr<StaffBase> card = FindCard(uniqueID);
  // For an unknown id `card` is null, which matches no entry, so nothing is erased and null is
  // returned.
  std::erase(lstStaff, card);
  return card;
}

std::vector<Ptr<StaffBase>> StaffManager::GetNonRosterStaffs() const {
  return Those(lstStaff, [](const auto& staff) { return !staff->IsIncludeToRoster(); });
}

std::vector<Ptr<StaffBase>> StaffManager::GetNonRosterManagers() const {
  return Those(lstStaff, [](const auto& staff) {
    return staff->staffPosition() == Staff::Position::Manager && !staff->IsIncludeToRoster();
  });
}

std::vector<Ptr<StaffBase>> StaffManager::GetNonRosterCoachs() const {
  return Those(lstStaff, [](const auto& staff) {
    // Any position other than manager counts as a coach.
    return staff->staffPosition() != Staff::Position::Manager && !staff->IsIncludeToRoster();
  });
}
