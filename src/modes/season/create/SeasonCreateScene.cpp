/*
 * Enter clears the choice, connects the screen's callbacks and lets the screen select a level,
 * which comes back through OnSelectSeasonLevel into setInfo. The start button then opens the
 * confirm box, and its OK sends the request to start the season.
 */
#include "modes/season/create/SeasonCreateScene.h"

#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/create/SeasonCreateConfirmBoxUI.h"
#include "modes/season/create/SeasonCreateSceneUI.h"
#include "modes/season/create/SeasonLevelSelectUI.h"
#include "modes/season/create/SeasonNewLevelOpenBoxUI.h"
#include "modes/season/messages/SeasonInfoMessages.h"
#include "modes/season/scene/SeasonScene.h"
#include "modes/season/scene/SeasonSceneUI.h"
#include "modes/season/tables/SeasonSpecTBL.h"

void SeasonCreateScene::Enter() {
  SeasonSubScene::Enter();
  ShowBars();
  setInfo = {};
  const Season::CreateInfo& levels = seasonMgr().createInfo;
  if (Ref<SeasonCreateSceneUI> screen = sceneUI().ActiveSeasonCreateUI()) {
    screen->onCreate = {&scene, [this] { OnCreateSeason(); }};
    screen->onSelectLevel = {&scene, [this](int level) { OnSelectSeasonLevel(level); }};
    // Both callbacks have to be set before this call, because it can already report a level while
    // it runs.
    screen->ApplyLevelSelectUI(levels);
  }
  if (levels.isNewSeasonOpen) SeasonNewLevelOpenBoxUI::Open(levels.btNewSeasonLevel);
}

void SeasonCreateScene::Exit() {
  // sceneUI() is used only while the scene still has its UI.
  if (scene.sceneUI) sceneUI().InactiveSeasonCreateUI();
}

void SeasonCreateScene::OnSelectSeasonLevel(int value) {
  setInfo.seasonLevel = value;
  if (auto* spec = Season::Utility::GetSeasonSpecData(value)) setInfo.seasonYear = spec->year;
}

void SeasonCreateScene::OnCreateSeason() {
  // Keeps a copy of the choice, because the list behind the box may still scroll on to another level.
  auto create = [confirmed = setInfo] {
    // The level is remembered on OK and not on selection, so scrolling through the cards doesn't
    // change it.
    SeasonLevelSelectUI::RememberLevel(confirmed.seasonLevel);
    Net::GProtocol::OnSend_R_SEASON_START(confirmed);
  };
  SeasonCreateConfirmBoxUI::Open(setInfo.seasonLevel, {&scene, create});
}
