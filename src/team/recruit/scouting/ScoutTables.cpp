/*
 * Reads two tables, the options that narrow a scout's search and the scouts themselves, and
 * answers questions about their rows. Options are looked up by type, and their order in the table
 * decides which toggle stands for which row. Scouts are looked up by kind. The prices here are the
 * full ones, without discounts.
 */
#include "team/recruit/scouting/ScoutTables.h"

#include "app/tables/TableManager.h"

TABLE(ManageScoutOptionTBL)
TABLE(ManageScoutSendTBL)

ManageScoutOptionData ManageScoutOptionTBL::ReadRow(const Row& row) {
  // The columns are taken by position, so a change in the table's layout has to be followed here.
  return {.scoutOptionID = row.Int(0),
          .scoutOptionType = row.Enum<SCOUTER_OPTION_TYPE>(1),
          .scoutOptionStringID = row.StringId(2),
          .scoutOptionValue = row.Int(3),
          .scoutOptionUseCheck = row.Byte(4) == 1,
          .scoutOptionCostGameMoney = row.Int(5),
          .scoutOptionCostCash = row.Int(6),
          .scoutOptionToolTipStringID = row.StringId(7)};
}

const ManageScoutOptionData* ManageScoutOptionTBL::GetScoutOptionData(SCOUTER_OPTION_TYPE type, int togIndex) {
  auto options = FindRows(&ManageScoutOptionData::scoutOptionType, type);
  // Toggles count from 1 and rows from 0: toggle 2 gets the second row of its type, while toggle 0
  // gives index -1 and so no row.
  return AtOrEmpty(options, togIndex - 1);
}

// One usable row is enough for the whole type to count as offered.
bool ManageScoutOptionTBL::IsActiveOptionByType(SCOUTER_OPTION_TYPE type) {
  return FindRow([&](const auto& option) { return option.scoutOptionType == type && option.scoutOptionUseCheck; });
}

ScoutPrice ManageScoutOptionTBL::GetOptionCostByType(SCOUTER_OPTION_TYPE type) {
  // The first row with a price decides. In a row that has both prices, gold goes before diamonds;
  // rows without a price are passed over. If none has one, the result is an amount of 0 with the
  // kind `None`.
  for (const auto* option : FindRows(&ManageScoutOptionData::scoutOptionType, type)) {
    if (option->scoutOptionCostGameMoney > 0) return {ScoutCostKind::Gold, option->scoutOptionCostGameMoney};
    if (option->scoutOptionCostCash > 0) return {ScoutCostKind::Diamond, option->scoutOptionCostCash};
  }
  return {};
}

ManageScoutSendData ManageScoutSendTBL::ReadRow(const Row& row) {
  constexpr int kFirstEmblem = 6, kMostEmblems = 15;
  ManageScoutSendData data{.nScoutKind = row.Int(0),
                           .nCostsKind = row.Enum<ScoutCostKind>(1),
                           .nSendCosts = row.Int(2),
                           .nOverallMin = row.Int(3),
                           .nOverallMax = row.Int(4),
                           .btAllEmblem = row.Byte(5) != 0};
  // Looks at columns 6 to 20. A "-" marks an unused place and is skipped, so the names in the list
  // follow one another without gaps.
  for (int column = kFirstEmblem; column < kFirstEmblem + kMostEmblems; ++column) {
    if (std::string name = row.Text(column); name != "-") data.lstCardEmblemName.push_back(std::move(name));
  }
  return data;
}

const ManageScoutSendData* ManageScoutSendTBL::GetData(int scoutKind) {
  const ManageScoutSendData* data = FindRow(&ManageScoutSendData::nScoutKind, scoutKind);
  if (!data) TableManager::LogError("{0} : data({1}) is not exists!", Inst().ToString(), scoutKind);
  return data;
}
