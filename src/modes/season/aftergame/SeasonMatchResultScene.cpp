/*
 * Runs the result pages as one step of the season: Enter locks the bars and starts the pages, and
 * Exit unlocks the bars again.
 */
#include "modes/season/aftergame/SeasonMatchResultScene.h"

#include "app/sound/AppSound.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/aftergame/SeasonMatchResultSceneUI.h"
#include "modes/season/scene/SeasonScene.h"
#include "modes/season/scene/SeasonSceneUI.h"

void SeasonMatchResultScene::Enter() {
  AppSound::PlayRandomBGM();
  SeasonSubScene::Enter();
  ShowBars();
  ResultPagesUI::LockBars(true);
  seasonMgr().RefreshAwardPlayers(false);

  matchResultUI = sceneUI().ActiveMatchResultUI();
  // Without the pages nothing could call onLeave, so the season moves on at once.
  if (!matchResultUI) return scene.OnNextRound(true);
  matchResultUI->onPickItem = [] { seasonMgr().OnStatus(SeasonStatus::MatchResultEx); };
  matchResultUI->onLeave = {&scene, [this] { scene.OnNextRound(true); }};
  // onPickItem reports this same status, so Begin learns whether the item pick had been reached
  // before this entry.
  matchResultUI->Begin(seasonMgr().status == SeasonStatus::MatchResultEx);
}

void SeasonMatchResultScene::Exit() {
  if (scene.sceneUI) sceneUI().InactiveMatchResultUI();
  ResultPagesUI::LockBars(false);
}

bool SeasonMatchResultScene::OnBack() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  if (matchResultUI) matchResultUI->OnPrevPage();
  return true;
}
