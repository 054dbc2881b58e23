#pragma once

#include "cards/AddStatData.h"
#include "team/ability/TeamAbilityTypes.h"

class Roster;
struct TeamAbilityData;

namespace TeamAbility::Utility {

inline bool IsPitcher(TeamAbilityPosition position) { return position == TeamAbilityPosition::All_P; }

/// "Power + 3"; empty for no gain.
std::string GetAddStat(const AddStatData& addStat);
/// The valid bonuses of both lists, those of one kind added up.
std::vector<AddStatData> GetResultAddStat(std::span<const AddStatData> lstTeamData,
                                          std::span<const AddStatData> lstEnchantData);

/// Takes off the deck badges that the lineup no longer supports, and gives them.
std::vector<const TeamAbilityData*> SyncTeamAbilityDeck(const Ptr<Roster>& roster);
/// Whether either roster lost a badge.
bool SyncTeamAbilityDeck(const Ptr<Roster>& rosterA, const Ptr<Roster>& rosterB);

}  // namespace TeamAbility::Utility
