#pragma once

#include "ui/screens/UIBase.h"

class Label;
class MatchSkillInfo;
class ProgressBar;
namespace Match {
class Player;
class Team;
}  // namespace Match
namespace Unit {
class PlayerBaseUI;
class PlayerStatUI;
class TeamInfoUI;
}  // namespace Unit

/// The pitcher or the batter, small enough to stay in view during the pitch.
class MatchDetailViewPlayerUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::Player& player, const Match::Team& team);

 private:
  Ref<Unit::PlayerBaseUI> unit_PlayerBaseUI;
  Ref<Unit::PlayerStatUI> unit_PlayerStatUI;
  Ref<Unit::TeamInfoUI> unit_TeamInfoUI;
  Ref<Label> label_PlayerPos, label_RealOverall, label_Stamina;
  Ref<MatchSkillInfo> skillInfo;
  /// Covers the part of the bar that stands for the stamina that the pitcher has used up.
  Ref<ProgressBar> progressBar_Stamina;
};
