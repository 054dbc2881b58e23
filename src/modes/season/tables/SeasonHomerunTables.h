#pragma once

#include "app/tables/LineTable.h"
#include "user/items/ItemUnit.h"

// The tables of the home run derby, in which batters meet in pairs and the one with more home runs goes on to the next
// round.

GAME_ENUM(SeasonHomerunDefine, int, PlayTime, PlayTime_Rematch, BonusTime_Distance, BonusTime, Focus_Max, Focus_Swing,
          Focus_Looking, Focus_Stat_100_91, Focus_Stat_90_81, Focus_Stat_80_71, Focus_Stat_70_61, Focus_Stat_60_51,
          Focus_Stat_50_41, Focus_Stat_40_31, Focus_Stat_30_21, Focus_Stat_20_0, AI_HitChance, AI_HitChance_Rematch,
          RoundMax, PitcherUID, BallSpeed, Max)

class SeasonHomerunDefineTBL : public LineTable<SeasonHomerunDefineTBL, SeasonHomerunDefine> {
 public:
  static int GetData(SeasonHomerunDefine type) { return RoundToInt(LineTable::GetData(type)); }
};

struct SeasonHomerunAIData {
  int difficult = 0;
  /// The range of the batter's rating, a mix of contact and power.
  int min = 0, max = 0;
  /// The batter's chance of a home run with each swing, in per cent.
  int value = 0;
};

class SeasonHomerunAITBL : public ListTable<SeasonHomerunAITBL, SeasonHomerunAIData> {
 public:
  /// The rows for this level of difficulty, the lowest ratings first.
  static std::vector<const SeasonHomerunAIData*> GetData(int difficult);

 private:
  SeasonHomerunAIData ReadRow(const Row& row) override { return {row.Int(0), row.Int(1), row.Int(2), row.Int(3)}; }
};

struct SeasonHomerunTournament {
  int round = 0, index = 0;
  /// The away and the home batter. In the first round, these are the numbers of two entrants; later, each is the
  /// `index` of a pair in the round before, whose winner bats here.
  int player01 = 0, player02 = 0;
};

class SeasonHomerunTournamentTBL : public ListTable<SeasonHomerunTournamentTBL, SeasonHomerunTournament> {
 public:
  /// Sorted by round, then by index.
  static std::vector<SeasonHomerunTournament> GetDataList();

 private:
  SeasonHomerunTournament ReadRow(const Row& row) override { return {row.Int(0), row.Int(1), row.Int(2), row.Int(3)}; }
};

struct SeasonHomerunReward {
  static SeasonHomerunReward Read(const Row& row) { return {row.Int(0), row.Int(1), {row.Int(2), row.Int(3)}}; }

  int difficult = 0;
  /// How many home runs, or rounds won, earn the item.
  int number = 0;
  ItemUnit item;
};

/// Rewards for the number of home runs that the user hits in a whole derby.
class SeasonHomerunNumberRewardTBL : public ListTable<SeasonHomerunNumberRewardTBL, SeasonHomerunReward> {
 public:
  /// The rewards of that level of difficulty, the fewest home runs first.
  static std::vector<const SeasonHomerunReward*> GetData(int difficult);
  /// All items that `count` home runs earn.
  static std::vector<ItemUnit> GetRewards(int difficult, int count);

 private:
  SeasonHomerunReward ReadRow(const Row& row) override { return SeasonHomerunReward::Read(row); }
};

/// Rewards for the number of rounds that the user wins.
class SeasonHomerunResultRewardTBL : public ListTable<SeasonHomerunResultRewardTBL, SeasonHomerunReward> {
 public:
  static constexpr int kWinner = 3;

  /// Empty if that many wins earn nothing.
  static ItemUnit GetRoundReward(int difficult, int roundsWon);
  static ItemUnit GetWinnerReward(int difficult) { return GetRoundReward(difficult, kWinner); }

 private:
  SeasonHomerunReward ReadRow(const Row& row) override { return SeasonHomerunReward::Read(row); }
};
