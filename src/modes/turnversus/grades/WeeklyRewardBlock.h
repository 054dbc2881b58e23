#pragma once

#include "modes/versus/widgets/RankGradeIconUI.h"

class RewardRowUI;

/// The grade of a week with its reward or, if the user has played too few turns (half-innings) for it, the number of
/// turns that it takes.
struct WeeklyRewardBlock {
  void Describe(Fields& f);
  void Apply(int points, int turns) const;

  RankGradeIconUI uiGrade;
  Ref<RewardRowUI> uiRewards;
  Ref<Object> go_TooFewTurns;
  Ref<Label> label_point, label_MinPlayTurn;
};
