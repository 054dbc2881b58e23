#pragma once

#include "modes/results/MatchRecordTapUI.h"
#include "modes/results/MatchResultGroupUI.h"

class MatchPlayerRecordListUI;
class MatchTopTitleUI;
class Toggle;
namespace Match {
class DataManager;
}

/// The result pages of a match outside all modes, such as the one that `./play --match` starts: the summary, and both
/// teams' box scores.
class TestMatchResultUI : public MatchResultGroupUI {
 public:
  static void Open(Ptr<Match::DataManager> finishedMatch, Callback<> onLeave);

  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;

 private:
  void ApplySummary();
  void ApplyBoxScore();
  void ShowPage(MatchRecordTapUI::Tap page);
  void OnClickSide();
  void OnClickOk();

  Ref<MatchTopTitleUI> uiTitle;
  Ref<MatchRecordTapUI> uiTabs;
  Ref<Object> go_Summary, go_Sides;
  Ref<MatchPlayerRecordListUI> uiPitchers, uiBatters;
  Ref<Toggle> toggle_Away, toggle_Home;
  Ptr<Match::DataManager> match;
  Callback<> onLeave;
};
