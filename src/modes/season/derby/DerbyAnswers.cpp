/*
 * Handles the server's answers about the derby for the season scene. In each handler the matching
 * `OnRecv` function reads the packet and updates the derby first, and its result then decides
 * where the scene goes. Failed info, start and load answers drop the local derby through
 * `RefuseDerby`.
 */
#include "cards/PlayerBase.h"
#include "gamelog/LogSystem.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/derby/HRDerbyManager.h"
#include "modes/season/derby/HRDerbyMessages.h"
#include "modes/season/scene/SeasonScene.h"
#include "net/Refuse.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"
#include "user/UserBase.h"

using namespace Net;
using Stage = SeasonSubScene::Type;

/// Tells the user why the derby can't go on. The next try asks the server again how the derby stands.
static void RefuseDerby(Result result) {
  Refuse(result);
  SeasonManager::Inst().ClearHomerunDerby();
}

SCENE_ANSWER(SeasonScene, A_SEASON_HRDERBY_INFO) {
  constexpr StringId kCalledOff{911702};
  Result result = GProtocol::OnRecv_A_SEASON_HRDERBY_INFO(in);
  if (result == GProtocol::kDerbyIsOpen) return scene->OnHRDerbyOpen();
  if (result == GProtocol::kDerbyIsOver) return scene->Go(Stage::HRDerbyFinish);
  // The batters exist only on the client so far. The derby opens once the start request sent here
  // has been answered.
  if (result == GProtocol::kDerbyIsPicked) return SeasonScene::Insist(GProtocol::OnSend_R_SEASON_HRDERBY_START());
  if (result != GProtocol::kDerbyIsSkipped) return RefuseDerby(result);
  MessageUI::Active(kCalledOff, {.activeTime = 3, .isAlert = true});
  scene->Go(Stage::SeasonMain);
}

SCENE_ANSWER(SeasonScene, A_SEASON_HRDERBY_START) {
  Result result = GProtocol::OnRecv_A_SEASON_HRDERBY_START(in);
  if (!result.isOK()) return RefuseDerby(result);
  scene->OnHRDerbyOpen();
  UserBase::Inst().InitPrevExchange();
  if (auto entrant = SeasonManager::Inst().events.hrDerbyMgr->players.FindUserControlPlayer()) {
    Log::LogSystem::OnSend_SeasonHRDerbyStart_Log(entrant->matchId().id, entrant->player->overall(),
                                                  entrant->player->playerEnchant);
  }
}

SCENE_ANSWER(SeasonScene, A_SEASON_HRDERBY_LOAD) {
  Result result = GProtocol::OnRecv_A_SEASON_HRDERBY_LOAD(in);
  result.isOK() ? scene->OnHRDerbyStart() : RefuseDerby(result);
}

SCENE_ANSWER(SeasonScene, A_SEASON_HRDERBY_MATCHSTART) {
  if (!SeasonScene::Succeeded(GProtocol::OnRecv_A_SEASON_HRDERBY_MATCHSTART(in))) return;
  Ptr<Match::HRDerbyRound> round = SeasonManager::Inst().events.hrDerbyMgr->GetUserPlayRound();
  // Each side's simulated count becomes its home run count. `round` can't be null here, because
  // the call above fails without the user's pairing.
  for (const auto& side : {round->awayPlayer, round->homePlayer}) side->SetHomerun(side->simulCount, side->maxDistance);
}

SCENE_ANSWER(SeasonScene, A_SEASON_HRDERBY_MATCHEND) {
  SeasonScene::Succeeded(GProtocol::OnRecv_A_SEASON_HRDERBY_MATCHEND(in));
}

SCENE_ANSWER(SeasonScene, A_SEASON_HRDERBY_END) {
  std::vector<ItemUnit> items;
  Result result = GProtocol::OnRecv_A_SEASON_HRDERBY_END(in, items);
  // The answer may come after the user has left the scene or the season. A successful one has
  // already changed the balance, so the money display is still refreshed.
  if (!scene || !SeasonManager::Inst().isValid()) return MainTopUI::RefreshMyMoney();
  if (SeasonScene::Succeeded(result)) scene->Go(Stage::HRDerbyResult);
}
