#include "modes/homerun/result/HomerunResultScene.h"

#include "app/sound/AppSound.h"
#include "modes/homerun/HomerunManager.h"
#include "modes/homerun/HomerunMessages.h"
#include "modes/homerun/result/HomerunResultSceneUI.h"
#include "modes/homerun/scene/HomerunScene.h"
#include "ui/bars/MainTopUI.h"

void HomerunResultScene::Enter() {
  HomerunSubScene::Enter();
  homerunResultUI = scene.sceneUI->Open<HomerunResultSceneUI>(sceneType);
  homerunResultUI->onClickResultOK = {this, &HomerunResultScene::OnClickResultOK};
  if (auto game = homerunMgr.GetResult())
    Net::GProtocol::OnSend_R_HOMERUNMODE_END(*game, homerunMgr.gameSetInfo.selectBatterUniqueID);
  AppSound::StopBGMSound();
  AppSound::PlayRandomBGM();
}

void HomerunResultScene::Exit() {
  // The user may leave through the top or the bottom bar. When they come back, the game must not be reported again.
  homerunMgr.sceneState = Homerun::HomerunState::Main;
  MainTopUI::RefreshMyMoney();
  HomerunSubScene::Exit();
}

bool HomerunResultScene::OnBack() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  homerunMgr.rankInfo = {};
  scene.Go(Homerun::HomerunState::Main);
  return true;
}

void HomerunResultScene::Refresh() {
  homerunResultUI->Refresh(homerunMgr.resultInfo, homerunMgr.rankInfo.myRankInfo.value, homerunMgr.rewardInfo);
}

void HomerunResultScene::OnClickResultOK() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  OnBack();
}
