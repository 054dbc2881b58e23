#pragma once

#include "app/tables/Table.h"

struct SeasonScheduleData {
  uint8_t round = 0, match = 0;
  int homeTeamID = 0, awayTeamID = 0;
  // The number of the derby or all-star game that is held before this round; 0 if there is none.
  uint8_t hrDerby = 0, allStar = 0;
  /// 0 for the home team's own ballpark.
  int stadiumID = 0;
};

/// The schedules of the pennant race, one for each level of difficulty. Only the schedule that was last asked for is in
/// memory.
class SeasonScheduleTBL : public CustomTable<SeasonScheduleTBL> {
 public:
  /// The games in the order of play; empty if the file cannot be read. Valid until another level is asked for.
  static const std::vector<SeasonScheduleData>& GetSchedule(int difficult);

  std::string ToString() const override { return Format("{0}({1},{2},{3})", name(), diff, file, lstData.size()); }
  void Destroy() override;

 private:
  bool Load() override { return true; }
  bool LoadSchedule(int difficult);

  int diff = 0;
  std::string file;
  std::vector<SeasonScheduleData> lstData;
};
