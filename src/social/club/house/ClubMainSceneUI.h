#pragma once

#include "social/club/ClubTypes.h"
#include "ui/screens/UIBase.h"

class ClubMainButtonUI;
class ClubMainMyInfoUI;
class ClubMainNoticeUI;

/// The club house: who is here, what was said, which buffs run, how the war stands, and what one can do.
class ClubMainSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;

  void Refresh();
  /// The cards, and the mark for those who want to join.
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
