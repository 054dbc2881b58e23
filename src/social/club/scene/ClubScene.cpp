#include "social/club/scene/ClubScene.h"

#include "net/NetworkManager.h"
#include "net/Packet.h"
#include "social/club/ClubManager.h"
#include "social/club/house/ClubMainScene.h"
#include "social/club/join/ClubSearchScene.h"
#include "social/club/scene/ClubSceneUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"

SCENE("ClubScene", ClubScene)

Ref<ClubScene> ClubScene::Active() { return dynamic_cast<ClubScene*>(AppScene::scene()); }

void ClubScene::OnStart() {
  constexpr StringId kClub{900940};
  Open(UI::ClubScene, "Club/ClubSceneUI");
  MainTopUI::Active(true, {}, kClub);
  MainBottomUI::Active();
  sceneMgr.Add(ClubSubScene::Type::Main, MakePtr<ClubMainScene>(*this));
  sceneMgr.Add(ClubSubScene::Type::Search, MakePtr<ClubSearchScene>(*this));
  GoTo(ClubManager::Inst().isJoin() ? ClubSceneState::Main : ClubSceneState::Search);
}

void ClubScene::OnClubServerLost() {
  constexpr StringId kCouldNotConnect{912104};
  MessageUI::Active(kCouldNotConnect);
  AppScene::ForceLoad(SceneType::MainMenuScene);
}

void ClubScene::OnDestroy() {
  MainTopUI::Active(false);
  HostScene::OnDestroy();
}

void ClubScene::AdjustScene() {
  ClubSceneState state = ClubManager::Inst().sceneState;
  if (state == ClubSceneState::Main) sceneMgr.Change(ClubSubScene::Type::Main, true);
  if (state == ClubSceneState::Search) sceneMgr.Change(ClubSubScene::Type::Search, true);
}

void ClubScene::GoTo(ClubSceneState state) {
  ClubManager::Inst().OnStatus(state);
  AdjustScene();
}

void ClubScene::RefreshUI() {
  if (auto place = Shown<ClubSubScene>()) place->Refresh();
}
