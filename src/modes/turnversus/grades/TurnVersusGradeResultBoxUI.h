#pragma once

#include "modes/turnversus/grades/WeeklyRewardBlock.h"
#include "ui/boxes/PopupUI.h"

class BoxBaseFrameUI;
struct TurnVersusActivePoint;
namespace Unit {
class ScrollViewUI;
}

/// A line about one kind of play in a closed week: how often the user made it, and for how many points.
class TurnVersusGradeResultListItem : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const TurnVersusActivePoint& row, int count);

 private:
  Ref<Label> label_title, label_count, label_point;
};

/// The week that has just closed, and its rewards. After it the user sees the grade of the new week.
class TurnVersusGradeResultBoxUI : public PopupUI {
 public:
  /// `TurnVersusManager` must have the week's result.
  static void Open();

  void Describe(Fields& f) override;

 private:
  void Apply();
  void OnClose() override;

  Ref<BoxBaseFrameUI> baseframe;
  WeeklyRewardBlock week;
  Ref<Unit::ScrollViewUI> uiScrollView;
};
