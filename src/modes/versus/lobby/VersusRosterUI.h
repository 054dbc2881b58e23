#pragma once

#include "ui/screens/UIBase.h"

class Button;
class RosterSelectBoxUI;
struct VersusInfo;

/// The roster of the next match: its name, the switch to the other one, and a button that shows its lineup.
class VersusRosterUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(VersusInfo& info);

  /// Called before the user leaves for the roster editor.
  Callback<> onChangeLineup;

 private:
  void SetRoster(int roster);
  void OnApplyPlayRoster();
  void OnClick_RosterBoxOpen();
  void OnClick_SelectRoster(int roster);
  void OnClick_LineupView();

  Ref<Button> button_Roster;
  Ref<RosterSelectBoxUI> uiRosterSelectBox;
  VersusInfo* curInfo = nullptr;
};
