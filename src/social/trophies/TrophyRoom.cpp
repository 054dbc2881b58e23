/*
 * Runs the trophy room while the mission scene shows it. Entering draws the trophies from what the
 * manager already holds and asks the server for ranks, whose answer draws them again. A tapped
 * trophy requests its ranking, and that answer opens the box.
 */
#include "social/trophies/TrophyRoom.h"

#include "social/missions/scene/MissionScene.h"
#include "social/missions/scene/MissionSceneUI.h"
#include "social/trophies/TrophyMessages.h"
#include "social/trophies/TrophyRoomBoxUI.h"
#include "social/trophies/TrophyRoomUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/screens/UIUtil.h"
#include "user/trophies/TrophyRoomManager.h"

namespace GProtocol = Net::GProtocol;

void TrophyRoom::Enter() {
  constexpr StringId kMissions{951000}, kTrophyRoom{961046};
  MissionSubScene::Enter();
  MainBottomUI::Active();
  MainTopUI::Active(true, kMissions, kTrophyRoom);
  ui = scene.sceneUI->ActiveUI(sceneType).As<TrophyRoomUI>();
  // Set before Apply, which hands this callback on to the items of the pages.
  ui->onClickTrophyItem = {this, &TrophyRoom::OnClickTrophyItem};
  Apply();
  Manage::Utility::CheckNoticeMark_Trophy(false);
  GProtocol::OnSend_R_TROPHY_INFO();
}

// Clearing ui makes Apply do nothing when an answer arrives after the user has left the room.
void TrophyRoom::Exit() { UIUtil::SetActive(std::exchange(ui, nullptr), false); }

void TrophyRoom::Apply() {
  if (ui) ui->Apply();
}

void TrophyRoom::OnClickTrophyItem(int uid) { GProtocol::OnSend_R_TROPHY_RANKING_LIST(uid); }

SCENE_ANSWER(MissionScene, A_TROPHY_INFO) {
  if (GProtocol::OnRecv_A_TROPHY_INFO(in).isOK())
    scene->sceneMgr.Find(MissionSubScene::Type::TrophyRoom).As<TrophyRoom>()->Apply();
}

SCENE_ANSWER(MissionScene, A_TROPHY_RANKING_LIST) {
  int trophyUID = 0;
  TrophyRoomBoxUI::Ranking ranking;
  // The answer is read before scene is tested, so the user's standing is stored even if no box
  // opens.
  if (GProtocol::OnRecv_A_TROPHY_RANKING_LIST(in, trophyUID, ranking).isOK() && scene)
    TrophyRoomBoxUI::Open(trophyUID, std::move(ranking));
}
