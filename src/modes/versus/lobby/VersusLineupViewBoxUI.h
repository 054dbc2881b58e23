#pragma once

#include "modes/versus/VersusTypes.h"
#include "team/lineupview/LineupViewBoxUI.h"

class UserVsRankInfo;
class VersusRateRecordsInfoUI;

/// The user's own lineup before a match against another user, beside his record in both ranked modes. It asks for his
/// figures itself: only some of them are known before he has played or looked at them.
class VersusLineupViewBoxUI : public LineupViewBoxUI {
 public:
  static Ref<VersusLineupViewBoxUI> Open(Versus::eModeType mode, int rosterNo);
  static Ref<VersusLineupViewBoxUI> Open(LineupView::ContentsType type, int rosterNo);
  /// The server has told the players' records, and perhaps his rates. False unless the box is shown.
  static bool Refresh(const UserVsRankInfo* rates = nullptr);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void ShowPlayers(const Roster::Cards& cards, const Roster::Staffs& staffs) override;

  Ref<VersusRateRecordsInfoUI> uiRateRecordsInfo;
};
