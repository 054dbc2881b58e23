#pragma once

#include "modes/versus/widgets/RankGradeIconUI.h"

class RewardRowUI;

/// The grade of a week and its reward. If the user has played too few turns (half-innings) for a reward, shows how many
/// it takes.
struct WeeklyRewardBlock {
  void Describe(Fields& f);
  void Apply(int points, int turns) const;

  RankGradeIconUI uiGrade;
  Ref<RewardRowUI> uiRewards;
  Ref<Object> go_TooFewTurns;
  Ref<Label> label_point, label_MinPlayTurn;
};
