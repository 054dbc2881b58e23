#include "social/friends/invitations/FriendFBInvitePageUI.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "social/friends/FriendInviteManager.h"
#include "social/friends/VaspFriends.h"
#include "social/friends/invitations/FriendInviteRewardItemUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(FriendFBInvitePageUI)

void FriendFBInvitePageUI::Describe(Fields& f) {
  FIELDS(firtstLoginReward, inviteReward, btn_Invite);
  METHOD(OnClickFBInvite);
}

void FriendFBInvitePageUI::Apply() {
  constexpr StringId kForFirstSignIn{938004}, kForInviting{938005}, kInvite{938008}, kSignInFirst{938007};
  using enum GameCommonData;
  constexpr auto kRule = &GameCommonTBL::GetData;
  const FriendInviteManager& invitations = FriendInviteManager::Inst();
  bool isLogin = VaspManager::isFBLogin();
  firtstLoginReward->Apply(kForFirstSignIn, {kRule(FACEBOOK_LOGIN_GIFT_ID), kRule(FACEBOOK_LOGIN_GIFT_COUNT)},
                           invitations.fbFirstLoginState());
  inviteReward->Apply(kForInviting, {kRule(FACEBOOK_INVITE_GIFT_ID), kRule(FACEBOOK_INVITE_GIFT_COUNT)},
                      invitations.fbInviteSuccessCnt > 0);
  UIUtil::SetButtonEnable(btn_Invite, isLogin, isLogin ? kInvite : kSignInFirst);
}
