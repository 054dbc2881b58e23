#include "modes/challenge/result/ChallengeMatchEndScene.h"

#include "app/sound/AppSound.h"
#include "modes/challenge/ChallengeTexts.h"
#include "modes/challenge/result/ChallengeMatchEndSceneUI.h"
#include "modes/challenge/scene/ChallengeScene.h"
#include "modes/results/ResultPagesUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"

constexpr StringId kGameModes{916000}, kGameIsOver{910978};

void ChallengeMatchEndScene::Enter() {
  AppSound::PlayRandomBGM();
  ChallengeSubScene::Enter();
  MainTopUI::Active(true, kGameModes, Challenge::kMatchTitle);
  MainBottomUI::Active();
  auto matchEndUI =
      scene.sceneUI->Active<ChallengeMatchEndSceneUI>(ToInt(sceneType), "Challenge/ChallengeMatchEndSceneUI");
  matchEndUI->onLeave = {this, [this] { scene.sceneMgr.Change(Type::Main); }};
  matchEndUI->ActiveResultView();
  ResultPagesUI::LockBars(true);
}

void ChallengeMatchEndScene::Exit() {
  ResultPagesUI::LockBars(false);
  ChallengeSubScene::Exit();
}

bool ChallengeMatchEndScene::OnBack() {
  MessageUI::Active(kGameIsOver, {.activeTime = 3});
  return true;
}
