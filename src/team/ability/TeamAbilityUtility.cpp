/*
 * Takes the team and enchant badges off a roster whose lineup no longer supports them, and merges
 * and words stat bonuses. The sync looks up the badges in the two pentagon slots, counts the
 * lineup cards that meet each badge's condition, and clears a slot whose count is too low.
 */
#include "team/ability/TeamAbilityUtility.h"

#include "cards/PlayerBase.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/utility/StatUtility.h"
#include "team/ability/TeamAbilityTBL.h"
#include "team/roster/Roster.h"

namespace TeamAbility::Utility {

// A badge with `deckRank` of 1 or more compares ranks, and otherwise the card's enchant level
// decides. The user's own player passes either test, but gets no such pass for a team badge.
static bool Qualifies(const PlayerBase& card, const TeamAbilityData& badge) {
  if (badge.abilityType() == TeamAbilityType::Team) {
    const PlayerDefineKindData* kind = PlayerDefineKindTBL::GetKindData(card.cardKind());
    return card.teamNo() == badge.deckTeamNo || (kind && kind->isTeamJoker());
  }
  return card.isMyPlayer ||
         (badge.deckRank >= 1 ? card.rank >= badge.deckRank : card.playerEnchant >= badge.deckEnchant);
}

static bool IsDeckBroken(const Roster& roster, const TeamAbilityData& badge) {
  if (badge.abilityType() != TeamAbilityType::Team && badge.abilityType() != TeamAbilityType::Enchant) return false;
  auto qualifies = [&](const Ptr<PlayerBase>& card) { return card && Qualifies(*card, badge); };
  // With `deckPlayerCount` 5, five matching cards keep the badge and four break it. Empty places
  // count as no match.
  return std::ranges::count_if(roster.GetLineupPlayers(), qualifies) < badge.deckPlayerCount;
}

std::string GetAddStat(const AddStatData& addStat) {
  if (addStat.statValue < 1) return {};
  return Format("{0} + {1}", Manage::Utility::GetAddStatName(addStat.statType), addStat.statValue);
}

std::vector<AddStatData> GetResultAddStat(std::span<const AddStatData> lstTeamData,
                                          std::span<const AddStatData> lstEnchantData) {
  std::vector<AddStatData> merged;
  for (auto list : {lstTeamData, lstEnchantData}) {
    for (const AddStatData& bonus : list) {
      if (!bonus.isValid()) continue;
      // Looked up anew for each bonus, because `push_back` may move the elements and leave an
      // older pointer dangling.
      AddStatData* same = FindIf(merged, [&](const AddStatData& each) { return each.statType == bonus.statType; });
      if (same) {
        same->statValue += bonus.statValue;
      } else {
        merged.push_back(bonus);
      }
    }
  }
  return merged;
}

std::vector<const TeamAbilityData*> SyncTeamAbilityDeck(const Ptr<Roster>& roster) {
  using enum TEAM_ABILITY_EFFECT_CATEGORY;
  std::vector<const TeamAbilityData*> removed;
  if (!roster) return removed;
  for (auto slot : {Pentagon_Team, Pentagon_Enchant}) {
    // Slots count from 1 and the array from 0: `Pentagon_Team` is 4, so its badge id is at index
    // 3.
    const TeamAbilityData* badge = TeamAbilityTBL::GetData(roster->teamAbilityIDs[ToInt(slot) - 1]);
    if (!badge || !IsDeckBroken(*roster, *badge)) continue;
    roster->ApplyTeamAbility(ToInt(slot), 0);
    removed.push_back(badge);
  }
  return removed;
}

bool SyncTeamAbilityDeck(const Ptr<Roster>& rosterA, const Ptr<Roster>& rosterB) {
  // Adding the sizes makes both calls run; `||` would skip roster B once roster A had lost a
  // badge.
  return SyncTeamAbilityDeck(rosterA).size() + SyncTeamAbilityDeck(rosterB).size() > 0;
}

}  // namespace TeamAbility::Utility
