#pragma once

#include "modes/versus/widgets/VersusRateRecordsInfoUI.h"
#include "team/lineupview/LineupViewBoxUI.h"

class UniformInfoItemUI;

/// Another user's lineups and standing, to look at.
class UserLineupViewBoxUI : public LineupViewBoxUI {
 public:
  static Ref<UserLineupViewBoxUI> Open();
  /// Despite its name, only returns the box; empty if it is not open.
  static Ref<UserLineupViewBoxUI> Refresh();

  void Describe(Fields& f) override;
  void Init() override;
  void Apply(int rosterNo) override;
  void ApplyLineup(int rosterNo, Ptr<UserRosterInfo> userInfo, Ptr<UserVsRankInfo> userVsRank);
  /// Shows the buttons that end a friendship and invite to a match, but only for a friend in the friend scene, or for a
  /// member in the club scene.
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
