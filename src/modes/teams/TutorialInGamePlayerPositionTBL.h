#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct TutorialInGamePlayerPositionData {
  /// 1 for the away team, 2 for the home team.
  int fieldNo = 0;
  PlayerPosition position = PlayerPosition::DH;
  PositionValues stats{};
};

/// For each player of the tutorial match, given by team and position, how well he plays every position.
class TutorialInGamePlayerPositionTBL
    : public ListTable<TutorialInGamePlayerPositionTBL, TutorialInGamePlayerPositionData> {
 public:
  static const TutorialInGamePlayerPositionData* GetData(int fieldNo, PlayerPosition position) {
    return FindRow([&](const auto& row) { return row.fieldNo == fieldNo && row.position == position; });
  }

 private:
  TutorialInGamePlayerPositionData ReadRow(const Row& row) override;
};
