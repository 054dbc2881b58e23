#pragma once

#include "ui/screens/UIBase.h"

class Button;

/// What a member can do in the club house. Each button of the layout has a handler here.
class ClubMainButtonUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  void Refresh();
  /// Marks the button while somebody waits for being accepted.
  void RefreshClubJoinState();
  void RefreshClubWarState();

  void OnDonate();
  void OnLiveTalk();
  void OnDailyCheck();
  void OnMission();
  void OnClubWar();
  void OnApprove();
  void OnClubWarRanking();
  /// Tells the user that their club has too few members for the war.
  void OnClubWarUnabled();

 private:
  Ref<Button> button_DailyCheck, button_ClubWar, button_ClubWarRanking, button_ClubWarUnabled;
  Ref<Object> goClubApproveNoti;
};
