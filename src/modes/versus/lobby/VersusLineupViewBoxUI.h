#pragma once

#include "modes/versus/VersusTypes.h"
#include "team/lineupview/LineupViewBoxUI.h"

class VersusRateRecordsInfoUI;

/// The user's own lineup before a match against another user, beside his record in both ranked modes.
class VersusLineupViewBoxUI : public LineupViewBoxUI {
 public:
  static Ref<VersusLineupViewBoxUI> Open(Versus::eModeType mode, int rosterNo);
  static Ref<VersusLineupViewBoxUI> Open(LineupView::ContentsType type, int rosterNo);
  /// Calls `onRefresh` while the box is shown.
  static void Refresh();

  void Describe(Fields& f) override;
  void Init() override;

  Callback<> onRefresh;

 private:
  void ShowPlayers(const Roster::Cards& cards, const Roster::Staffs& staffs) override;

  Ref<VersusRateRecordsInfoUI> uiRateRecordsInfo;
};
