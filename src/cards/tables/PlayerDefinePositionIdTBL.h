/*
 * Maps a position to two string ids, with the position itself as the key, and also hands out all
 * rows as one list.
 */
#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct PlayerDefinePositionIdData {
  PlayerPosition uID = PlayerPosition::None;
  int stringID = 0, commonStrID = 0;
};

/// The names of the positions.
class PlayerDefinePositionIdTBL
    : public KeyedTable<PlayerDefinePositionIdTBL, PlayerDefinePositionIdData, &PlayerDefinePositionIdData::uID> {
 public:
  static const std::vector<PlayerDefinePositionIdData>& GetDataList() { return Rows(); }

 private:
  PlayerDefinePositionIdData ReadRow(const Row& row) override;
};
