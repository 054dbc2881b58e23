#pragma once

/// Kinds 10 to 19 are for batters, 20 to 29 for pitchers.
GAME_ENUM(EquipType, int, Uniform = 1, Bat = 11, BatterGlove, ElbowGuard, AnkleGuard, BatterGoggles, BatterDefGlove,
          BatterSpikes, BatterNecklace, BatterGuard, PitcherGoggles = 21, PitcherGlove, PitcherSpikes, PitcherNecklace,
          PitcherRosinbag, PitcherBubblegum, Max)

// The six equipment slots of a batter's card, and of a pitcher's.
GAME_ENUM(BatterEquipType, int, goggle, bat, battingglove, glove, guard, spike, max)
GAME_ENUM(PitcherEquipType, int, goggle, bubbleGum, necklace, glove, rosinbag, spike, max)
