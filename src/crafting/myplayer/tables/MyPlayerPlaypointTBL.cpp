/*
 * Answers questions about the play point table by scanning its rows, and works out the text
 * numbers for the kinds of record.
 */
#include "crafting/myplayer/tables/MyPlayerPlaypointTBL.h"

TABLE(MyPlayerPlaypointTBL)

std::vector<const MyPlayerPlaypointData*> MyPlayerPlaypointTBL::GetRecord(int modeType, int level) {
  return FindRows([&](const auto& data) { return data.modeType == modeType && data.level == level; });
}

StringId MyPlayerPlaypointTBL::GetStringID(int modeType, int recordType) {
  constexpr int kSeasonSingle = 940573, kVersusSingle = 940587;
  constexpr int kBattingKinds = 8, kFirstPitching = 100;
  bool isSeason = modeType == 1;
  int firstName = isSeason ? kSeasonSingle : kVersusSingle, pitchingKinds = isSeason ? 6 : 5;
  // The names of a mode stand in one run, batting before pitching. In the season, kind 4 gives
  // 940573 + 3 = 940576, and kind 100 gives 940573 + 8 + 0 = 940581. Kinds 9 to 99 give -1.
  if (recordType >= 1 && recordType <= kBattingKinds) return {firstName + recordType - 1};
  int pitching = recordType - kFirstPitching;
  return {pitching >= 0 && pitching < pitchingKinds ? firstName + kBattingKinds + pitching : -1};
}

std::vector<int> MyPlayerPlaypointTBL::GetLevel(int modeType) {
  std::vector<int> levels;
  int previous = 0;
  for (const auto& row : Rows()) {
    // Compares only with the row before, so rows of one level must stand together: levels 1, 1, 2,
    // 2 give 1, 2.
    if (row.modeType == modeType && row.level != previous) levels.push_back(row.level);
    previous = row.level;
  }
  return levels;
}

std::vector<int> MyPlayerPlaypointTBL::GetRecordTypeInfo(int modeType, int recordType) {
  std::vector<int> points;
  for (const auto& row : Rows()) {
    if (row.modeType == modeType && row.recordType == recordType) points.push_back(row.playPoint);
  }
  return points;
}

std::vector<int> MyPlayerPlaypointTBL::GetRecordTypes(int modeType) {
  // Takes the kinds from the level of the mode's first row, so a kind found only at other levels
  // is left out.
  const auto* first = FindRow(&MyPlayerPlaypointData::modeType, modeType);
  std::vector<int> kinds;
  if (first) {
    for (const auto* row : GetRecord(modeType, first->level)) kinds.push_back(row->recordType);
  }
  return kinds;
}

MyPlayerPlaypointData MyPlayerPlaypointTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.Int(3), row.Int(4)};
}
