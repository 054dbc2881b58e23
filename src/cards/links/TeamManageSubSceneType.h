/*
 * Numbers the places inside team management, as they are passed to AppScene::ForceLoad, and tells
 * which two of them edit a roster.
 */
#pragma once

GAME_ENUM(TeamManageSubSceneType, int, Lobby, Roster_A, Roster_B, PlayerInven, PlayerTrade, PlayerEnchant,
          PlayerTraining, PlayerRankUp, PlayerPassDown, EquipManage, PlayerEquip, EquipUpgrade, TeamUniform, Badge,
          PlayerAwakening, PlayerPotential, Stat)

/// The roster that a sub-scene edits, or 0.
constexpr int RosterNoOf(TeamManageSubSceneType type) {
  return type == TeamManageSubSceneType::Roster_A ? 1 : type == TeamManageSubSceneType::Roster_B ? 2 : 0;
}
