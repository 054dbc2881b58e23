/*
 * Plays the user's quick game from start to end inside `Enter`, then hands over to the scene that
 * finishes the round. The match is set up, loaded, simulated and reported in that order, and a
 * failure at any step gives the season up.
 */
#include "modes/season/scene/SeasonMatchSimulScene.h"

#include "match/core/DataManager.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/loading/GameLoader.h"
#include "match/simulation/AISimulationDataTBL.h"
#include "match/simulation/MatchSimulator.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/messages/SeasonMatchProtocol.h"
#include "modes/season/scene/SeasonScene.h"
#include "ui/screens/WaitingUI.h"

using namespace Match;

static bool PlayAndReport(const Ptr<DataManager>& setUp) {
  if (!Instance::Initialize(setUp, nullptr, true) || !Instance::Loading()) return false;
  if (setUp->gameLoader) setUp->gameLoader->ApplyMatchGame(*Instance::gameMgr, true);
  // A match of another mode may have left its own settings.
  AISimulationDataTBL::SetSimulType(AISimulationType::Season);
  // Set before the simulator starts, so that what is sent during the game already goes out as the
  // season's message.
  GameKeeper::hooks().onSendGameEnd.send = SeasonMatchProtocol::OnSend_N_SEASON_INGAME_TURNEND;
  if (!Instance::matchSimulator->Start()) return false;
  Instance::gameMgr->gameKeeper->ResetSimul();
  return GameKeeper::OnSend_INGAME_GAMEEND();
}

void SeasonMatchSimulScene::Enter() {
  SeasonSubScene::Enter();
  WaitingUI::Active(true);
  bool isOver = false;
  // `isOver` starts as false, so a game that breaks off before `PlayAndReport` returns counts as
  // failed.
  Guarded("quick game", [&] { isOver = PlayAndReport(seasonMgr().matchDataMgr); });
  if (!isOver) return SeasonScene::GiveUp();
  seasonMgr().OnStatus(SeasonStatus::MatchFinish);
  scene.Go(Type::MatchFinish);
}

void SeasonMatchSimulScene::Exit() {
  WaitingUI::Active(false);
  Instance::Destroy();
}
