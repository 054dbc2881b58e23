#pragma once

#include "modes/turnversus/grades/WeeklyRewardBlock.h"
#include "ui/boxes/PopupUI.h"

class BoxBaseFrameUI;
struct TurnVersusActivePoint;
namespace Unit {
class ScrollViewUI;
}

/// One kind of play in a closed week: how often, and for how many points.
class TurnVersusGradeResultListItem : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const TurnVersusActivePoint& row, int count);

 private:
  Ref<Label> label_title, label_count, label_point;
};

/// The week that has just closed, and what it paid. The grade of the new week follows it.
class TurnVersusGradeResultBoxUI : public PopupUI {
 public:
  /// Once the manager has the week's result.
  static void Open();

  void Describe(Fields& f) override;

 private:
  void Apply();
  void OnClose() override;

  Ref<BoxBaseFrameUI> baseframe;
  WeeklyRewardBlock week;
  Ref<Unit::ScrollViewUI> uiScrollView;
};
