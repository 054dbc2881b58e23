/*
 * Shows the all-star page with the main top and bottom bars hidden, and gives its two buttons
 * their actions. Going back returns to the season's main sub-scene. Starting takes three steps:
 * the select box for the way to play, the ticket, and the request to the server, which ends this
 * scene's part in the start.
 */
#include "modes/season/allstar/SeasonAllStarGameScene.h"

#include "app/frame/Assert.h"
#include "app/sound/AppSound.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/allstar/AllStarMessages.h"
#include "modes/season/allstar/SeasonAllStarGameSceneUI.h"
#include "modes/season/play/SeasonMatchPlaySelectBoxUI.h"
#include "modes/season/play/SeasonMatchStart.h"
#include "modes/season/scene/SeasonScene.h"
#include "modes/season/scene/SeasonSceneUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"

void SeasonAllStarGameScene::Enter() {
  SeasonSubScene::Enter();
  MainTopUI::Active(false);
  MainBottomUI::InActive();
  Ref<SeasonAllStarGameSceneUI> allStarUI = sceneUI().ActiveAllStarGameUI();
  if (!allStarUI) return;
  allStarUI->onStartGame = {&scene, [this] { OnStartAllStarGame(); }};
  allStarUI->onBack = {&scene, [this] { OnBack(); }};
  allStarUI->Apply(seasonMgr());
}

void SeasonAllStarGameScene::Exit() {
  // `sceneUI()` is used only while the scene still has a UI, so leaving without one does nothing.
  if (scene.sceneUI) sceneUI().InactiveAllStarGameUI();
}

bool SeasonAllStarGameScene::OnBack() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  scene.Go(Type::SeasonMain);
  return true;
}

void SeasonAllStarGameScene::OnStartAllStarGame() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  SeasonMatchPlaySelectBoxUI::Open({&scene, [this] { OnStartAllStarGameEx(); }});
}

void SeasonAllStarGameScene::OnStartAllStarGameEx() {
  std::optional<int> ticket = SeasonMatchStart::TicketOrTell();
  // Without a ticket the start ends here and no request is sent.
  if (!ticket) return;
  const SeasonManager& season = seasonMgr();
  if (!season.isPlayAllStar() || !season.isPennantRace()) LogMistake();
  // Teams and roster are left unset because the send function takes both sides from
  // `AllStarFactory`.
  Net::GProtocol::OnSend_R_SEASON_ALLSTAR_START({.playType = season.settings.playType(),
                                                 .playStyle = season.settings.playStyle(),
                                                 .passInning = season.settings.passInning(),
                                                 .uItemID = *ticket,
                                                 .isCommercial = season.settings.isPlayQuickAD()});
}
