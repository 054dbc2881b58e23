#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

// When the computer substitutes. Rows are tried in order, and -1 in a condition means any.

/// The columns that all rules for the bench share.
struct AIBenchRule {
  /// -1 takes the first who may play; 1 the best in power, speed or defence; 0, for a pinch hitter, in contact.
  int statType;
  /// He must be able to play the position of the man whom he replaces.
  bool positionMatching;
  /// From this one on.
  int inning;
  int situationID;
};

struct AIBatterChangeData : AIBenchRule {
  /// False for a pitcher at bat.
  bool batter;
  /// Hitless, after 1: three, 2: four, 3: five or more, 0: any number of at-bats.
  int hitCondition;
};

struct AIRunnerChangeData : AIBenchRule {
  int runnerBase;
};

struct AIDefenseChangeData : AIBenchRule {
  PlayerPosition position;
};

struct AIPlayerChangeData {
  /// 1 on this device, 2 in a live match.
  int mode;
  /// `SP`, `RP`, `CP`, or `Max` for a man who is no pitcher.
  int position;
  int inning, outCount, strikeCount, ballCount;
  /// 0 to 3 as in `BaseRunnerState`; 4 loaded, 5 first and second, 6 first and third, 7 second and third.
  int runnerState;
  /// 0 level, 1 ahead, 2 behind.
  int lead;
  /// At most.
  int scoreGap;
  /// At least, in this inning.
  int hits, homerun, BSD;
  /// At most, from 0 to 1.
  float stamina;
  int inningRuns;
  /// At least, in this game.
  int runs, outs;
  /// By preference: 1 to 5 the relievers, 6 the closer; anything else ends the list.
  std::array<int, 6> pitcherType;
};

/// Pinch hitters.
class AIBatterChangeConstTBL : public ListTable<AIBatterChangeConstTBL, AIBatterChangeData> {
  AIBatterChangeData ReadRow(const Row& row) override;
};

/// Pinch runners.
class AIRunnerChangeConstTBL : public ListTable<AIRunnerChangeConstTBL, AIRunnerChangeData> {
  AIRunnerChangeData ReadRow(const Row& row) override;
};

/// Defensive replacements.
class AIDefenseChangeConstTBL : public ListTable<AIDefenseChangeConstTBL, AIDefenseChangeData> {
  AIDefenseChangeData ReadRow(const Row& row) override;
};

/// Relief pitchers.
class AIPlayerChangeConstTBL : public ListTable<AIPlayerChangeConstTBL, AIPlayerChangeData> {
  AIPlayerChangeData ReadRow(const Row& row) override;
};
