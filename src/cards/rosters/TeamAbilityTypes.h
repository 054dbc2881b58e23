#pragma once

/// The family of a badge (`TeamAbility`). The user makes or buys the badges for pitchers and batters. A `Team` badge
/// can be worn while enough players of the roster are of one club, an `Enchant` badge while enough of the roster's
/// cards have grown to a certain level.
GAME_ENUM(TeamAbilityType, int, None = -1, Pitcher, Batter, Team, Enchant, All)
/// The players that a badge helps.
GAME_ENUM(TeamAbilityPosition, int, Top_B = 11, Middle_B, Bottom_B, SP = 21, RP, SUCP, All_B = 100, All_P = 200,
          All = 300)
/// The shape of a badge. A roster has one slot for each shape; the slots count from 1.
GAME_ENUM(TEAM_ABILITY_EFFECT_CATEGORY, int, Circle = 1, Square, Hexagon, Pentagon_Team, Pentagon_Enchant,
          Max = Pentagon_Enchant)
/// A badge is produced, then waits to be collected, and is then owned.
GAME_ENUM(TeamAbilityState, int, None, Progress, Reward, Complete)
/// `Take` collects or buys a badge; `FinishNow` pays to end its production at once.
GAME_ENUM(TeamAbilityRewardType, uint8_t, Take, FinishNow)
GAME_ENUM(DirectionType, int, Dir_U = 1, Dir_D, Dir_L, Dir_R, Dir_Max)

/// The badge's family, given by the thousands of its id.
constexpr TeamAbilityType FamilyOf(int teamAbilityID) {
  using enum TeamAbilityType;
  int code = teamAbilityID / 1000;
  return code == 1 ? Batter : code == 5 ? Pitcher : code == 7 ? Team : code == 8 ? Enchant : All;
}

constexpr int kTreeColumns = 4;

/// A cell in a tree of badges, counted from 0. There is one tree for pitchers and one for batters, in which each badge
/// leads to those that need it.
struct TreePosition {
  TreePosition Next(DirectionType way) const {
    using enum DirectionType;
    return {row + (way == Dir_D) - (way == Dir_U), column + (way == Dir_R) - (way == Dir_L)};
  }
  auto operator<=>(const TreePosition&) const = default;

  int row = 0, column = 0;
};
