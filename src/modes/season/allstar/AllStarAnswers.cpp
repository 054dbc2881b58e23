/*
 * Takes the server's answers to the start and the end of the all-star game and passes them to the
 * season scene.
 */
#include "modes/results/MatchResults.h"
#include "modes/season/allstar/AllStarMessages.h"
#include "modes/season/scene/SeasonScene.h"

using namespace Net;

SCENE_ANSWER(SeasonScene, A_SEASON_ALLSTAR_START) {
  Result result = GProtocol::OnRecv_A_SEASON_ALLSTAR_START(in);
  if (result.isServerOK()) return scene->OnStartAnswered(result);
  Log::Error("[Season] OnRecv_A_SEASON_ALLSTAR_START error({0})", result.ToString());
  scene->OnAllStarBreak();
}

SCENE_ANSWER(SeasonScene, A_SEASON_ALLSTAR_END) {
  SeasonMatchResult info;
  Result result = GProtocol::OnRecv_A_SEASON_ALLSTAR_END(in, info);
  // Errors are passed on too; info may then still hold its defaults.
  SeasonScene::OnMatchEnd(result, info);
}
