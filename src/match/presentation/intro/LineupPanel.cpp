/*
 * Fills in the part of the two line-up panels that depends on the team alone. A derived panel
 * calls `ShowSide` from its own `Apply` and adds its own fields to those described here.
 */
#include "match/presentation/intro/LineupPanel.h"

#include "cards/staff/widgets/StaffCardFaces.h"
#include "match/core/Team.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "team/widgets/TeamAbilityUnitUI.h"
#include "team/widgets/TeamInfoUI.h"
#include "ui/screens/UIUtil.h"

void LineupPanel::Describe(Fields& f) { FIELDS(unit_teamInfo, unit_TeamAbility, staffCards, label_Empty); }

void LineupPanel::ShowSide(const Match::Team& team) {
  Match::TeamDisplay::ShowTeam(unit_teamInfo, team);
  Match::TeamDisplay::ShowAbilities(unit_TeamAbility, team);
  Match::TeamDisplay::ShowStaff(staffCards, label_Empty, team);
}
