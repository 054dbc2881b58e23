/*
 * Sums a team's player records and guards its streak list. The totals are not stored: each request
 * walks the batter and pitcher lists again, so a later change to a record shows up in the next
 * call. Streaks pass through the isUser check, which CopyStreakRecord gets by way of
 * MakeStreakRecord.
 */
#include "cards/records/TeamRecord.h"

static TeamTotalRecord TotalOf(const TeamRecord& team) {
  TeamTotalRecord total(team.userID, team.teamID);
  total.Add(team);
  return total;
}

void TeamRecord::Reset() {
  batterRecords.clear();
  pitcherRecords.clear();
  streakRecords.clear();
}

BatterRecord TeamRecord::GetTeamBatterRecord() const { return TotalOf(*this).batterRecords; }

PitcherRecord TeamRecord::GetTeamPitcherRecord() const { return TotalOf(*this).pitcherRecords; }

std::vector<Ptr<PitcherRecord>> TeamRecord::GatherHoldPitchers() const {
  // This copies the pointers only: erasing leaves the team's own list whole, but the records
  // returned are still the team's.
  std::vector<Ptr<PitcherRecord>> pitchers = pitcherRecords;
  std::erase_if(pitchers, [](const auto& pitcher) { return pitcher->GetRecord(PitcherRecord::Type::Hold) < 1; });
  return pitchers;
}

void TeamRecord::InsertStreakRecord(Ptr<StreakRecord> record, bool overlapCheck) {
  if (isUser) streakRecords.Insert(std::move(record), overlapCheck);
}

Ptr<StreakRecord> TeamRecord::MakeStreakRecord(int uID, int pID, int tID) {
  return isUser ? streakRecords.Make(uID, pID, tID, uint8_t{1}, false, std::string()) : nullptr;
}

Ptr<StreakRecord> TeamRecord::CopyStreakRecord(const StreakRecord& record, bool isLastValue) {
  // A player who already has a streak record gets that one back, so the copy then lands in it.
  Ptr<StreakRecord> kept = MakeStreakRecord(record.uID, record.subID, record.teamID);
  if (kept) record.CopyTo(*kept, isLastValue);
  return kept;
}

TeamTotalRecord::TeamTotalRecord(int uID, int tID)
    : userID(uID), teamID(tID), batterRecords(uID, 0, tID), pitcherRecords(uID, 0, tID) {}

void TeamTotalRecord::Reset() {
  batterRecords.Reset();
  pitcherRecords.Reset();
}

void TeamTotalRecord::Add(const TeamRecord& team) {
  for (const auto& record : team.batterRecords) Add(*record);
  for (const auto& record : team.pitcherRecords) Add(*record);
}
