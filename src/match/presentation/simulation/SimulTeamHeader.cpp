/*
 * Shows a team's info and ability badges, and hands the team on to a tooltip item. The work is
 * done once for each change of team, as `shown` holds the address of the last one.
 */
#include "match/presentation/simulation/SimulTeamHeader.h"

#include "engine/scene/FieldList.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/presentation/simulation/GameSimulToolTipItem.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "team/widgets/TeamAbilityUnitUI.h"
#include "team/widgets/TeamInfoUI.h"

TEMPLATE("GamePlay/Item/SimulTeamHeader", SimulTeamHeader)

void SimulTeamHeader::Describe(Fields& f) { FIELDS(unit_TeamInfo, unit_TeamAbilitys, item_ToolTip); }

void SimulTeamHeader::Apply(const Match::Team& team) {
  // Stores the new address and compares the old one in a single step; `shown` starts as null, so
  // the first call gets through.
  if (std::exchange(shown, &team) == &team) return;
  Match::TeamDisplay::ShowTeam(unit_TeamInfo, team);
  Match::TeamDisplay::ShowAbilities(unit_TeamAbilitys, team);
  item_ToolTip->SetActive(!Match::Instance::gameMgr->isAllStar());
  // In an all-star match the line above has just switched the tooltip off, so it is not filled.
  if (item_ToolTip->isActive()) item_ToolTip->Apply(team);
}
