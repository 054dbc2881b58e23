#pragma once

#include "cards/rosters/TeamAbilityTypes.h"
#include "net/Result.h"

class PacketRead;
class PlayerMaterial;
class Roster;
struct TeamAbilityData;
struct TeamAbilityMaterial;

// Badges (`TeamAbility`) make the players of a roster stronger. These messages produce badges, and put them on a
// roster. If the server refuses, nothing changes; a badge that the client doesn't know is logged and skipped.
namespace Net::GProtocol {

Result OnSend_R_TEAM_ABILITY_INFO();
Result OnRecv_A_TEAM_ABILITY_INFO(PacketRead& in);
/// Uses up the card `material.playerUID` to fill the slot `material` of the badge's recipe.
Result OnSend_R_TEAM_ABILITY_UPDATE_MATERIAL(int teamAbilityID, const PlayerMaterial& material);
Result OnRecv_A_TEAM_ABILITY_UPDATE_MATERIAL(PacketRead& in);
Result OnSend_R_TEAM_ABILITY_MANUFACTURE(const TeamAbilityMaterial& material);
Result OnRecv_A_TEAM_ABILITY_MANUFACTURE(PacketRead& in);
Result OnSend_R_TEAM_ABILITY_REWARD(int teamAbilityID, TeamAbilityRewardType btRewardType, int costCash);
/// Sets `badge` to the one that the user now owns, unless the client does not know that badge.
Result OnRecv_A_TEAM_ABILITY_REWARD(PacketRead& in, const TeamAbilityData*& badge);

Result OnSend_R_TEAM_ABILITY_REGIST(const Roster& roster);
Result OnRecv_A_TEAM_ABILITY_REGIST(PacketRead& in);
/// Either roster may be null.
Result OnSend_R_TEAM_ABILITY_ALL_REGIST(const Ptr<Roster>& rosterA, const Ptr<Roster>& rosterB);
Result OnRecv_A_TEAM_ABILITY_ALL_REGIST(PacketRead& in);

/// A roster's team badge gives an extra bonus for each card of certain kinds (`ManageTeamAbilityFunctionTBL`). Tells
/// the server how much that is now.
void OnSend_N_TEAM_ABILITY_FUNCTION_STAT_UPDATE(uint8_t rosterNo, int badgeStatPitcher, int badgeStatBatter);

}  // namespace Net::GProtocol
