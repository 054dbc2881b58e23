/*
 * Turns the server's answers about the derby into moves of the season scene. The INFO answer
 * chooses the path: to the open derby, to its finish, on to a START request, or back to the main
 * screen. START and LOAD then open or start the derby, MATCHSTART and MATCHEND frame the user's
 * match, and END leads to the result scene. A refused INFO, START or LOAD clears the derby through
 * Forget.
 */
#include "modes/season/SeasonManager.h"
#include "modes/season/derby/HRDerbyManager.h"
#include "modes/season/derby/HRDerbyMessages.h"
#include "modes/season/scene/SeasonScene.h"
#include "ui/boxes/MessageUI.h"
#include "user/UserBase.h"

using namespace Net;
using SubScene = SeasonSubScene::Type;

/// The home stays; the next try asks the server how the derby stands.
static void Forget(PROTOCOL_TYPE answer, Result result) {
  Log::Error("[Season] OnRecv_{0} error({1})", answer, result.ToString());
  SeasonManager::Inst().ClearHomerunDerby();
}

void SeasonSceneProtocol::OnSend_R_SEASON_HRDERBY_INFO() { GProtocol::OnSend_R_SEASON_HRDERBY_INFO(); }

void SeasonSceneProtocol::OnRecv_A_SEASON_HRDERBY_INFO(PacketRead& in) {
  Result result = GProtocol::OnRecv_A_SEASON_HRDERBY_INFO(in);
  if (result == GProtocol::kDerbyIsOpen) return scene->OnHRDerbyOpen();
  if (result == GProtocol::kDerbyIsOver) return scene->Go(SubScene::HRDerbyFinish);
  // This state takes one more exchange with the server: the derby opens when START is answered.
  if (result == GProtocol::kDerbyIsPicked) return Insist(GProtocol::OnSend_R_SEASON_HRDERBY_START());
  // What is left is either a skipped derby, which is told to the user before the main screen
  // opens, or an error.
  if (result != GProtocol::kDerbyIsSkipped) return Forget(PROTOCOL_TYPE::A_SEASON_HRDERBY_INFO, result);
  MessageUI::Active(StringId{911702}, {.activeTime = 3, .isAlert = true});
  scene->Go(SubScene::SeasonMain);
}

void SeasonSceneProtocol::OnRecv_A_SEASON_HRDERBY_START(PacketRead& in) {
  Result result = GProtocol::OnRecv_A_SEASON_HRDERBY_START(in);
  if (!result.isOK()) return Forget(PROTOCOL_TYPE::A_SEASON_HRDERBY_START, result);
  scene->OnHRDerbyOpen();
  UserBase::Inst().InitPrevExchange();
}

void SeasonSceneProtocol::OnSend_R_SEASON_HRDERBY_LOAD() { GProtocol::OnSend_R_SEASON_HRDERBY_LOAD(); }

void SeasonSceneProtocol::OnRecv_A_SEASON_HRDERBY_LOAD(PacketRead& in) {
  Result result = GProtocol::OnRecv_A_SEASON_HRDERBY_LOAD(in);
  result.isOK() ? scene->OnHRDerbyStart() : Forget(PROTOCOL_TYPE::A_SEASON_HRDERBY_LOAD, result);
}

void SeasonSceneProtocol::OnSend_R_SEASON_HRDERBY_MATCHSTART() {
  Insist(GProtocol::OnSend_R_SEASON_HRDERBY_MATCHSTART());
}

void SeasonSceneProtocol::OnRecv_A_SEASON_HRDERBY_MATCHSTART(PacketRead& in) {
  if (!Succeeded(GProtocol::OnRecv_A_SEASON_HRDERBY_MATCHSTART(in))) return;
  Ptr<Match::HRDerbyRound> round = SeasonManager::Inst().hrDerbyMgr->GetUserPlayRound();
  // The simulated count and distance are handed to each side only once the server has accepted the
  // start of the match.
  for (const auto& side : {round->awayPlayer, round->homePlayer}) side->SetHomerun(side->simulCount, side->maxDistance);
}

void SeasonSceneProtocol::OnSend_R_SEASON_HRDERBY_MATCHEND() { Insist(GProtocol::OnSend_R_SEASON_HRDERBY_MATCHEND()); }

void SeasonSceneProtocol::OnRecv_A_SEASON_HRDERBY_MATCHEND(PacketRead& in) {
  // The scene is not moved from here on success: SeasonHRDerbySimulScene::Execute watches the
  // derby and notices a new round or the ending by itself.
  Succeeded(GProtocol::OnRecv_A_SEASON_HRDERBY_MATCHEND(in));
}

void SeasonSceneProtocol::OnSend_R_SEASON_HRDERBY_END() { Insist(GProtocol::OnSend_R_SEASON_HRDERBY_END()); }

void SeasonSceneProtocol::OnRecv_A_SEASON_HRDERBY_END(PacketRead& in) {
  std::vector<ItemUnit> items;
  if (Succeeded(GProtocol::OnRecv_A_SEASON_HRDERBY_END(in, items))) scene->Go(SubScene::HRDerbyResult);
}
