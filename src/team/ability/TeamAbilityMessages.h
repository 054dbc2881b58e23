#pragma once

#include "net/Result.h"
#include "team/ability/TeamAbilityTypes.h"

class PacketRead;
class PlayerMaterial;
class Roster;
struct TeamAbilityData;
struct TeamAbilityMaterial;

// Badges (`TeamAbility`) make the players of a roster stronger. These produce them, and put them on a roster. A refusal
// changes nothing; an unknown badge is logged and skipped.
namespace Net::GProtocol {

Result OnSend_R_TEAM_ABILITY_INFO();
Result OnRecv_A_TEAM_ABILITY_INFO(PacketRead& in);
/// Puts the card `material.playerUID` into the slot `material` of the badge's recipe, which uses the card up.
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

/// Tells the server the bonus that the roster's team badge gives for cards of certain kinds.
void OnSend_N_TEAM_ABILITY_FUNCTION_STAT_UPDATE(uint8_t rosterNo, int badgeStatPitcher, int badgeStatBatter);

}  // namespace Net::GProtocol
