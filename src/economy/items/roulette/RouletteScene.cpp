#include "economy/items/roulette/RouletteScene.h"

#include "app/frame/AppScene.h"
#include "economy/events/dynamic/DynamicEventManager.h"
#include "economy/items/ItemResults.h"
#include "economy/items/roulette/RouletteManager.h"
#include "economy/items/roulette/RouletteMessages.h"
#include "economy/items/roulette/RouletteSceneUI.h"
#include "gamelog/LogSystem.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"

SCENE("RouletteScene", RouletteScene)

using Roulette::eType;
namespace GProtocol = Net::GProtocol;

static constexpr StringId kRoulette{936128};
static constexpr std::string_view kNewDay = "Roulette";

void RouletteScene::OnStart() {
  AppScene::Push(this);
  sceneUI = MainUI::ActiveUI<RouletteSceneUI>(UI::RouletteScene, "Roulette/RouletteSceneUI");
  sceneUI->openWheel = eType(AppScene::Inst().subSceneType);
  MainBottomUI::Active();
  MainTopUI::Active(true, {}, kRoulette);
  sceneProtocol.Initialize(*this);
  RefreshUI::Register(kNewDay, RefreshType::Attendance, {this, [this] { Start(AskAgain(), kNewDay); }});
  GProtocol::OnSend_R_ROULETTE_INFO();
}

void RouletteScene::OnDestroy() {
  RefreshUI::Remove(kNewDay);
  sceneProtocol.Destroy();
  if (std::exchange(sceneUI, nullptr)) MainUI::CleanUIs();
}

bool RouletteScene::OnBack() { return sceneUI && sceneUI->Shuts(); }

Routine RouletteScene::AskAgain() {
  while (sceneUI->isPlaying()) co_await NextFrame{};
  GProtocol::OnSend_R_ROULETTE_INFO();
}

SCENE_ANSWER(RouletteScene, A_ROULETTE_INFO) {
  constexpr int kClosed = 100;
  constexpr StringId kClosedNow{936131}, kFailed{936132};
  Net::Result result = GProtocol::OnRecv_A_ROULETTE_INFO(in);
  if (result.isOK()) return scene->sceneUI->Apply();
  Net::RefuseInBox(result, {{kClosed, kClosedNow}, {Net::kAnyOther, kFailed}}, kRoulette);
  if (scene) AppScene::Back(true);
}

SCENE_ANSWER(RouletteScene, A_ROULETTE_RECV) {
  using enum GProtocol::RouletteRefusal;
  constexpr StringId kNoTicket{936133}, kOtherPrizes{936134}, kNoFreeSpin{936135}, kFailed{936132};
  Net::RouletteResultInfo info;
  Net::Result result = GProtocol::OnRecv_A_ROULETTE_RECV(in, info);
  if (!result.isOK()) {
    Net::RefuseInBox(
        result,
        {{NoTicket, kNoTicket}, {OtherPrizes, kOtherPrizes}, {NoFreeSpin, kNoFreeSpin}, {Net::kAnyOther, kFailed}},
        kRoulette);
    if (!scene) return;
    scene->sceneUI->OnRecvRouletteBreak();
    if (result != NoTicket) AppScene::Back(true);
    return;
  }
  if (info.usedItemID == 0) {
    bool isFree = info.freeRouletteCount > 0;
    DynamicEventManager::Inst().SetEvent(MakePtr<RouletteEvent>(/*event*/ false, isFree));
  }
  Manage::Utility::CheckNoticeMark_Roulette();
  Log::LogSystem::OnSend_Roulette_Log(info.rouletteIndex, info.usedItemID);
  scene->sceneUI->OnRecvRoulettePlay(info.rouletteSlotIndex);
}
