/*
 * Shows the score by inning and the inning info, both read from the game manager's `gameInfo`.
 * `Init` fills them once, and later refreshes come through `Apply`, which the refresh event calls
 * as well. `OnEnter` leaves a request in `isRepositionNow`, and the next `Apply` uses it up.
 */
#include "match/presentation/simulation/GameSimulScoreBoardUI.h"

#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/presentation/score/GameInningInfoUI.h"
#include "match/presentation/score/MatchInningScoreUI.h"
#include "match/presentation/score/MatchScoreBoardUI.h"

COMPONENT(GameSimulScoreBoardUI)

void GameSimulScoreBoardUI::Describe(Fields& f) { FIELDS(match_ScoreBoardUI, game_InningInfoUI); }

void GameSimulScoreBoardUI::Init() {
  gameMgr().gameInterface.AttachDelegate(Match::UIEvent::OnRefreshScoreBoard, this, &GameSimulScoreBoardUI::Apply);
  match_ScoreBoardUI->match_InningScore->isViewRepos = false;
  match_ScoreBoardUI->Apply(*gameMgr().awayTeam->teamInfo, *gameMgr().homeTeam->teamInfo,
                            *gameMgr().gameInfo.gameScore);
  game_InningInfoUI->Apply(gameMgr().gameInfo);
}

bool GameSimulScoreBoardUI::IsShownIn(StateType state) const {
  using enum StateType;
  // The end of a turn keeps what was there: a board that `HomeRun` or `Score` has hidden stays
  // hidden, and a visible one stays.
  if (state == TurnEnd) return isActive();
  return Match::IsDuringHalf(state) && state != PlayerStatusView && state != HomeRun && state != Score;
}

void GameSimulScoreBoardUI::OnEnter(StateType state) {
  PlayScreen::OnEnter(state);
  // The `|=` keeps a request that is still waiting when another state is entered.
  isRepositionNow |= state == StateType::ChangeInningEnd;
}

void GameSimulScoreBoardUI::Apply() {
  match_ScoreBoardUI->RefreshScore(*gameMgr().gameInfo.gameScore);
  if (std::exchange(isRepositionNow, false)) match_ScoreBoardUI->match_InningScore->SetDrag(1, 1);
  game_InningInfoUI->Apply(gameMgr().gameInfo);
}
