#include "modes/homerun/lobby/HomerunMainScene.h"

#include "app/sound/AppSound.h"
#include "modes/homerun/HomerunManager.h"
#include "modes/homerun/HomerunMessages.h"
#include "modes/homerun/lobby/HomerunMainSceneUI.h"
#include "modes/homerun/lobby/HomerunRankRewardBoxUI.h"
#include "modes/homerun/scene/HomerunScene.h"

void HomerunMainScene::Enter() {
  HomerunSubScene::Enter();
  homerunMainUI = scene.sceneUI->Open<HomerunMainSceneUI>(sceneType);
  homerunMainUI->onClickRankRewardInfo = {this, &HomerunMainScene::OnClickRankRewardInfo};
  homerunMainUI->onClickSelectPlayer = {this, &HomerunMainScene::OnClickSelectPlayer};
  Net::GProtocol::OnSend_R_HOMERUNMODE_INFO();
  AskForTickets();
  AppSound::PlayRandomBGM();
}

bool HomerunMainScene::OnBack() {
  homerunMgr.Cleanup();
  return false;
}

void HomerunMainScene::ApplyMainUI() { homerunMainUI->RefreshMainPage(homerunMgr.rankInfo); }

void HomerunMainScene::OnClickRankRewardInfo() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  HomerunRankRewardBoxUI::OpenDialog(homerunMgr.rankInfo.myRankInfo);
}

void HomerunMainScene::OnClickSelectPlayer() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  scene.Go(Homerun::HomerunState::Start);
}
