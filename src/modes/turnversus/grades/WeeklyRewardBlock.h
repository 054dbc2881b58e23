#pragma once

#include "modes/versus/widgets/RankGradeIconUI.h"

class RewardRowUI;

/// The grade of a week with its reward, or with the number of turns that the reward asks for.
struct WeeklyRewardBlock {
  void Describe(Fields& f);
  void Apply(int points, int turns) const;

  RankGradeIconUI uiGrade;
  Ref<RewardRowUI> uiRewards;
  Ref<Object> go_TooFewTurns;
  Ref<Label> label_point, label_MinPlayTurn;
};
