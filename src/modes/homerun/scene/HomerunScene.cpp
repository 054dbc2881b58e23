#include "modes/homerun/scene/HomerunScene.h"

#include "app/frame/AppScene.h"
#include "engine/layout/Template.h"
#include "engine/scene/World.h"
#include "modes/homerun/HomerunManager.h"
#include "modes/homerun/lobby/HomerunMainScene.h"
#include "modes/homerun/result/HomerunResultScene.h"
#include "modes/homerun/start/HomerunStartScene.h"
#include "shell/bars/MainBottomUI.h"
#include "shell/bars/MainTopUI.h"
#include "ui/screens/MainUI.h"

SCENE("HomerunScene", HomerunScene)

using Homerun::HomerunState;

void HomerunScene::OnStart() {
  constexpr StringId kGameModes{916000}, kTitle{914000};
  AppScene::Push(this);
  sceneProtocol.Initialize(*this);
  sceneMgr.Add(HomerunState::Main, MakePtr<HomerunMainScene>(*this));
  sceneMgr.Add(HomerunState::Start, MakePtr<HomerunStartScene>(*this));
  sceneMgr.Add(HomerunState::Result, MakePtr<HomerunResultScene>(*this));
  sceneUI = MainUI::ActiveUI<HomerunSceneUI>(UI::HomerunScene, "Homerun/HomerunSceneUI");
  // A game that could not be loaded comes back as still being played.
  HomerunState state = HomerunManager::Inst().sceneState;
  Go(state == HomerunState::Playing ? HomerunState::Main : state);
  MainTopUI::Active(true, kGameModes, kTitle);
  MainBottomUI::Active();
}

void HomerunScene::OnDestroy() {
  MainTopUI::Active(false);
  sceneProtocol.Destroy();
  sceneMgr.Destroy();
  MainUI::CleanUIs();
}

void HomerunScene::Go(HomerunState state) {
  HomerunManager::Inst().sceneState = state;
  sceneMgr.ChangeState(state, true);
}
