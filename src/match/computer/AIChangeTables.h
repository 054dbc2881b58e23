#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

// When the computer makes substitutions. The rows are tried in their order; -1 in a condition means any value.

/// The columns that all rules for players on the bench share.
struct AIBenchRule {
  /// Who is chosen from the bench. -1: the first player who may play. 0: the best by contact, only for pinch hitters.
  /// 1: the best by power, speed or defence, depending on the table.
  int statType;
  /// If true, the substitute must be able to play the position of the player whom he replaces.
  bool positionMatching;
  /// The first inning in which this rule holds.
  int inning;
  int situationID;
};

struct AIBatterChangeData : AIBenchRule {
  /// False for a rule about a pitcher at bat.
  bool batter;
  /// The batter has had no hit yet. 0: in any number of at-bats. 1: in 3. 2: in 4. 3: in 5 or more.
  int hitCondition;
};

struct AIRunnerChangeData : AIBenchRule {
  int runnerBase;
};

struct AIDefenseChangeData : AIBenchRule {
  PlayerPosition position;
};

struct AIPlayerChangeData {
  /// 1 for matches that this phone decides alone, 2 for matches between two phones.
  int mode;
  /// The pitcher's role: `SP`, `RP`, `CP`, or `Max` for a player who is not a pitcher.
  int position;
  int inning, outCount, strikeCount, ballCount;
  /// 0 to 3 as in `BaseRunnerState`; 4 loaded, 5 first and second, 6 first and third, 7 second and third.
  int runnerState;
  /// 0 if the score is tied, 1 if the team is ahead, 2 if it is behind.
  int lead;
  /// The largest difference in score for which this rule holds.
  int scoreGap;
  /// What the pitcher must at least have allowed in this inning: hits, home runs, and (`BSD`) walks and hit batters
  /// together.
  int hits, homerun, BSD;
  /// The largest share of his stamina, from 0 to 1, that the pitcher may have left.
  float stamina;
  int inningRuns;
  /// The fewest runs that the pitcher must have given up in this game, and the fewest outs that he must have made.
  int runs, outs;
  /// The relievers in order of preference: 1 to 5 are the bullpen, 6 is the closer, and anything else ends the list.
  std::array<int, 6> pitcherType;
};

/// When the computer sends up a pinch hitter.
class AIBatterChangeConstTBL : public ListTable<AIBatterChangeConstTBL, AIBatterChangeData> {
  AIBatterChangeData ReadRow(const Row& row) override;
};

/// When the computer brings in a pinch runner.
class AIRunnerChangeConstTBL : public ListTable<AIRunnerChangeConstTBL, AIRunnerChangeData> {
  AIRunnerChangeData ReadRow(const Row& row) override;
};

/// When the computer replaces a fielder.
class AIDefenseChangeConstTBL : public ListTable<AIDefenseChangeConstTBL, AIDefenseChangeData> {
  AIDefenseChangeData ReadRow(const Row& row) override;
};

/// When the computer replaces the pitcher.
class AIPlayerChangeConstTBL : public ListTable<AIPlayerChangeConstTBL, AIPlayerChangeData> {
  AIPlayerChangeData ReadRow(const Row& row) override;
};
