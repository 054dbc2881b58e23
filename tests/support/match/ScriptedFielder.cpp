/*
 * Plays one frame at a time for a user who fields but does not pitch or bat. Play skips the status
 * view, ends the user's batting halves, lets the computer choose the pitch, and throws once a base
 * has called for longer than the reaction time. TakeOver switches automatic throws off beforehand,
 * so that the throw is left to Play.
 */
#include "tests/support/match/ScriptedFielder.h"

#include "app/frame/GameSetting.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/core/TeamManager.h"
#include "match/fielding/DefenseAIUtility.h"

void ScriptedFielder::TakeOver(Match::DataManager& setUp) {
  setUp.moduleType = Match::PlayModuleType::Single;
  setUp.teamMgr->homeTeam()->bPlay = true;
  GameSetting::IsPlayOptionAutoThrow = false;
}

void ScriptedFielder::Play() {
  using Match::StateType;
  Match::GameManager& match = *Match::Instance::gameMgr;
  StateType state = match.GetGameState();
  if (state == StateType::PlayerStatusView) match.gameInterface.OnSkip();
  if (state == StateType::PitchAndSteal && match.GetNextGameState() == StateType::None) {
    if (match.attackTeam->isMyTeam()) {
      match.EditInfo().SetOutCount(Match::kOutsPerHalf);
      return match.SetGameState(StateType::TurnEnd, true);
    }
    match.PickAIPitch();
    return match.SetGameState(StateType::ThrowWait, true);
  }
  std::vector<DEFENSE_ACTION_BASE> calls;
  if (state == StateType::Control && DefenseAIUtility::AwaitsThrowOrder()) calls = DefenseAIUtility::BasesWorthAThrow();
  std::erase(calls, DEFENSE_ACTION_BASE::None);
  // One timer serves all bases: it restarts when none calls, not when the call moves to another
  // base.
  seen = calls.empty() ? 0 : seen + Time::delta;
  // The button's number is one below the action's, and the last base of the list wins.
  if (seen > reaction) match.gameInterface.OnThrow(Match::BaseType(ToInt(calls.back()) - 1));
}
