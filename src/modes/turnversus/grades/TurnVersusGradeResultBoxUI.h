#pragma once

#include "modes/turnversus/grades/WeeklyRewardBlock.h"
#include "ui/boxes/PopupUI.h"

class BoxBaseFrameUI;
struct TurnVersusActivePoint;
namespace Unit {
class ScrollViewUI;
}

/// One kind of play, such as a home run: how often the user made it in the week that has closed, and the points for
/// that.
class TurnVersusGradeResultListItem : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const TurnVersusActivePoint& row, int count);

 private:
  Ref<Label> label_title, label_count, label_point;
};

/// Shows the week that has just closed, and its reward. When the user closes the box, they see their grade in the new
/// week.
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
