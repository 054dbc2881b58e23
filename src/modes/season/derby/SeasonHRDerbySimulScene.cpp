/*
 * Plays the derby round by round without showing a match. Enter sets up the current round: the
 * matches still without a result are simulated, then the server is asked to start the user's
 * match. Execute watches the derby's shared state, reports the result once that match is playing,
 * and sets up the next round when the round number changes. When the derby is ending or a step
 * fails, Finish hands over to the scene that plays out the rest.
 */
#include "modes/season/derby/SeasonHRDerbySimulScene.h"

#include "modes/season/SeasonManager.h"
#include "modes/season/derby/HRDerbyManager.h"
#include "modes/season/derby/HRDerbyMessages.h"
#include "modes/season/scene/SeasonScene.h"

void SeasonHRDerbySimulScene::Enter() {
  SeasonSubScene::Enter();
  if (!ApplyPlayRound()) Finish();
}

void SeasonHRDerbySimulScene::Execute() {
  // The season may just have been given up.
  if (!seasonMgr().events.hrDerbyMgr || !playRound) return;
  const Match::HRDerbyInfo& info = seasonMgr().events.hrDerbyMgr->info;
  if (info.isEnding()) return Finish();
  // While playRound is of round 1 and the derby's info says 2, the new round is set up and no
  // result is sent in that pass.
  bool isNewRound = playRound->noRound != info.roundNumber, isDue = playRound->isPlaying && !playRound->isResult;
  if (isNewRound ? !ApplyPlayRound() : isDue && !ApplyPlayResult()) Finish();
}

bool SeasonHRDerbySimulScene::ApplyPlayRound() {
  const Season::HRDerbyManager& derby = *seasonMgr().events.hrDerbyMgr;
  playRound = derby.GetUserPlayRound();
  if (!playRound) return false;
  for (const auto& round : derby.GetPlayRounds(false)) {
    if (!round->isResult && !derby.Simulate(seasonMgr().seasonLevel(), *round)) return false;
  }
  // A match that is already playing is not started again; Execute goes on to its result.
  if (!playRound->isPlaying) SeasonScene::Insist(Net::GProtocol::OnSend_R_SEASON_HRDERBY_MATCHSTART());
  return true;
}

bool SeasonHRDerbySimulScene::ApplyPlayResult() {
  Season::HRDerbyManager& derby = *seasonMgr().events.hrDerbyMgr;
  if (!derby.ApplyRoundFinish() || !derby.isRoundEnd()) return false;
  // Both sides' scores are sent before the request that ends the match, the home side first.
  for (const auto& side : {playRound->homePlayer, playRound->awayPlayer})
    Net::GProtocol::OnSend_N_SEASON_HRDERBY_HITRESULT(side == playRound->homePlayer, 1, 1, side->maxDistance,
                                                      side->totalCount);
  SeasonScene::Insist(Net::GProtocol::OnSend_R_SEASON_HRDERBY_MATCHEND());
  return true;
}

void SeasonHRDerbySimulScene::Finish() {
  seasonMgr().OnStatus(SeasonStatus::HRDerbyFinish);
  scene.Go(Type::HRDerbyFinish);
}
