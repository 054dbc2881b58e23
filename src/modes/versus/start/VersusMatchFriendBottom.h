#pragma once

#include "ui/screens/UIBase.h"

class Button;
class Label;
class RosterSelectBoxUI;
struct VersusInfo;

/// The lower part of a friendly match's room: each side's roster and lineup, and the button to be ready or to start.
class VersusMatchFriendBottom : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Initalize(const VersusInfo& vsinfo);
  void Refresh();

  /// Called when the user wants to change to the other one of their two rosters.
  Callback<> onRoasterChange;
  /// Called with true when the host starts the match, and with false when the guest is ready.
  Callback<bool> MatchStart;

 private:
  static constexpr int kAway = 0, kHome = 1;

  void OpenRosterBox(int side);
  void OnClick_SelectRoster(int roster);
  void OnRoasterA() { OpenRosterBox(kAway); }
  void OnRoasterH() { OpenRosterBox(kHome); }
  void OnDetailA();
  void OnDetailH();
  void OnMatchStart();

  // Indexed by side.
  std::vector<Ref<Button>> btn_roaster;
  std::vector<Ref<Label>> label_roaster;
  std::vector<Ref<RosterSelectBoxUI>> uiRosterSelectBox;
  Ref<Button> btn_match;
  Ref<Label> label_match;
  const VersusInfo* vsInfo = nullptr;
};
