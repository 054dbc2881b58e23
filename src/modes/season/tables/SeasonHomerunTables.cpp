#include "modes/season/tables/SeasonHomerunTables.h"

#include "app/tables/MissingRow.h"

TABLE(SeasonHomerunDefineTBL)
TABLE(SeasonHomerunAITBL)
TABLE(SeasonHomerunTournamentTBL)
TABLE(SeasonHomerunNumberRewardTBL)
TABLE(SeasonHomerunResultRewardTBL)

template <class Table, class Data>
static std::vector<const Data*> RowsOfLevel(int difficult, int Data::* order, std::string_view what = "level({0})") {
  std::vector<const Data*> rows = Table::FindRows(&Data::difficult, difficult);
  OrLogMissing<Table>(AtOrEmpty(rows, 0), what, difficult);
  std::ranges::stable_sort(rows, {}, order);
  return rows;
}

std::vector<const SeasonHomerunAIData*> SeasonHomerunAITBL::GetData(int difficult) {
  return RowsOfLevel<SeasonHomerunAITBL>(difficult, &SeasonHomerunAIData::min, "ai.level({0})");
}

std::vector<SeasonHomerunTournament> SeasonHomerunTournamentTBL::GetDataList() {
  std::vector<SeasonHomerunTournament> rows = Rows();
  std::ranges::stable_sort(rows, {}, [](const auto& row) { return std::pair(row.round, row.index); });
  return rows;
}

std::vector<const SeasonHomerunReward*> SeasonHomerunNumberRewardTBL::GetData(int difficult) {
  return RowsOfLevel<SeasonHomerunNumberRewardTBL>(difficult, &SeasonHomerunReward::number);
}

std::vector<ItemUnit> SeasonHomerunNumberRewardTBL::GetRewards(int difficult, int count) {
  std::vector<ItemUnit> items;
  for (const SeasonHomerunReward* step : GetData(difficult)) {
    if (step->number <= count) items.push_back(step->item);
  }
  return items;
}

ItemUnit SeasonHomerunResultRewardTBL::GetRoundReward(int difficult, int roundsWon) {
  for (const auto* row : RowsOfLevel<SeasonHomerunResultRewardTBL>(difficult, &SeasonHomerunReward::number)) {
    if (row->number == roundsWon) return row->item;
  }
  return {};
}
