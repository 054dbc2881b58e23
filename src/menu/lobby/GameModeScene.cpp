#include "menu/lobby/GameModeScene.h"

#include "app/frame/AppScene.h"
#include "economy/events/EventMessages.h"
#include "economy/shop/ShopPopUp.h"
#include "economy/shop/offers/PresentOffers.h"
#include "engine/layout/Template.h"
#include "engine/scene/World.h"
#include "menu/lobby/GameModeLobbyInfo.h"
#include "menu/lobby/GameModeSceneUI.h"
#include "menu/lobby/LobbyMessages.h"
#include "modes/season/SeasonManager.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/scene/VersusSubScene.h"
#include "net/Refuse.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"

SCENE("GameModeScene", GameModeScene)

namespace {

constexpr const char *kRemoveLimitKey = "Remove_Limit", *kClubWarKey = "ClubWar_Event", *kNewDayKey = "GameModes";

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
  RefreshUI::Remove(kNewDayKey);
  sceneProtocol.Destroy();
  MainUI::CleanUIs();
}

void GameModeScene::Initialize() {
  constexpr StringId kGameModes{916000};
  sceneProtocol.Initialize(*this);
  sceneUI = MainUI::ActiveUI<GameModeSceneUI>(UI::GameModeScene, "GameMode/GameModeSceneUI");
  sceneUI->onClickAction = {this, &GameModeScene::OnClickAction};
  MainTopUI::Active(true, {}, kGameModes);
  MainBottomUI::Active();

  RefreshUI::Register(kRemoveLimitKey, RefreshType::Season_Remove_Limit, {this, &GameModeScene::Refresh_RemoveLimit});
  RefreshUI::Register(kClubWarKey, RefreshType::Club_WarEvent, {this, &GameModeScene::Refresh_ClubWarEvent});
  auto ask = [] { Net::GProtocol::OnSend_R_GAMEMODE_LOBBY_INFO(SeasonManager::Inst().lobbyInfo.isInitialzed); };
  RefreshUI::Register(kNewDayKey, RefreshType::Attendance, ask);
  ask();
  Net::GProtocol::OnSend_R_SERVER_EVENT_INFO();
}

void GameModeScene::ApplyLobby(const Ptr<Net::GameModeLobbyInfo>& info) {
  PresentOffers(SceneType::GameModeScene);
  if (sceneUI) sceneUI->Apply(info);
}

void GameModeScene::OnClickAction(GameModeSelectUI::BTN btn) {
  constexpr StringId kNotYet{911234};
  using enum GameModeSelectUI::BTN;
  switch (btn) {
    case Season:
      if (SeasonManager::Inst().lobbyInfo.isWaitingForNewSeason()) return MessageUI::Active(kNotYet);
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
  SeasonManager::Inst().OnStatus(SeasonStatus::None);
  AppScene::Load(SceneType::SeasonScene);
}

void GameModeScene::Refresh_RemoveLimit() { Net::GProtocol::OnSend_R_SEASON_REMOVE_LIMIT(); }

void GameModeScene::Refresh_ClubWarEvent() {
  if (sceneUI) sceneUI->RefreshClubWarInfo();
}

SCENE_ANSWER(GameModeScene, A_GAMEMODE_LOBBY_INFO) {
  auto info = MakePtr<Net::GameModeLobbyInfo>();
  if (Net::GProtocol::OnRecv_A_GAMEMODE_LOBBY_INFO(in, *info).isOK()) scene->ApplyLobby(info);
}

SCENE_ANSWER(GameModeScene, A_SEASON_REMOVE_LIMIT) {
  using enum Net::GProtocol::RemoveLimitRefusal;
  constexpr StringId kNoWaitLeft{911251}, kOfferItems{911253}, kStillWaiting{970093};
  Net::Result result = Net::GProtocol::OnRecv_A_SEASON_REMOVE_LIMIT(in);
  if (!scene) return;
  if (result.isOK()) {
    GameModeScene::EnterSeason();
  } else if (result == TooFewItems) {
    ShopPopUp::Offer(kOfferItems, GoodsCategory::Item);
  } else {
    Refuse(result, {{NothingToLift, kNoWaitLeft}, {Net::kAnyOther, kStillWaiting}});
    if (result == NothingToLift) AppScene::ForceLoad(SceneType::MainMenuScene);
  }
}
