/*
 * Fills one column for each side with its batting order, its pitcher and his stamina bar.
 * `GameSimulLineupUI` decides in which states the columns are due and tells each one whether its
 * team is at bat. The column then picks out either the batter who is up or the pitcher.
 * `isUpToDate`, which `OnDisable` clears, limits how often the columns are filled again.
 */
#include "match/presentation/simulation/GameSimulLineupUI.h"

#include "engine/ui/ProgressBar.h"
#include "engine/ui/Tween.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/presentation/GameUISetting.h"
#include "match/presentation/intro/MatchStartLineupItem.h"
#include "match/presentation/simulation/SimulTeamHeader.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GamePlay/Item/SimulLineupColumn", SimulLineupColumn)
TEMPLATE("GamePlay/Panel/SimulLineupUI", GameSimulLineupUI)

void SimulLineupColumn::Describe(Fields& f) { FIELDS(header, item_Batters, item_Pitcher, progress_Stamina, slide); }

void SimulLineupColumn::Refresh(const Match::Team& team, bool bAttack) {
  constexpr float kSlideTime = 0.2f;
  int teamID = team.teamInfo->teamID;
  header->Apply(team);
  for (int slot = 0; slot < Count(item_Batters); ++slot) {
    MatchStartLineupItem& row = *item_Batters[slot];
    Match::Player& batter = *At(team.batters, slot);
    // With `curBattingOrder` 3, row 3 is picked out while the team bats; in the field no row is.
    bool isUp = bAttack && slot == team.curBattingOrder;
    row.Apply(teamID, batter, batter.sBatterRec(), true);
    row.SetSelected(isUp);
    // Every row gets a target, so the row of the previous batter returns to 0.
    TweenPosition::Begin(row.object(), kSlideTime, {isUp ? slide : 0, 0, 0});
  }
  item_Pitcher->Apply(teamID, team.pitcher(), team.pitcher()->sPitcherRec(), false);
  item_Pitcher->SetSelected(!bAttack);
  UIUtil::SetProgressBar(progress_Stamina, team.pitcher()->StaminaRate());
}

bool GameSimulLineupUI::IsShownIn(StateType state) const {
  return GameUISetting::isSimulLineup && Match::IsBetween(state, StateType::PitcherAdmission, StateType::Score);
}

void GameSimulLineupUI::Apply() {
  StateType state = gameMgr().GetGameState();
  bool isBeforePlay = state == StateType::BatterAdmission || state == StateType::PitchAndSteal;
  // The exchange sets the flag before the state is looked at, so the first call after a disable
  // fills the columns in any state.
  if (std::exchange(isUpToDate, true) && !isBeforePlay) return;
  awayTeam->Refresh(*gameMgr().awayTeam, gameMgr().attackTeam == gameMgr().awayTeam);
  homeTeam->Refresh(*gameMgr().homeTeam, gameMgr().attackTeam == gameMgr().homeTeam);
}
