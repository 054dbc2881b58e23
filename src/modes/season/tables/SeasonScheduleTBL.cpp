/*
 * Keeps one schedule in memory and replaces it when GetSchedule is asked for another level. The
 * file to read comes from that level's row in SeasonSpecTBL.
 */
#include "modes/season/tables/SeasonScheduleTBL.h"

#include "app/helpers/Debug.h"
#include "modes/season/tables/SeasonSpecTBL.h"

const std::vector<SeasonScheduleData>& SeasonScheduleTBL::GetSchedule(int difficult) {
  SeasonScheduleTBL& table = Inst();
  if (difficult != table.diff && !table.LoadSchedule(difficult)) {
    // Logged before Destroy, which blanks the level and file name that ToString prints. Destroy
    // then resets both, so the next request tries the file again.
    Debug::LogErrorFormat("[TBL] {0} : season({1}) schedule load filed!", table.ToString(), difficult);
    table.Destroy();
  }
  return table.lstData;
}

bool SeasonScheduleTBL::LoadSchedule(int difficult) {
  const SeasonSpecData* spec = SeasonSpecTBL::GetData(difficult);
  if (!spec) return false;
  diff = difficult;
  // Stores the new name and compares the old one: levels that share a file reuse the games already
  // read.
  if (std::exchange(file, spec->schedule) == spec->schedule) return true;
  lstData.clear();
  bool isRead = ReadTable("TBL", file, [this](const Row& row) {
    lstData.push_back(
        {row.Byte(1), row.Byte(2), row.Int(3), row.Int(4), row.Byte(5), row.Byte(6), row.size() > 7 ? row.Int(7) : 0});
  });
  // Orders by round, then match, so (1,5) comes before (2,1).
  std::ranges::stable_sort(lstData, {},
                           [](const SeasonScheduleData& game) { return std::pair(game.round, game.match); });
  return isRead;
}

void SeasonScheduleTBL::Destroy() {
  diff = 0;
  file.clear();
  lstData.clear();
}
