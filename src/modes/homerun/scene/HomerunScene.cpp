#include "modes/homerun/scene/HomerunScene.h"

#include "engine/layout/Template.h"
#include "engine/scene/World.h"
#include "modes/homerun/HomerunManager.h"
#include "modes/homerun/lobby/HomerunMainScene.h"
#include "modes/homerun/result/HomerunResultScene.h"
#include "modes/homerun/start/HomerunStartScene.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"

SCENE("HomerunScene", HomerunScene)

using Homerun::HomerunState;

void HomerunScene::OnStart() {
  constexpr StringId kGameModes{916000}, kTitle{914000};
  Open(UI::HomerunScene, "Homerun/HomerunSceneUI");
  sceneMgr.Add(HomerunState::Main, MakePtr<HomerunMainScene>(*this));
  sceneMgr.Add(HomerunState::Start, MakePtr<HomerunStartScene>(*this));
  sceneMgr.Add(HomerunState::Result, MakePtr<HomerunResultScene>(*this));
  // After a game that could not be loaded, the state is still `Playing`.
  HomerunState state = HomerunManager::Inst().sceneState;
  Go(state == HomerunState::Playing ? HomerunState::Main : state);
  MainTopUI::Active(true, kGameModes, kTitle);
  MainBottomUI::Active();
}

void HomerunScene::OnDestroy() {
  MainTopUI::Active(false);
  HostScene::OnDestroy();
}

void HomerunScene::Go(HomerunState state) {
  HomerunManager::Inst().sceneState = state;
  sceneMgr.ChangeState(state, true);
}
