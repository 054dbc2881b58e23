#pragma once

#include "modes/turnversus/grades/WeeklyRewardBlock.h"
#include "ui/boxes/PopupUI.h"

class Toggle;
class TurnVersusActiveInfo;
class TurnVersusGradeInfo;
class TurnVersusRewardInfo;

/// The user's grade and reward of this week, beside three tabs: the points that they have earned, all grades, and the
/// items that a match can earn.
class TurnVersusGradeInfoBoxUI : public PopupUI {
 public:
  static void Open();

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void OnToggle();

  WeeklyRewardBlock week;
  /// The first tab. The layout connects the tabs to their panels.
  Ref<Toggle> toggle_grade;
  Ref<TurnVersusGradeInfo> grade;
  Ref<TurnVersusRewardInfo> reward;
  Ref<TurnVersusActiveInfo> activePoint;
};
