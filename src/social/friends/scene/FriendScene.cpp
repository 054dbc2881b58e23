#include "social/friends/scene/FriendScene.h"

#include "app/frame/Config.h"
#include "app/text/TextUtility.h"
#include "social/attendance/AttendanceMessages.h"
#include "social/friends/FriendMessages.h"
#include "social/friends/invitations/FriendInviteScene.h"
#include "social/friends/invitations/InviteMessages.h"
#include "social/friends/list/FriendListScene.h"
#include "social/friends/requests/FriendRelationScene.h"
#include "social/friends/scene/FriendSceneUI.h"
#include "social/mail/scene/MailBoxSubScene.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/RefreshUI.h"

SCENE("FriendScene", FriendScene)

namespace GProtocol = Net::GProtocol;

static constexpr const char* kListKey = "FriendList";

void FriendScene::OnStart() {
  Open(UI::FriendScene, "Friend/FriendSceneUI");
  sceneMgr.Add(FriendSubScene::Type::List, MakePtr<FriendListScene>(*this));
  sceneMgr.Add(FriendSubScene::Type::Invite, MakePtr<FriendInviteScene>(*this));
  sceneMgr.Add(FriendSubScene::Type::relation, MakePtr<FriendRelationScene>(*this));
  sceneUI->stateChange = {this, &FriendScene::StateChange};
  sceneUI->onSearchFriend = {this, &FriendScene::OnSearchFriend};
  sceneUI->onItemExchange = {this, &FriendScene::OnGotoItemExchange};
  MainBottomUI::Active();
  StateChange(FriendSubScene::Type(AppScene::Inst().subSceneType));
  GProtocol::OnSend_R_FRIEND_LIST();
  if (Config::isQSL()) {
    GProtocol::OnSend_R_FACEBOOK_USER_INFO();
    GProtocol::OnSend_R_FRIEND_VASP_INFO();
  }
  GProtocol::OnSend_N_DAILY_UPDATE();
  sceneUI->RefreshFriendPoint();
  sceneUI->RefreshFriendCount();
  for (RefreshType type : {RefreshType::Friend_News, RefreshType::Attendance})
    RefreshUI::Register(kListKey, type, [] { GProtocol::OnSend_R_FRIEND_LIST(/*isAwaited*/ false); });
}

void FriendScene::OnDestroy() {
  RefreshUI::Remove(kListKey);
  HostScene::OnDestroy();
}

bool FriendScene::OnMove(int subScene) {
  sceneMgr.ChangeState(FriendSubScene::Type(subScene));
  return true;
}

void FriendScene::StateChange(FriendSubScene::Type type) {
  constexpr StringId kFriends{961000};
  sceneMgr.ChangeState(type, true);
  MainTopUI::Active(true, {}, kFriends);
}

void FriendScene::Refresh() {
  if (auto tab = Shown<FriendSubScene>()) tab->Apply();
  sceneUI->RefreshFriendCount();
  sceneUI->CheckVaspEmergencyMode();
}

void FriendScene::OnSearchFriend(const std::string& szName) {
  constexpr StringId kAskToBefriend{913031};
  if (szName.empty()) return;
  MessageBoxUI::Ask({.msg = Manage::Utility::GetStringFormat(kAskToBefriend, AsTyped(szName))},
                    [szName] { GProtocol::OnSend_R_FRIEND_SEARCH(szName); });
}

void FriendScene::OnGotoItemExchange() {
  AppScene::ForceLoad(SceneType::MailBoxScene, ToInt(MailBoxSubScene::Type::Exchange));
}
