/*
 * Fills a panel with a team's uniform, ability badges and staff, and shows the panel from press to
 * release. Disabling the item hides the panel too, so it does not stay open when the item goes
 * away during a press.
 */
#include "match/presentation/simulation/GameSimulToolTipItem.h"

#include "cards/equipment/ManageUniformSpecTBL.h"
#include "cards/equipment/widgets/UniformInfoItemUI.h"
#include "cards/staff/widgets/StaffCardFaces.h"
#include "engine/scene/FieldList.h"
#include "match/core/Team.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "team/widgets/TeamAbilityUnitUI.h"

COMPONENT(GameSimulToolTipItem)

void GameSimulToolTipItem::Describe(Fields& f) {
  FIELDS(object_MainGroup, item_Uniform, abilityInfos, staffs, label_Empty);
  METHOD(OnPressTips);
  METHOD(OnReleaseTips);
}

void GameSimulToolTipItem::Apply(const Match::Team& team) {
  const UniformBuffData* buff = ManageUniformSpecTBL::Find(team.teamInfo->teamUniformID);
  // A team whose uniform has no entry in the table gets item 0.
  item_Uniform->Apply(team.teamInfo->teamID, buff ? buff->ItemID : 0);
  Match::TeamDisplay::ShowAbilities(abilityInfos, team);
  abilityInfos.back()->SetTeamAbilityBG(TEAM_ABILITY_EFFECT_CATEGORY::Pentagon_Team);
  Match::TeamDisplay::ShowStaff(staffs, label_Empty, team);
}
