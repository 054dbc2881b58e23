/*
 * Works out the user's class and balance in one versus mode from their rank points, and keeps the
 * records of their cards. The old and the new class come from the same table and differ only in
 * the points asked for. Batter and pitcher records share one `TeamRecord`, which is created with
 * the first of them.
 */
#include "modes/versus/VersusInfo.h"

#include "cards/PlayerBase.h"
#include "cards/records/TeamRecord.h"
#include "league/tables/VersusUserGroupPointTBL.h"

namespace {

// `teamID` matters only to the call that creates the object. Later calls return the existing one,
// whatever ID they pass.
TeamRecord& Started(Ptr<TeamRecord>& records, int teamID) {
  if (!records) records = MakePtr<TeamRecord>(teamID, teamID, false);
  return *records;
}

template <class Record>
Ptr<Record> MakeRecord(RecordList<Record>& records, const PlayerBase& card, int teamID) {
  Ptr<Record> record = records.Make(card.uniqueID, card.playerID(), teamID, card.isMyPlayer, card.IsAwakening(),
                                    uint8_t(card.potentialGrade()), card.isVaildStatTransfers);
  // Set on each call, so a record that already existed also takes on the card's present enchant
  // and rank.
  record->SetBaseInfo(card.playerEnchant, card.rank, ToInt(card.playStyle), ToInt(card.mainPosition()),
                      card.fullName());
  return record;
}

}  // namespace

const VersusUserGroupPointData* VersusInfo::oldGrade() const {
  return VersusUserGroupPointTBL::GetData(modeType(), oldRankPoint());
}

const VersusUserGroupPointData* VersusInfo::nowGrade() const {
  return VersusUserGroupPointTBL::GetData(modeType(), nowRankPoint());
}

Versus::eBalanceType VersusInfo::GetBalance(bool isNowPoint) const {
  // After a restart the old points are not looked up at all. The current points still are.
  if (!isNowPoint && rateInfo.hasRestarted) return Versus::eBalanceType::Rank;
  int point = isNowPoint ? nowRankPoint() : oldRankPoint();
  if (const auto* grade = VersusUserGroupPointTBL::GetData(modeType(), point)) return grade->GetBalance(point);
  Log::Warning("[ERROR]  GetBalance mode {0}, rankpoint {1}", modeType(), point);
  return Versus::eBalanceType::Rank;
}

void VersusInfo::ResetPlayerRecords() {
  // The object itself stays, so `userRecords` doesn't become null again.
  if (userRecords) userRecords->Reset();
}

Ptr<BatterRecord> VersusInfo::MakeBatterRecord(const PlayerBase& card, int teamID) {
  return MakeRecord(Started(userRecords, teamID).batterRecords, card, teamID);
}

Ptr<PitcherRecord> VersusInfo::MakePitcherRecord(const PlayerBase& card, int teamID) {
  return MakeRecord(Started(userRecords, teamID).pitcherRecords, card, teamID);
}
