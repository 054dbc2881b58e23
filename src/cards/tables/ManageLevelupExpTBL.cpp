/*
 * Groups the rows by card kind and adds up the experience per level, so that lookups can turn a
 * total into a level. Unknown kinds get maximum level 20 and level 1.
 */
#include "cards/tables/ManageLevelupExpTBL.h"

TABLE(ManageLevelupExpTBL)

bool ManageLevelupExpTBL::Load() {
  bool isRead = ReadRows([this](const Row& row) {
    ManageLevelupExpData data{row.Int(0), row.Int(1), row.Int(2)};
    ManageLevelupExpList& list = dicData[data.playerKind];
    list.playerKind = data.playerKind;
    list.maxLevel = std::max(list.maxLevel, data.level);
    list.lstData.push_back(data);
  });
  for (auto& [kind, list] : dicData) {
    // The running total below needs ascending levels.
    std::ranges::stable_sort(list.lstData, {}, &ManageLevelupExpData::level);
    int total = 0;
    for (auto& data : list.lstData) data.levelupTotalExp = total += data.levelupNeedExp;
  }
  return isRead;
}

const ManageLevelupExpData* ManageLevelupExpTBL::GetData(int kind, int level) {
  const auto* list = GetDataList(kind);
  return list ? FindIf(list->lstData, [&](const auto& data) { return data.level == level; }) : nullptr;
}

int ManageLevelupExpTBL::GetMaxPlayerLevel(int kind) {
  const auto* list = GetDataList(kind);
  return list ? list->maxLevel : 20;
}

int ManageLevelupExpTBL::GetLevelByTotalExp(int kind, int totalExp) {
  const auto* list = GetDataList(kind);
  if (!list) return 1;
  // With needs of 0, 100 and 200 the totals are 0, 100 and 300: 150 finds level 3 and gives 2,
  // while 300 finds none and gives the maximum.
  const auto* next = FindIf(list->lstData, [&](const auto& data) { return data.levelupTotalExp > totalExp; });
  return next ? next->level - 1 : list->maxLevel;
}
