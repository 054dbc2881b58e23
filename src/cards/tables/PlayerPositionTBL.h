#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct PlayerPositionData {
  int uID = 0;
  PositionValues position{};
};

/// How well each player fields every position.
class PlayerPositionTBL : public KeyedTable<PlayerPositionTBL, PlayerPositionData, &PlayerPositionData::uID> {
  PlayerPositionData ReadRow(const Row& row) override;
};
