/*
 * Holds what the homerun sub-scenes share: entering points the guide button at the current
 * sub-scene, and leaving takes down its screen and its refresh requests.
 */
#include "modes/homerun/scene/HomerunSubScene.h"

#include "modes/homerun/HomerunManager.h"
#include "modes/homerun/HomerunMessages.h"
#include "modes/homerun/scene/HomerunScene.h"
#include "ui/bars/MainTopUI.h"
#include "ui/screens/RefreshUI.h"

static constexpr std::string_view kRaceKey = "HomerunRace";

HomerunSubScene::HomerunSubScene(HomerunScene& scene, Type type)
    : SubScene(scene, type), homerunMgr(HomerunManager::Inst()) {}

void HomerunSubScene::Enter() {
  Log::Info("[HOMERUN] sub.scene.{0} enter!", sceneType);
  SubScene::Enter();
  MainTopUI::SetGuideButton(ToInt(SceneType::HomerunScene), ToInt(sceneType));
}

void HomerunSubScene::Exit() {
  // A scene without a UI has no screen to remove, but the requests below still have to go.
  if (scene.sceneUI) scene.sceneUI->Remove(ToInt(sceneType));
  RefreshUI::Remove(kRaceKey);
  Log::Info("[HOMERUN] sub.scene.{0} exit!", sceneType);
}

void HomerunSubScene::AskForTickets() {
  auto ask = [] { Net::GProtocol::OnSend_R_HOMERUNMODE_TICKET(); };
  RefreshUI::Register(kRaceKey, RefreshType::Shop_Close, ask);
  // Shares its key with the shop request, so the one removal in Exit covers both.
  RefreshUI::Register(kRaceKey, RefreshType::Attendance, [=] {
    Net::GProtocol::OnSend_R_HOMERUNMODE_INFO();
    ask();
  });
  ask();
}
