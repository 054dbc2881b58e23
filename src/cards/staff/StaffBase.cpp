/*
 * Builds staff cards from table rows and manages their style and stats. A card points to its row
 * through staffData, and the getters read it by way of row(), so they also work on a blank card.
 * Neither BuildCard fills the stats: that takes InitStat or AddStat afterwards.
 */
#include "cards/staff/StaffBase.h"

#include "app/helpers/Debug.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "cards/staff/StaffStatTBL.h"

Ptr<StaffBase> StaffBase::BuildCard(int uniqueID, int staffID) {
  const StaffData* data = StaffTBL::GetData(staffID);
  if (!data) {
    Log::Warning("[TBL] {0} : staff({1}) is not exists!", StaffTBL::Inst().ToString(), staffID);
    return nullptr;
  }
  auto card = MakePtr<StaffBase>();
  card->uniqueID = uniqueID;
  card->staffData = StaffTBL::Keep(data);
  return card;
}

Ptr<StaffBase> StaffBase::BuildCard(int staffID, PlayStyle playStyle) {
  Ptr<StaffBase> card = BuildCard(0, staffID);
  if (!card) return MakePtr<StaffBase>();
  card->SetPlayStyle(ToInt(playStyle));
  return card;
}

Ptr<StaffBase> StaffBase::Clone() const {
  if (!staffData) return nullptr;
  auto copy = MakePtr<StaffBase>(*this);
  // The copy constructor took over the roster flags, so they are cleared here; uniqueID stays that
  // of the source card.
  copy->OnClearRoster();
  return copy;
}

const StaffData& StaffBase::row() const {
  // Static, because the caller gets a reference that must outlive the call.
  static const StaffData nobody{};
  return staffData ? *staffData : nobody;
}

bool StaffBase::isGoodCard() const { return grade() >= GameCommonTBL::GetData(GameCommonData::CARDDRAFT_STAFF_RANK); }

void StaffBase::SetPlayStyle(uint8_t style) {
  if (style < ToInt(PlayStyle::RED) || style > ToInt(PlayStyle::YELLOW))
    return Debug::LogErrorFormat("[PlayStyle] {0} isn't valid", style);
  staffStyle = static_cast<PlayStyle>(style);
}

void StaffBase::InitStat() {
  const StaffStatData* stats = StaffStatTBL::GetData(staffPosition(), grade(), staffStyle);
  // Replaces the stats, so values added earlier with AddStat are lost.
  addStatus = stats ? stats->addStat : StatValues{};
}

void StaffBase::AddStat(PlayerAddStat statType, int statValue) {
  using enum PlayerAddStat;
  if (!HasIndex(addStatus, statType)) return;
  int value = At(addStatus, statType) += static_cast<uint8_t>(statValue);
  // With both contacts at 10, adding 3 to either one makes both 13.
  if (statType == B_LContact || statType == B_RContact) At(addStatus, B_LContact) = At(addStatus, B_RContact) = value;
}
