#pragma once

/// The family of a badge.
GAME_ENUM(TeamAbilityType, int, None = -1, Pitcher, Batter, Team, Enchant, All)
/// The players that a badge helps.
GAME_ENUM(TeamAbilityPosition, int, Top_B = 11, Middle_B, Bottom_B, SP = 21, RP, SUCP, All_B = 100, All_P = 200,
          All = 300)
/// The shape of a badge, which is its slot in a roster counted from 1.
GAME_ENUM(TEAM_ABILITY_EFFECT_CATEGORY, int, Circle = 1, Square, Hexagon, Pentagon_Team, Pentagon_Enchant,
          Max = Pentagon_Enchant)
