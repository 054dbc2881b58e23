#pragma once

#include "app/tables/Table.h"
#include "modes/season/awards/AwardTypes.h"
#include "user/items/ItemUnit.h"

struct SeasonPennantRaceRewardData {
  int teamRank = 0, difficult = 0, rewardRate = 0;
  std::array<ItemUnit, 3> rewardItems;
};

/// Rewards for the club's place in the final standings.
class SeasonPennantRaceRewardTBL : public ListTable<SeasonPennantRaceRewardTBL, SeasonPennantRaceRewardData> {
 public:
  static const SeasonPennantRaceRewardData* GetData(int rank, int difficult);

 private:
  SeasonPennantRaceRewardData ReadRow(const Row& row) override;
};

struct SeasonPlayerRewardData {
  Season::PlayerAwardType type{};
  int ranking = 0, gold = 0;
  ItemUnit item;
};

/// Rewards for the awards that the user's players win.
class SeasonPlayerRewardTBL : public ListTable<SeasonPlayerRewardTBL, SeasonPlayerRewardData> {
 public:
  static const SeasonPlayerRewardData* GetData(Season::PlayerAwardType type, int ranking);

 private:
  SeasonPlayerRewardData ReadRow(const Row& row) override;
};

/// The items that may lie under the cards from which the user picks after a game.
class SeasonGameRewardItemTBL : public CustomTable<SeasonGameRewardItemTBL> {
 public:
  /// A quick game is simulated in one go. `isQuick` only matters if the user paid for the game with a ticket.
  static std::vector<ItemUnit> GetRewardItems(bool isUseTicket, bool isQuick, bool isWinGame);

  std::string ToString() const override { return Format("{0}({1})", name(), dicData.size()); }
  void Destroy() override { dicData.clear(); }

 private:
  bool Load() override;

  /// Keyed by how the game was played, and whether it was won.
  std::map<std::pair<int, int>, std::vector<ItemUnit>> dicData;
};
