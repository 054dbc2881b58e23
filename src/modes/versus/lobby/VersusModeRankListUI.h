#pragma once

#include "modes/versus/records/Rankings.h"
#include "ui/screens/UIBase.h"

class Label;
class ScrollView;
class VersusRosterUI;
class WrapContent;
struct VersusInfo;

/// The leaders of a ranked mode, a text on how its matches are played, and the roster with which the user plays them.
class VersusModeRankListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(VersusInfo& info);

  Callback<> onRankHistory;

 private:
  void FillRow(Object& row, int place, int index);
  void OnClickRankHistory();

  Ref<Label> label_Season, label_InningRule;
  Ref<ScrollView> scrollView;
  Ref<WrapContent> grid;
  Ref<VersusRosterUI> uiRoster;
  std::vector<Versus::UserRankInfo> rankers;
};
