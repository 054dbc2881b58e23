#pragma once

/// Links use these numbers.
GAME_ENUM(LegendSubSceneType, int, Select, Main, Manufacture, MyPlayerLobby, MyPlayerManufacture, MyPlayerGrowth, Max)
