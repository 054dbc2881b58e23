#pragma once

#include "modes/versus/widgets/VersusRateRecordsInfoUI.h"
#include "team/lineupview/LineupViewBoxUI.h"

class UniformInfoItemUI;

/// Another user's lineups and standing, to look at.
class UserLineupViewBoxUI : public LineupViewBoxUI {
 public:
  static Ref<UserLineupViewBoxUI> Open();
  /// The box, while it is shown.
  static Ref<UserLineupViewBoxUI> Refresh();

  void Describe(Fields& f) override;
  void Init() override;
  void Apply(int rosterNo) override;
  void ApplyLineup(int rosterNo, Ptr<UserRosterInfo> userInfo, Ptr<UserVsRankInfo> userVsRank);
  /// Among friends and in the club, one of them can be invited to a match.
  void SetActiveByFriendButton();

 private:
  void OnClickFriendDelete();
  void DeleteFriend();
  void OnClickFriendSendVersus();
  void OnClose() override;

  Ref<Button> buttonEx_FriendDelete, buttonEx_SendVersus;
  Ref<UniformInfoItemUI> uiUniformInfo;
  Ref<VersusRateRecordsInfoUI> uiRateRecordsInfo;
};
