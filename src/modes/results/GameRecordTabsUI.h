#pragma once

#include "modes/results/MatchRecordTapUI.h"

class MatchPlayerRecordListUI;
class MatchSituationRecordUI;
namespace Match {
class GameResult;
}

/// A finished match in three tabs: the play-by-play, and the records of the user's pitchers and of the user's batters.
/// The tab chosen last is open again next time.
class GameRecordTabsUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// `isHome` is true if the user was at home.
  void Apply(const Match::GameResult& result, bool isHome, const std::string& awayTeam, const std::string& homeTeam);

 private:
  using Tap = MatchRecordTapUI::Tap;
  void SetActiveTap(Tap tab);

  Ref<MatchRecordTapUI> uiTap;
  Ref<MatchSituationRecordUI> uiSituationRec;
  Ref<MatchPlayerRecordListUI> uiPitcherRec, uiBatterRec;
  Tap currTap = Tap::Match;
};
