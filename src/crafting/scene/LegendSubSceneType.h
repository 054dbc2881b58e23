#pragma once

/// The sub-scenes of the crafting scene. Links (`AppMove`) refer to them by number.
GAME_ENUM(LegendSubSceneType, int, Select, Main, Manufacture, MyPlayerLobby, MyPlayerManufacture, MyPlayerGrowth, Max)
