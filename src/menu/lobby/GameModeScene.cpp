#include "menu/lobby/GameModeScene.h"

#include "app/frame/AppScene.h"
#include "economy/shop/DirectChargeEventBoxUI.h"
#include "economy/shop/DirectlyChargeBuyEventBoxUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/World.h"
#include "menu/lobby/GameModeSceneUI.h"
#include "modes/season/SeasonManager.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/scene/VersusSubScene.h"
#include "shell/bars/MainBottomUI.h"
#include "shell/bars/MainTopUI.h"
#include "shell/global/DataGlobalProtocol.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"

SCENE("GameModeScene", GameModeScene)

namespace {

constexpr const char *kRemoveLimitKey = "Remove_Limit", *kClubWarKey = "ClubWar_Event";

void EnterVersus(VersusSubScene::Type subScene) {
  VersusManager::Inst().OnStatus(Versus::eStatus::None);
  AppScene::Load(SceneType::VersusScene, ToInt(subScene));
}

}  // namespace

void GameModeScene::OnStart() {
  AppScene::Push(this);
  Initialize();
}

void GameModeScene::OnDestroy() {
  RefreshUI::Remove(kRemoveLimitKey);
  RefreshUI::Remove(kClubWarKey);
  sceneProtocol.Destroy();
  MainUI::CleanUIs();
}

void GameModeScene::Initialize() {
  sceneProtocol.Initialize(*this);
  sceneUI = MainUI::ActiveUI<GameModeSceneUI>(UI::GameModeScene, "GameMode/GameModeSceneUI");
  sceneUI->onClickAction = {this, &GameModeScene::OnClickAction};
  MainTopUI::Active(true, {}, StringId{916000});
  MainBottomUI::Active();

  RefreshUI::Register(kRemoveLimitKey, RefreshType::Season_Remove_Limit, {this, &GameModeScene::Refresh_RemoveLimit});
  RefreshUI::Register(kClubWarKey, RefreshType::Club_WarEvent, {this, &GameModeScene::Refresh_ClubWarEvent});
  sceneProtocol.OnSend_R_GAMEMODE_LOBBY_INFO(SeasonManager::Inst().lobbyInfo.isInitialzed);
  DataGlobalProtocol::Inst().OnSend_R_SERVER_EVENT_INFO();
}

void GameModeScene::ApplyLobby(const Ptr<Net::GameModeLobbyInfo>& info) {
  DirectlyChargeBuyEventBoxUI::Open(SceneType::GameModeScene, 0);
  DirectChargeEventBoxUI::Open(SceneType::GameModeScene, 0);
  if (sceneUI) sceneUI->Apply(info);
}

void GameModeScene::OnClickAction(GameModeSelectUI::BTN btn) {
  using enum GameModeSelectUI::BTN;
  switch (btn) {
    case Season:
      if (SeasonManager::Inst().lobbyInfo.isWaitingForNewSeason()) return MessageUI::Active(StringId{911234});
      return EnterSeason();
    case TurnVersus:
      return AppScene::Load(SceneType::TurnVersusScene);
    case VersusSimul:
      return EnterVersus(VersusSubScene::Type::VersusSimul);
    case VersusAction:
      return EnterVersus(VersusSubScene::Type::VersusAction);
    case Challenge:
      return AppScene::Load(SceneType::ChallengeScene);
    case Homerun:
      return AppScene::Load(SceneType::HomerunScene);
    case MAX:
      return;
  }
}

void GameModeScene::EnterSeason() {
  SeasonManager::Inst().status = SeasonStatus::None;
  AppScene::Load(SceneType::SeasonScene);
}

void GameModeScene::Refresh_RemoveLimit() { sceneProtocol.OnSend_R_SEASON_REMOVE_LIMIT(); }

void GameModeScene::Refresh_ClubWarEvent() {
  if (sceneUI) sceneUI->RefreshClubWarInfo();
}
