#pragma once

#include "app/tables/Table.h"

GAME_ENUM(PositionPenaltyType, int, PositionStat = 0, Condition_Penalty, Lcontact_Penalty, Rcontact_Penalty,
          Power_Penalty, Eye_Penalty, Speed_Penalty, Throw_Penalty, Max)

/// What a player loses when he stands out of position.
class PlayerDefinePositionPenaltyTBL : public CustomTable<PlayerDefinePositionPenaltyTBL> {
 public:
  static float GetData(PositionPenaltyType type) { return AtOrEmpty(Inst().data, type); }
  std::string ToString() const override { return Format("{0}({1})", name(), data.size()); }

 private:
  bool Load() override;

  std::array<float, ToInt(PositionPenaltyType::Max)> data{};
};
