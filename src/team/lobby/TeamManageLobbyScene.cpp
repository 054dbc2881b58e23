/*
 * Runs the lobby page of team management while it is the current sub-scene. Enter() fetches the
 * page, connects its clicks to OnChangeScene() and draws it; Exit() lets go of it. The page may be
 * absent, so Refresh() then does nothing.
 */
#include "team/lobby/TeamManageLobbyScene.h"

#include "team/lobby/TeamManageLobbyScreens.h"
#include "team/roster/RosterMessages.h"
#include "team/roster/RosterUtility.h"
#include "team/scene/TeamManageScene.h"
#include "team/scene/TeamManageSceneUI.h"
#include "team/scene/TeamManageUtility.h"

void TeamManageLobbyScene::Enter() {
  TeamManageSubScene::Enter();
  uiLobbyScene = sceneUI() ? sceneUI()->ActiveLobbySceneUI() : nullptr;
  if (uiLobbyScene) uiLobbyScene->onClickScene = {this, &TeamManageLobbyScene::OnChangeScene};
  Refresh();
}

void TeamManageLobbyScene::Exit() {
  uiLobbyScene = nullptr;
  if (sceneUI()) sceneUI()->InactiveLobbySceneUI();
}

void TeamManageLobbyScene::Refresh() {
  if (uiLobbyScene) uiLobbyScene->Apply();
}

void TeamManageLobbyScene::OnChangeScene(Type type) {
  // Every target opens directly except a second roster not yet added, which leads to the purchase
  // offer.
  if (type != Type::Roster_B || Manage::Utility::isRosterAdd()) return scene.sceneMgr.MoveTo(type, false);
  TeamManage::Utility::Open_Offer_RosterB({this, &TeamManage::Utility::OnMsgRosterAdd});
}

SCENE_ANSWER(TeamManageScene, A_MANAGE_LOBBY_INFO) {
  // The answer is read first, so that the refresh draws the new data.
  Net::GProtocol::OnRecv_A_MANAGE_LOBBY_INFO(in);
  scene->Refresh();
}
