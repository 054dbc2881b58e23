#pragma once

#include "ui/screens/UIBase.h"

class Button;
class FriendInviteRewardItemUI;

/// Invitations through Facebook.
class FriendFBInvitePageUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply();

  Callback<> onInviteFBFriend;

 private:
  void OnClickFBInvite() { onInviteFBFriend(); }

  Ref<FriendInviteRewardItemUI> firtstLoginReward, inviteReward;
  Ref<Button> btn_Invite;
};
