#pragma once

#include "social/friends/VaspFriends.h"
#include "ui/screens/UIBase.h"

class Label;
class WrapContent;

/// Invitations through the publisher's platform, and what they bring.
class FriendVASPInvitePageUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Also asks the platform for the people who can be invited.
  void Apply();

  Callback<const std::string&> onInviteVaspFriend;

 private:
  void ShowFriends(const std::vector<VaspManager::Friend>& friends);
  void FillReward(Object& row, int place, int index);
  void FillFriend(Object& row, int place, int index);

  Ref<Label> label_totalInviteCnt, label_todayInviteCnt;
  Ref<WrapContent> rewardList, inviteList;
  std::vector<VaspManager::Friend> people;
};
