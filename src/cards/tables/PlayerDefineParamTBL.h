#pragma once

#include "app/tables/Table.h"

struct PlayerDefineParam {
  int uID = 0;
  std::array<float, 16> param{};

  float GetParam(int index) const { return At(param, index); }
};

/// Sets of batting parameters, which nothing in the game uses.
class PlayerDefineParamTBL : public KeyedTable<PlayerDefineParamTBL, PlayerDefineParam, &PlayerDefineParam::uID> {
  PlayerDefineParam ReadRow(const Row& row) override;
};
