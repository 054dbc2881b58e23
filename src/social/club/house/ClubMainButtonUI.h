#pragma once

#include "ui/screens/UIBase.h"

class Button;

/// The buttons on the club's main screen, for everything that a member can do.
class ClubMainButtonUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  void Refresh();
  /// Marks the button for applicants while any wait to be accepted.
  void RefreshClubJoinState();
  void RefreshClubWarState();

  void OnDonate();
  void OnLiveTalk();
  void OnDailyCheck();
  void OnMission();
  void OnClubWar();
  void OnApprove();
  void OnClubWarRanking();
  /// Tells the user that their club has too few members to take part in the club war.
  void OnClubWarUnabled();

 private:
  Ref<Button> button_DailyCheck, button_ClubWar, button_ClubWarRanking, button_ClubWarUnabled;
  Ref<Object> goClubApproveNoti;
};
