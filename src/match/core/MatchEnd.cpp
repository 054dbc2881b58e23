#include "match/core/MatchEnd.h"

#include "match/actors/PlayerManager.h"
#include "match/core/DataManager.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameManager.h"
#include "match/modules/homerun/HRDerby.h"
#include "match/running/AttackAIManager.h"

namespace Match {

bool HasEnded(const GameManager& match) {
  using enum StateType;
  StateType state = match.GetGameState();
  if (match.isTutorial()) return false;
  return state == WalkOff || state == GameEnd || state == GameExit ||
         (match.isTurnVersus() && state == ChangeInningEnd);
}

bool IsDecided(const GameManager& match) {
  using enum StateType;
  if (HasEnded(match)) return true;
  if (match.isTutorial()) return false;
  StateType state = match.GetGameState();
  if (match.isHomerun()) return state > PitchAndSteal && Instance::dataMgr->hrDerby->info.playTime <= 0;
  const GameInfo& info = match.gameInfo;
  if (info.IsGameEnd() || (match.isTurnVersus() && info.isThreeOuts())) return true;
  // The winning run may have scored already, although it is only counted after the play.
  return !match.isAIGame() && state >= Hit && state <= ControlEnd && match.playerMgr.runnerMgr->IsWorkOff();
}

void HurryToResult(GameManager& match) {
  using enum StateType;
  StateType state = match.GetGameState();
  // The state `GameEnd` gathers the result and reports it, so the match has to go through it.
  if (state == WalkOff) return match.SetGameState(GameEnd, true);
  if (state == GameEnd && !match.isTurnVersus()) return match.SetGameState(GameExit);
  // In a turn-based match the server's answer ends the turn, so this waits for it.
  if (HasEnded(match) && !GameKeeper::IsPauseInningChange())
    match.gameInterface.OnGameEnd(Instance::gameMode(), match.curModuleType());
}

}  // namespace Match
