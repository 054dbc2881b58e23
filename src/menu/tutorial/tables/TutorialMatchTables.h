#pragma once

// The script of the tutorial match.

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct TutorialInGameData {
  struct Side {
    int teamNo = 0, Pitcher = 0;
    ConditionState Condition = ConditionState::Normal;
  };

  int key() const { return user.teamNo; }

  Side user, computer;
  int StartInning = 1;
};

/// The teams, their pitchers and the first inning of the tutorial match, for each team that the user may have chosen.
class TutorialInGameTBL : public KeyedTable<TutorialInGameTBL, TutorialInGameData, &TutorialInGameData::key> {
  TutorialInGameData ReadRow(const Row& row) override;
};

struct TutorialGameConfingData {
  Vec2 pitcharrive{0};
  float lhvalue = 0, lrvalue = 0, hitfroce = 0, StealDelay = 0;
};

/// Where each scripted pitch arrives and how it is hit, in the order of the pitches.
class TutorialGameConfigTBL : public ListTable<TutorialGameConfigTBL, TutorialGameConfingData> {
  TutorialGameConfingData ReadRow(const Row& row) override;
};

struct TutorialInGamePlayerStatData {
  /// 1 for the away team, 2 for the home team.
  int fieldNo = 0;
  PlayerPosition position = PlayerPosition::DH;
  /// Indexed by `PlayerAddStat`.
  std::array<int, ToInt(PlayerAddStat::Max)> stats{};
};

/// The stats of the player at each position, the same for every team, so that the script always comes true.
class TutorialInGamePlayerStatTBL : public ListTable<TutorialInGamePlayerStatTBL, TutorialInGamePlayerStatData> {
 public:
  static const TutorialInGamePlayerStatData* GetData(int fieldNo, PlayerPosition position) {
    return FindRow([&](const auto& row) { return row.fieldNo == fieldNo && row.position == position; });
  }

 private:
  TutorialInGamePlayerStatData ReadRow(const Row& row) override;
};
