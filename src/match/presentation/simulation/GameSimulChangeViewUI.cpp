/*
 * Shows the first pending substitution of the defending team or, if it has none, of the attacking
 * team. Without either, the screen turns itself off.
 */
#include "match/presentation/simulation/GameSimulChangeViewUI.h"

#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/presentation/simulation/GameSimulCardItem.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "team/widgets/TeamInfoUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GamePlay/Panel/SimulChangeViewUI", GameSimulChangeViewUI)

constexpr StringId kPitchingChange{910077}, kPinchHitter{910078}, kSubstitution{910080};

void GameSimulChangeViewUI::Describe(Fields& f) { FIELDS(label_Title, unit_TeamInfo, item_OutPlayer, item_InPlayer); }

void GameSimulChangeViewUI::Apply() {
  const Match::Team& team = *(gameMgr().defenseTeam->changeList.empty() ? gameMgr().attackTeam : gameMgr().defenseTeam);
  // Must precede front(), which is undefined on an empty list.
  if (team.changeList.empty()) return SetActive(false);
  const Match::Player &in = *team.changeList.front().inPlayer, &out = *team.changeList.front().outPlayer;
  // A pitcher counts as a pitching change only when the defending team brings him in.
  bool isPitcher = &team == gameMgr().defenseTeam.get() && in.isPitcher();
  UIUtil::SetLabel(label_Title, isPitcher ? kPitchingChange : in.isBatter() ? kPinchHitter : kSubstitution);
  Match::TeamDisplay::ShowTeam(unit_TeamInfo, team);
  // In a pitching change each card shows its own player's position; otherwise the two swap, so the
  // outgoing player's card carries the incoming one's position.
  item_OutPlayer->Apply(out, isPitcher ? out : in, isPitcher);
  item_InPlayer->Apply(in, isPitcher ? in : out, isPitcher);
}
