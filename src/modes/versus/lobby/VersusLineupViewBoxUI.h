#pragma once

#include "league/VersusTypes.h"
#include "team/lineupview/LineupViewBoxUI.h"

class UserVsRankInfo;
class VersusRateRecordsInfoUI;

/// The user's own lineup before a match against another user, beside their record in both ranked modes. The box asks
/// the server for the statistics, because the client may not have all of them yet.
class VersusLineupViewBoxUI : public LineupViewBoxUI {
 public:
  static Ref<VersusLineupViewBoxUI> Open(Versus::eModeType mode, int rosterNo);
  static Ref<VersusLineupViewBoxUI> Open(LineupView::ContentsType type, int rosterNo);
  /// Shows the players' records, which have just arrived, and `rates` if given. False if the box is not open.
  static bool Refresh(const UserVsRankInfo* rates = nullptr);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void ShowPlayers(const Roster::Cards& cards, const Roster::Staffs& staffs) override;

  Ref<VersusRateRecordsInfoUI> uiRateRecordsInfo;
};
