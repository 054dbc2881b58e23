/*
 * Opens the derby's result page with a result box over it, and on leaving closes the page and
 * clears the derby. Both the page's action and a missing derby manager lead to OnNextPage, which
 * sets the season back to Playing before it goes to the main screen.
 */
#include "modes/season/derby/SeasonHRDerbyResultScene.h"

#include "app/sound/AppSound.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/derby/screens/SeasonHRDerbyBoxes.h"
#include "modes/season/derby/screens/SeasonHRDerbyResultSceneUI.h"
#include "modes/season/scene/SeasonScene.h"
#include "modes/season/scene/SeasonSceneUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"

void SeasonHRDerbyResultScene::Enter() {
  SeasonSubScene::Enter();
  if (!seasonMgr().events.hrDerbyMgr) return OnNextPage();
  MainTopUI::Active(false);
  MainBottomUI::InActive();
  if (auto hrDerbyResultUI = sceneUI().ActiveHRDerbyResultUI()) {
    hrDerbyResultUI->onAction = {&scene, [this] { OnNextPage(); }};
    hrDerbyResultUI->Apply(seasonMgr());
  }
  SeasonHRDerbyResultBoxUI::Open({}, true);
}

void SeasonHRDerbyResultScene::OnNextPage() {
  seasonMgr().OnStatus(SeasonStatus::Playing);
  scene.Go(Type::SeasonMain);
}

void SeasonHRDerbyResultScene::Exit() {
  // The scene's UI may already be gone when the scene is left, so it is tested first. The derby is
  // cleared in either case.
  if (scene.sceneUI) sceneUI().InactiveHRDerbyResultUI();
  seasonMgr().ClearHomerunDerby();
}

bool SeasonHRDerbyResultScene::OnBack() {
  constexpr StringId kGameIsOver{910978};
  AppSound::PlayUISound(UIEffectSound::Cancel);
  MessageUI::Active(kGameIsOver);
  return true;
}
