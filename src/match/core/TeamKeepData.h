#pragma once

#include "league/MatchTypes.h"
#include "match/records/xPlayerRecord.h"

namespace Match {

struct xPlayerValue {
  int playerID = 0, statValue = 0;
  bool isMyPlayer = false;
};

/// What has changed for one team since the last report to the server; a newer value replaces the older one.
struct TeamKeepData {
  void Reset() { *this = {.userID = userID}; }
  void AddBatterRecord(const xPlayerRecord& record);
  void AddPitcherRecord(const xPlayerRecord& record);
  void AddStreakRecord(const xStreakRecord& record);
  void AddPitcherStamina(MatchId pitcher, int value);

  int userID = 0;
  std::vector<xPlayerRecord> batterRecords, pitcherRecords;
  std::vector<xStreakRecord> streakRecords;
  std::vector<xPlayerValue> pitcherStamina;
};

}  // namespace Match
