#pragma once

#include "social/club/ClubTypes.h"
#include "ui/screens/UIBase.h"

class ClubMainButtonUI;
class ClubMainMyInfoUI;
class ClubMainNoticeUI;

/// The club house: its members, notices, buffs and club war, and the buttons for everything that a member can do.
class ClubMainSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;

  void Refresh();
  /// Updates the cards through which the user can swipe (the club, who is online, who wants to join), and the mark that
  /// shows while somebody wants to join.
  void RefreshInfoList();
  void RefreshOnline();
  void RefreshBuffInfo();
  void RefreshBattleInfo();

  Callback<> onClickSetup;
  Callback<ClubMemberControllMenuType, int> onMemberControll;

 private:
  Ref<ClubMainButtonUI> uiButton;
  Ref<ClubMainNoticeUI> uiNotice;
  Ref<ClubMainMyInfoUI> uiMyInfo;
};
