/*
 * Reads the cells that daily and weekly club missions share.
 */
#include "social/missions/tables/MissionClubData.h"

#include "app/tables/TableReader.h"

MissionClubData MissionClubData::Read(const Row& row, int first) {
  // The names follow the order of the cells: with `first` at 1, `group` is cell 1 and `subScene`
  // cell 12.
  auto [group, uID, name, text, type, condition, expUID, expCount, rewardUID, rewardCount, scene, subScene] =
      row.Ints<12>(first);
  return {group, uID, {name}, {text}, type, condition, expUID, expCount, rewardUID, rewardCount, scene, subScene};
}
