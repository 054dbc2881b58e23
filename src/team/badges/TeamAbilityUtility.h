#pragma once

#include "cards/AddStatData.h"
#include "cards/rosters/TeamAbilityTypes.h"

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
/// Returns the bonuses of both lists, with those for the same stat added up.
std::vector<AddStatData> GetResultAddStat(std::span<const AddStatData> lstTeamData,
                                          std::span<const AddStatData> lstEnchantData);

/// Whether the badge helps the player in this place of a lineup.
bool IsEnabledTeamAbility(const TeamAbilityData& data, const Match::LineupData& place);
// A team badge asks for enough players of one club, an enchant badge for enough cards that have grown to a certain
// level. These say whether the card counts for that, and so gains from the badge.
bool IsEnabledTeamAbilityTeam(const TeamAbilityData& data, const PlayerBase& card);
bool IsEnabledTeamAbilityEnchant(const TeamAbilityData& data, const PlayerBase& card);
/// Whether the player belongs to that club, or is a joker, who counts for every club.
bool CountsForTeam(const PlayerBase& card, int teamNo);
/// Whether enough of the cards meet the condition of a team or enchant badge; always true for other badges. Entries of
/// `cards` may be null.
bool IsCarriedBy(const TeamAbilityData& data, std::span<const Ptr<PlayerBase>> cards);
/// The names of a roster's team badge and enchant badge, either of which may be null, and what they give.
std::string GetToolTipDesc(const TeamAbilityData* teamData, const TeamAbilityData* enchantData,
                           std::span<const AddStatData> lstBonusStat);
void AppendTeamAbility(const TeamAbilityData& data, StatUnit& statUnit);
void AppendTeamBonusAbility(std::span<const AddStatData> stat, StatUnit& statUnit);
/// Adds to `lstBonusStat` the bonus `stat` that a team badge gives to all pitchers, or to all batters.
void SetAbilityBonusStat(bool isPitcher, int stat, std::vector<AddStatData>& lstBonusStat);
/// A roster's team badge gives an additional bonus for cards of certain kinds (`ManageTeamAbilityFunctionTBL`). These
/// return its sum for the pitchers or for the batters, or the list of all such bonuses.
int GetTeamBadgeBonus(int rosterNo, bool isPitcher);
std::vector<AddStatData> GetBonusAbility(const Roster& roster, const TeamAbilityData* teamData);
/// Sets what each card of a match team gains from the team badge and from the enchant badge; only cards that meet a
/// badge's condition gain from it.
void ApplyTeamAbility(const Match::TeamInfo& teamInfo);

/// Removes the team badge and the enchant badge if the roster no longer meets their conditions, and returns those that
/// were removed.
std::vector<const TeamAbilityData*> SyncTeamAbilityDeck(const Ptr<Roster>& roster);
/// Does the same for both rosters; true if either has lost a badge.
bool SyncTeamAbilityDeck(const Ptr<Roster>& rosterA, const Ptr<Roster>& rosterB);

}  // namespace TeamAbility::Utility
