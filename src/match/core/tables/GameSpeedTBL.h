#pragma once

#include "app/tables/Table.h"

GAME_ENUM(GameSpeedType, int, Versus_Speed, Versus_Throw_Speed, Versus_Defense_Speed, AutoPlay_Speed,
          AutoPlay_Throw_Speed, AutoPlay_Defense_Speed, ManualPlay_Speed, ManualPlay_Throw_Speed,
          ManualPlay_Defense_Speed, SimulationDefaultSpeed, SimulationSlowSpeed, Max)

/// How fast time runs in each kind of match: before the pitch, during it, and after it.
class GameSpeedTBL : public CustomTable<GameSpeedTBL> {
 public:
  static float GetData(GameSpeedType key) { return AtOrEmpty(Inst().data, key); }
  std::string ToString() const override { return Format("{0}({1})", name(), data.size()); }

 private:
  bool Load() override;

  std::array<float, ToInt(GameSpeedType::Max)> data{};
};
