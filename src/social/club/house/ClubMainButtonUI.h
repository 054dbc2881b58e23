#pragma once

#include "ui/screens/UIBase.h"

class Button;

/// What a member can do in the club house. Each button of the layout has a handler here.
class ClubMainButtonUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  void Refresh();
  /// Marks the button for those who want to join.
  void RefreshClubJoinState();
  void RefreshClubWarState();

  void OnDonate();
  void OnLiveTalk();
  void OnDailyCheck();
  void OnMission();
  void OnClubWar();
  void OnApprove();
  void OnClubWarRanking();
  /// The club is too small for the war.
  void OnClubWarUnabled();

 private:
  Ref<Button> button_DailyCheck, button_ClubWar, button_ClubWarRanking, button_ClubWarUnabled;
  Ref<Object> goClubApproveNoti;
};
