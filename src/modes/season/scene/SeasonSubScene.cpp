/*
 * Gives the sub-scenes their shared access to the bars, the season manager and the scene's UI,
 * which is looked up through the scene at each call.
 */
#include "modes/season/scene/SeasonSubScene.h"

#include "modes/season/SeasonManager.h"
#include "modes/season/scene/SeasonScene.h"
#include "modes/season/scene/SeasonSceneUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"

void SeasonSubScene::ShowBars() {
  constexpr StringId kGameModes{916000}, kSeason{915054};
  MainTopUI::Active(true, kGameModes, kSeason);
  MainBottomUI::Active();
}

SeasonManager& SeasonSubScene::seasonMgr() { return SeasonManager::Inst(); }

SeasonSceneUI& SeasonSubScene::sceneUI() const { return *scene.sceneUI; }
