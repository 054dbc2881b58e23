/*
 * Reads the guide pages and finds the active ones by main scene, or by main scene and subscene.
 * Inactive pages stay in the table, but these searches pass over them.
 */
#include "app/tables/strings/StringGuideTBL.h"

TABLE(StringGuideTBL)

StringGuideData StringGuideTBL::ReadRow(const Row& row) {
  // The order must match the fields of `StringGuideData`. The texts come last, from cell 11 on,
  // because their number may vary.
  return {row.Int(0),
          row.Int(1),
          row.Int(2),
          row.Bool(3),
          row.Bool(4),
          row.Bool(5),
          row.Int(6),
          row.Int(7),
          row.Int(8),
          row.Int(9),
          row.Enum<GuideType>(10),
          ReadLanguages(row, 11)};
}

bool StringGuideTBL::GetActiveByScene(int mainScene) {
  return FindRow([&](const auto& data) { return data.isActive && data.mainScene == mainScene; });
}

// Unlike the version with one argument, this needs a page for exactly this subscene.
bool StringGuideTBL::GetActiveByScene(int mainScene, int subScene) {
  return !GetDataListByScene(mainScene, subScene).empty();
}

std::vector<const StringGuideData*> StringGuideTBL::GetDataListByScene(int mainScene, int subScene) {
  return FindRows(
      [&](const auto& data) { return data.isActive && data.mainScene == mainScene && data.subScene == subScene; });
}
