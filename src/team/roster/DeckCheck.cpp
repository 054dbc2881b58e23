#include "team/roster/DeckCheck.h"

#include "cards/PlayerBase.h"
#include "team/ability/TeamAbilityTBL.h"
#include "team/ability/TeamAbilityUtility.h"

namespace TeamManage::Utility {
namespace {

bool Qualifies(const PlayerBase& card, const TeamAbilityData& badge, bool honoursAwakening) {
  if (badge.abilityType() == TeamAbilityType::Team) return TeamAbility::Utility::IsEnabledTeamAbilityTeam(badge, card);
  if (card.isMyPlayer) return true;
  if (badge.isAwakening && honoursAwakening) return card.IsAwakening();
  return badge.deckRank >= 1 ? card.rank >= badge.deckRank : card.playerEnchant >= badge.deckEnchant;
}

Badges BrokenBy(const Roster::Cards& team, const Roster& roster, bool honoursAwakening) {
  using enum TEAM_ABILITY_EFFECT_CATEGORY;
  Badges broken;
  for (auto shape : {Pentagon_Team, Pentagon_Enchant}) {
    const TeamAbilityData* badge = TeamAbilityTBL::Find(roster.GetTeamAbilityID(shape));
    if (!badge || (badge->abilityType() != TeamAbilityType::Team && badge->abilityType() != TeamAbilityType::Enchant))
      continue;
    auto qualifies = [&](const Ptr<PlayerBase>& card) { return card && Qualifies(*card, *badge, honoursAwakening); };
    if (std::ranges::count_if(team, qualifies) < badge->deckPlayerCount) broken.push_back(badge);
  }
  return broken;
}

}  // namespace

Badges GetAutoLineupDeckCheck(const Roster& roster, const Roster::Cards& lstPlayer) {
  return BrokenBy(lstPlayer, roster, false);
}

Badges GetLineupDeckCheck(const Roster& roster, const Ptr<PlayerBase>& leaving, const Ptr<PlayerBase>& entering) {
  Roster::Cards team = roster.WholeTeam();
  std::ranges::replace(team, leaving, entering);
  return BrokenBy(team, roster, true);
}

}  // namespace TeamManage::Utility
