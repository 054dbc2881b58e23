#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct TutorialInGamePlayerPositionData {
  /// 1 for the away team, 2 for the home team.
  int fieldNo = 0;
  PlayerPosition position = PlayerPosition::DH;
  PositionValues stats{};
};

/// How fit the players of the tutorial match are for each position, by the position that they play.
class TutorialInGamePlayerPositionTBL
    : public ListTable<TutorialInGamePlayerPositionTBL, TutorialInGamePlayerPositionData> {
 public:
  static const TutorialInGamePlayerPositionData* GetData(int fieldNo, PlayerPosition position) {
    return FindRow([&](const auto& row) { return row.fieldNo == fieldNo && row.position == position; });
  }

 private:
  TutorialInGamePlayerPositionData ReadRow(const Row& row) override;
};
