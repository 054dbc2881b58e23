#pragma once

#include "cards/AddStatData.h"
#include "team/ability/TeamAbilityTypes.h"

class PlayerBase;
class Roster;
struct TeamAbilityData;
namespace Match {
struct LineupData;
class TeamInfo;
}  // namespace Match

namespace TeamAbility::Utility {

inline bool IsPitcher(TeamAbilityPosition position) { return position == TeamAbilityPosition::All_P; }

/// "Power + 3"; empty for no gain.
std::string GetAddStat(const AddStatData& addStat);
/// The valid bonuses of both lists, those of one kind added up.
std::vector<AddStatData> GetResultAddStat(std::span<const AddStatData> lstTeamData,
                                          std::span<const AddStatData> lstEnchantData);

/// Whether the badge helps the player in this place of a lineup.
bool IsEnabledTeamAbility(const TeamAbilityData& data, const Match::LineupData& place);
// Whether the card counts for a team badge, and for an enchant badge.
bool IsEnabledTeamAbilityTeam(const TeamAbilityData& data, const PlayerBase& card);
bool IsEnabledTeamAbilityEnchant(const TeamAbilityData& data, const PlayerBase& card);
/// Whether the player belongs to that club, or is a joker, who counts for every club.
bool CountsForTeam(const PlayerBase& card, int teamNo);
/// Whether enough of the cards meet a deck badge's condition; entries may be empty.
bool IsCarriedBy(const TeamAbilityData& data, std::span<const Ptr<PlayerBase>> cards);
/// The names of the deck's two badges, either of which may be null, and what they give.
std::string GetToolTipDesc(const TeamAbilityData* teamData, const TeamAbilityData* enchantData,
                           std::span<const AddStatData> lstBonusStat);
void AppendTeamAbility(const TeamAbilityData& data, StatUnit& statUnit);
void AppendTeamBonusAbility(std::span<const AddStatData> stat, StatUnit& statUnit);
/// Adds a team badge's bonus for the pitchers or for the batters to the list.
void SetAbilityBonusStat(bool isPitcher, int stat, std::vector<AddStatData>& lstBonusStat);
/// What the special cards of a roster add to its team badge: for the pitchers or the batters, and as a list.
int GetTeamBadgeBonus(int rosterNo, bool isPitcher);
std::vector<AddStatData> GetBonusAbility(const Roster& roster, const TeamAbilityData* teamData);
/// Adds to each card of a match team what its two deck badges give, if the card counts for them.
void ApplyTeamAbility(const Match::TeamInfo& teamInfo);

/// Takes off the deck badges that the lineup does not support, and returns them.
std::vector<const TeamAbilityData*> SyncTeamAbilityDeck(const Ptr<Roster>& roster);
/// Does so for both rosters; true if either has lost a badge.
bool SyncTeamAbilityDeck(const Ptr<Roster>& rosterA, const Ptr<Roster>& rosterB);

}  // namespace TeamAbility::Utility
