/*
 * Tests a roster's team and enchant badges against a list of cards and returns those that the list
 * cannot carry. The swap check makes the change in a copy of the team, then uses the list check.
 */
#include "team/roster/DeckCheck.h"

#include "cards/PlayerBase.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "team/badges/TeamAbilityUtility.h"

namespace TeamManage::Utility {

Badges GetAutoLineupDeckCheck(const Roster& roster, const Roster::Cards& lstPlayer) {
  using enum TEAM_ABILITY_EFFECT_CATEGORY;
  Badges broken;
  for (auto shape : {Pentagon_Team, Pentagon_Enchant}) {
    const TeamAbilityData* badge = TeamAbilityTBL::Find(roster.GetTeamAbilityID(shape));
    // A badge id without a row counts as no badge, so it is not reported.
    if (badge && !TeamAbility::Utility::IsCarriedBy(*badge, lstPlayer)) broken.push_back(badge);
  }
  return broken;
}

Badges GetLineupDeckCheck(const Roster& roster, const Ptr<PlayerBase>& leaving, const Ptr<PlayerBase>& entering) {
  Roster::Cards team = roster.WholeTeam();
  std::ranges::replace(team, leaving, entering);
  return GetAutoLineupDeckCheck(roster, team);
}

}  // namespace TeamManage::Utility
