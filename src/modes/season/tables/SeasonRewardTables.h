#pragma once

#include "app/tables/Table.h"
#include "economy/items/ItemUnit.h"
#include "modes/season/awards/AwardTypes.h"

struct SeasonPennantRaceRewardData {
  int teamRank = 0, difficult = 0, rewardRate = 0;
  std::array<ItemUnit, 3> rewardItems;
};

/// For the place in the final standings.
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

/// For the awards of the user's players.
class SeasonPlayerRewardTBL : public ListTable<SeasonPlayerRewardTBL, SeasonPlayerRewardData> {
 public:
  static const SeasonPlayerRewardData* GetData(Season::PlayerAwardType type, int ranking);

 private:
  SeasonPlayerRewardData ReadRow(const Row& row) override;
};

/// What may lie under the cards after a game.
class SeasonGameRewardItemTBL : public CustomTable<SeasonGameRewardItemTBL> {
 public:
  /// `isQuick` only matters with a ticket.
  static std::vector<ItemUnit> GetRewardItems(bool isUseTicket, bool isQuick, bool isWinGame);

  std::string ToString() const override { return Format("{0}({1})", name(), dicData.size()); }
  void Destroy() override { dicData.clear(); }

 private:
  bool Load() override;

  /// By mode and result.
  std::map<std::pair<int, int>, std::vector<ItemUnit>> dicData;
};
