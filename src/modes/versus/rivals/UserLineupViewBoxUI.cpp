#include "modes/versus/rivals/UserLineupViewBoxUI.h"

#include "app/frame/AppScene.h"
#include "app/text/TextUtility.h"
#include "cards/equipment/widgets/UniformInfoItemUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "league/TeamUtility.h"
#include "social/club/ClubManager.h"
#include "social/friends/FriendManager.h"
#include "social/friends/FriendMessages.h"
#include "social/friends/MatchInviteMessages.h"
#include "team/users/UserRosterInfo.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

TEMPLATE("BoxUI/UserLineupViewBoxUI", UserLineupViewBoxUI)

namespace {

struct Relation {
  bool isFriend, isOnline;
};

/// Returns what the open scene's list of members or friends says about that user; empty if the user is not in it.
std::optional<Relation> RelationTo(int userIndex) {
  if (userIndex == UserBase::Inst().nUserKey()) return {};
  if (AppScene::sceneType() == SceneType::ClubScene) {
    for (const auto& member : ClubManager::Inst().members().lstUsers) {
      if (member->userKey == userIndex) return Relation{false, member->isLogin};
    }
  } else if (AppScene::sceneType() == SceneType::FriendScene) {
    if (auto pal = FriendManager::Inst().GetFriend(FriendType::Accept, userIndex)) return Relation{true, pal->isOnline};
  }
  return {};
}

}  // namespace

Ref<UserLineupViewBoxUI> UserLineupViewBoxUI::Open() {
  return MainUI::ActiveUI<UserLineupViewBoxUI>(UI::UserLineupViewBox, "BoxUI/UserLineupViewBoxUI");
}

Ref<UserLineupViewBoxUI> UserLineupViewBoxUI::Refresh() {
  if (!MainUI::IsActiveUI(UI::UserLineupViewBox)) return {};
  return MainUI::GetUI<UserLineupViewBoxUI>(UI::UserLineupViewBox);
}

void UserLineupViewBoxUI::Describe(Fields& f) {
  LineupViewBoxUI::Describe(f);
  FIELDS(buttonEx_FriendDelete, buttonEx_SendVersus, uiUniformInfo, uiRateRecordsInfo);
  METHOD(OnClickFriendDelete);
  METHOD(OnClickFriendSendVersus);
}

void UserLineupViewBoxUI::Init() {
  setInfo.emplace(LineupView::ContentsType::UserView, true, LineupBoxSetInfo::SelectType::None);
  tabSound = UIEffectSound::Ok;
}

void UserLineupViewBoxUI::ApplyLineup(int rosterNo, Ptr<UserRosterInfo> userInfo, Ptr<UserVsRankInfo> userVsRank) {
  userRosterInfo = std::move(userInfo);
  uiRateRecordsInfo->Apply(userVsRank.get());
  Apply(rosterNo);
}

void UserLineupViewBoxUI::Apply(int rosterNo) {
  LineupViewBoxUI::Apply(rosterNo);
  uiUniformInfo->Apply(Manage::Utility::GetTeamIDFromTeamNO(userRosterInfo->userTeamNo), shownRoster()->uniformItemID);
}

void UserLineupViewBoxUI::SetActiveByFriendButton() {
  std::optional<Relation> relation = RelationTo(userRosterInfo->userIndex);
  UIUtil::SetActive(buttonEx_FriendDelete, relation.has_value());
  UIUtil::SetActive(buttonEx_SendVersus, relation.has_value());
  if (!relation) return;
  buttonEx_FriendDelete->SetEnabled(relation->isFriend);
  buttonEx_SendVersus->SetEnabled(relation->isOnline);
}

void UserLineupViewBoxUI::OnClickFriendDelete() {
  constexpr int kQuestion = 961056;
  if (!userRosterInfo->isValid()) return;
  MessageBoxUI::Ask({.notiType = NotiType::Question,
                     .msg = Manage::Utility::GetStringFormat(kQuestion, AsTyped(userRosterInfo->userName))},
                    {this, &UserLineupViewBoxUI::DeleteFriend});
}

void UserLineupViewBoxUI::DeleteFriend() {
  buttonEx_FriendDelete->SetEnabled(false);
  Net::GProtocol::OnSend_R_FRIEND_DELETE(uint8_t(userRosterInfo->userDivision), userRosterInfo->userIndex);
}

void UserLineupViewBoxUI::OnClickFriendSendVersus() {
  if (!userRosterInfo->isValid()) return;
  Net::GProtocol::OnSend_R_EXERCISE_INVITE_SEND(userRosterInfo->userIndex, userRosterInfo->userName);
}

void UserLineupViewBoxUI::OnClose() {
  Init();
  SetActive(false);
}
