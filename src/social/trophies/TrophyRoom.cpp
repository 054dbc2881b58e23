#include "social/trophies/TrophyRoom.h"

#include "economy/items/NoticeUtility.h"
#include "shell/bars/MainBottomUI.h"
#include "shell/bars/MainTopUI.h"
#include "social/missions/scene/MissionScene.h"
#include "social/missions/scene/MissionSceneUI.h"
#include "social/trophies/TrophyRoomUI.h"
#include "ui/screens/UIUtil.h"

void TrophyRoom::Enter() {
  MissionSubScene::Enter();
  MainBottomUI::Active();
  MainTopUI::Active(true, StringId{951000}, StringId{961046});
  ui = scene.sceneUI->ActiveUI(sceneType).As<TrophyRoomUI>();
  ui->onClickTrophyItem = {this, &TrophyRoom::OnClickTrophyItem};
  Apply();
  Manage::Utility::CheckNoticeMark_Trophy(false);
  scene.sceneProtocol.OnSend_R_TROPHY_INFO();
}

void TrophyRoom::Exit() { UIUtil::SetActive(std::exchange(ui, nullptr), false); }

void TrophyRoom::Apply() {
  if (ui) ui->Apply();
}

void TrophyRoom::OnClickTrophyItem(int uid) { scene.sceneProtocol.OnSend_R_TROPHY_RANKING_LIST(uid); }
