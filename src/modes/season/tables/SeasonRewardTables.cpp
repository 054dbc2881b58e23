/*
 * Serves three kinds of season rewards. The first two tables are lists searched by a pair of
 * fields, while the game rewards are grouped in a map from mode and outcome to a list of items. A
 * miss goes through OrLogMissing in all three.
 */
#include "modes/season/tables/SeasonRewardTables.h"

#include "app/tables/MissingRow.h"

TABLE(SeasonPennantRaceRewardTBL)
TABLE(SeasonPlayerRewardTBL)
TABLE(SeasonGameRewardItemTBL)

static ItemUnit ItemAt(const Row& row, int cell) { return {row.Int(cell), row.Int(cell + 1)}; }

const SeasonPennantRaceRewardData* SeasonPennantRaceRewardTBL::GetData(int rank, int difficult) {
  // A rank has a row for each difficulty, so both must match.
  auto* row = FindRow([&](const auto& each) { return each.teamRank == rank && each.difficult == difficult; });
  return OrLogMissing<SeasonPennantRaceRewardTBL>(row, "rank({0}) reward", rank);
}

SeasonPennantRaceRewardData SeasonPennantRaceRewardTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), {ItemAt(row, 3), ItemAt(row, 5), ItemAt(row, 7)}};
}

const SeasonPlayerRewardData* SeasonPlayerRewardTBL::GetData(Season::PlayerAwardType type, int ranking) {
  auto* row = FindRow([&](const auto& each) { return each.type == type && each.ranking == ranking; });
  return OrLogMissing<SeasonPlayerRewardTBL>(row, "reward({0},{1})", type, ranking);
}

SeasonPlayerRewardData SeasonPlayerRewardTBL::ReadRow(const Row& row) {
  return {row.Enum<Season::PlayerAwardType>(0), row.Int(1), row.Int(2), ItemAt(row, 3)};
}

std::vector<ItemUnit> SeasonGameRewardItemTBL::GetRewardItems(bool isUseTicket, bool isQuick, bool isWinGame) {
  // These numbers must equal the first two cells of the file, which Load uses as the key.
  enum Mode { kNoTicket = 1, kTicket, kQuickTicket };
  enum Outcome { kWin = 1, kLoss };
  // The ticket is tested first, so a quick game without one still counts as kNoTicket. A quick win
  // with a ticket looks up {3, 1}; a loss without a ticket, {1, 2}. Using find keeps a miss from
  // adding an empty entry.
  auto found = Inst().dicData.find({!isUseTicket ? kNoTicket
                                    : isQuick    ? kQuickTicket
                                                 : kTicket,
                                    isWinGame ? kWin : kLoss});
  auto* items = OrLogMissing<SeasonGameRewardItemTBL>(found == Inst().dicData.end() ? nullptr : &found->second,
                                                      "reward({0},{1},{2})", isUseTicket ? "ticket" : "non-ticket",
                                                      isQuick ? "quick" : "normal", isWinGame ? "win" : "lose");
  // The caller gets its own copy, or an empty list on a miss.
  return items ? *items : std::vector<ItemUnit>{};
}

bool SeasonGameRewardItemTBL::Load() {
  // Rows with the same mode and outcome add to one list. Cell 3 is not read.
  return ReadRows([this](const Row& row) { dicData[{row.Int(0), row.Int(1)}].push_back({row.Int(2), row.Int(4)}); });
}
