/*
 * Numbers the screens of team management. GetCurrSceneName looks titles up by position, so a new
 * screen in the middle shifts them.
 */
#pragma once

GAME_ENUM(TeamManageSubSceneType, int, Lobby, Roster_A, Roster_B, PlayerInven, PlayerTrade, PlayerEnchant,
          PlayerTraining, PlayerRankUp, PlayerPassDown, EquipManage, PlayerEquip, EquipUpgrade, TeamUniform, Badge,
          PlayerAwakening, PlayerPotential, Stat)
