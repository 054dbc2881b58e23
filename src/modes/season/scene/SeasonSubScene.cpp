#include "modes/season/scene/SeasonSubScene.h"

#include "modes/season/SeasonManager.h"
#include "modes/season/scene/SeasonScene.h"
#include "modes/season/scene/SeasonSceneUI.h"
#include "shell/bars/MainBottomUI.h"
#include "shell/bars/MainTopUI.h"

void SeasonSubScene::ShowBars() {
  MainTopUI::Active(true, StringId{916000}, StringId{915054});
  MainBottomUI::Active();
}

SeasonManager& SeasonSubScene::seasonMgr() { return SeasonManager::Inst(); }

SeasonSceneUI& SeasonSubScene::sceneUI() const { return *scene.sceneUI; }
