#pragma once

#include "modes/versus/widgets/VersusRateRecordsInfoUI.h"
#include "team/lineupview/LineupViewBoxUI.h"

class UniformInfoItemUI;

/// Another user's lineups and standing, to look at.
class UserLineupViewBoxUI : public LineupViewBoxUI {
 public:
  static Ref<UserLineupViewBoxUI> Open();
  /// The box if it is open, else empty.
  static Ref<UserLineupViewBoxUI> Refresh();

  void Describe(Fields& f) override;
  void Init() override;
  void Apply(int rosterNo) override;
  void ApplyLineup(int rosterNo, Ptr<UserRosterInfo> userInfo, Ptr<UserVsRankInfo> userVsRank);
  /// Shows the buttons to end a friendship and to invite to a match, if the user is a friend or a member of the club.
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
