#pragma once

#include "app/tables/LineTable.h"

GAME_ENUM(GameSpeedType, int, Versus_Speed, Versus_Throw_Speed, Versus_Defense_Speed, AutoPlay_Speed,
          AutoPlay_Throw_Speed, AutoPlay_Defense_Speed, ManualPlay_Speed, ManualPlay_Throw_Speed,
          ManualPlay_Defense_Speed, SimulationDefaultSpeed, SimulationSlowSpeed, Max)

/// How fast time runs in each kind of match: before the pitch, during it, and after it.
class GameSpeedTBL : public LineTable<GameSpeedTBL, GameSpeedType> {};
