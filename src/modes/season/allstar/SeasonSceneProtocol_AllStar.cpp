/*
 * Connects the season scene with the all-star messages: requests are passed on, and answers move
 * the scene. A successful start continues in `OnStartAnswered`, and a successful end opens the
 * match result.
 */
#include "modes/season/allstar/AllStarMessages.h"
#include "modes/season/scene/SeasonScene.h"
#include "user/results/MatchResults.h"

using namespace Net;

void SeasonSceneProtocol::OnSend_R_SEASON_ALLSTAR_START(const Season::MatchStartRequest& request) {
  GProtocol::OnSend_R_SEASON_ALLSTAR_START(request);
}

void SeasonSceneProtocol::OnRecv_A_SEASON_ALLSTAR_START(PacketRead& in) {
  Result result = GProtocol::OnRecv_A_SEASON_ALLSTAR_START(in);
  if (result.isServerOK()) return OnStartAnswered(result);
  Log::Error("[Season] OnRecv_A_SEASON_ALLSTAR_START error({0})", result.ToString());
  // A refused start is logged, and the scene is then sent to its all-star break instead of into a
  // match.
  scene->OnAllStarBreak();
}

void SeasonSceneProtocol::OnSend_R_SEASON_ALLSTAR_END() { Insist(GProtocol::OnSend_R_SEASON_ALLSTAR_END()); }

void SeasonSceneProtocol::OnRecv_A_SEASON_ALLSTAR_END(PacketRead& in) {
  SeasonMatchResult info;
  if (Succeeded(GProtocol::OnRecv_A_SEASON_ALLSTAR_END(in, info))) scene->Go(SeasonSubScene::Type::MatchResult);
}

void SeasonSceneProtocol::OnSend_N_SEASON_ALLSTAR_SKIP() { GProtocol::OnSend_N_SEASON_ALLSTAR_SKIP(); }
