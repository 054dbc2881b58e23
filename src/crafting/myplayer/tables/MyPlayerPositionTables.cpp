/*
 * Turns the rows of two tables into structs and answers lookups by comparing the columns of the
 * rows. Several rows may share a `positionType` and `subSection`, so a lookup by these two gives a
 * list, and a third value is needed to pick one row. Pointers come back null when nothing fits,
 * while the lookup of a choice's name gives an id of -1.
 */
#include "crafting/myplayer/tables/MyPlayerPositionTables.h"

TABLE(MyPlayerPositionDataTBL)
TABLE(MyPlayerPositionTendencyDataTBL)

MyPlayerPositionData MyPlayerPositionDataTBL::ReadRow(const Row& row) {
  // The braces fill the struct by position, so the columns here and the order of the fields in the
  // header have to change together.
  return {row.Int(0), row.Int(1), row.Int(2), row.StringId(3)};
}

std::vector<StringId> MyPlayerPositionDataTBL::GetStringID(int positionType, int subSection) {
  std::vector<StringId> names;
  for (const auto& row : Rows()) {
    if (row.positionType == positionType && row.subSection == subSection) names.push_back(row.stringNum);
  }
  return names;
}

const MyPlayerPositionData* MyPlayerPositionDataTBL::GetDataIndex(int positionType, int subSection, int index) {
  auto rows =
      FindRows([&](const auto& row) { return row.positionType == positionType && row.subSection == subSection; });
  // `index` counts within the rows that fit, not within the table: if rows 4, 7 and 9 fit, index 1
  // gives row 7.
  return HasIndex(rows, index) ? rows[index] : nullptr;
}

StringId MyPlayerPositionDataTBL::GetChoiceStringID(int positionType, int subSection, int option) {
  const auto* choice = FindRow([&](const auto& row) {
    return row.positionType == positionType && row.subSection == subSection && row.option == option;
  });
  return choice ? choice->stringNum : StringId{-1};
}

MyPlayerPositionTendencyData MyPlayerPositionTendencyDataTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.Int(3), row.StringId(4), row.StringId(5)};
}

std::vector<const MyPlayerPositionTendencyData*> MyPlayerPositionTendencyDataTBL::GetList(int position) {
  return FindRows(&MyPlayerPositionTendencyData::playerPosition, position);
}

const MyPlayerPositionTendencyData* MyPlayerPositionTendencyDataTBL::Get(int position, int tendencyType) {
  return FindRow([&](const auto& row) { return row.playerPosition == position && row.tendencyType == tendencyType; });
}

const MyPlayerPositionTendencyData* MyPlayerPositionTendencyDataTBL::GetDefaultType(int position) {
  // A negative price counts as free too.
  return FindRow([&](const auto& row) { return row.playerPosition == position && row.costValue <= 0; });
}
