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

/// The match of each club.
class TutorialInGameTBL : public KeyedTable<TutorialInGameTBL, TutorialInGameData, &TutorialInGameData::key> {
  TutorialInGameData ReadRow(const Row& row) override;
};

struct TutorialGameConfingData {
  Vec2 pitcharrive{0};
  float lhvalue = 0, lrvalue = 0, hitfroce = 0, StealDelay = 0;
};

/// What becomes of each scripted pitch, in their order.
class TutorialGameConfigTBL : public ListTable<TutorialGameConfigTBL, TutorialGameConfingData> {
  TutorialGameConfingData ReadRow(const Row& row) override;
};

struct TutorialInGamePlayerStatData {
  /// 1 for the away team, 2 for the home team.
  int fieldNo = 0;
  PlayerPosition position = PlayerPosition::DH;
  /// By `PlayerAddStat`.
  std::array<int, ToInt(PlayerAddStat::Max)> stats{};
};

/// The stats with which whoever holds a position plays, so that the script comes true for every club.
class TutorialInGamePlayerStatTBL : public ListTable<TutorialInGamePlayerStatTBL, TutorialInGamePlayerStatData> {
 public:
  static const TutorialInGamePlayerStatData* GetData(int fieldNo, PlayerPosition position) {
    return FindRow([&](const auto& row) { return row.fieldNo == fieldNo && row.position == position; });
  }

 private:
  TutorialInGamePlayerStatData ReadRow(const Row& row) override;
};
