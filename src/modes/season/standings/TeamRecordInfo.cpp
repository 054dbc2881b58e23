#include "modes/season/standings/TeamRecordInfo.h"

namespace Season {

TeamRecordInfo::TeamRecordInfo(int teamID, bool isUser, bool isBuildTotal) : TeamRecord(teamID, teamID, isUser) {
  if (isBuildTotal) ApplyTeamRecord();
}

void TeamRecordInfo::ApplyGameRecord(const TeamRecord& record) {
  for (const auto& line : record.batterRecords) batterRecords.Add(*line);
  for (const auto& line : record.pitcherRecords) pitcherRecords.Add(*line);
  for (const auto& streaks : record.streakRecords) CopyStreakRecord(*streaks, true);
  if (totalRecord) totalRecord->Add(record);
}

void TeamRecordInfo::ApplyTeamRecord() {
  if (totalRecord) return;
  totalRecord = MakePtr<TeamTotalRecord>(teamID, teamID);
  totalRecord->Add(*this);
}

}  // namespace Season
