#pragma once

#include "ui/screens/UIBase.h"

class Label;
class StaffSmallCardUI;
class UniformInfoItemUI;
namespace Match {
class Team;
}
namespace Unit {
class TeamAbilityUnitUI;
}

/// While it is pressed, shows a team's uniform, badges and staff.
class GameSimulToolTipItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::Team& team);

 private:
  void OnPressTips() { object_MainGroup->SetActive(true); }
  void OnReleaseTips() { object_MainGroup->SetActive(false); }
  void OnDisable() override { OnReleaseTips(); }

  Ref<Object> object_MainGroup;
  Ref<UniformInfoItemUI> item_Uniform;
  /// The three badges that were made or bought, then the one that the team's cards have earned.
  std::array<Ref<Unit::TeamAbilityUnitUI>, 4> abilityInfos;
  /// Manager, pitching coach, batting coach.
  std::array<Ref<StaffSmallCardUI>, 3> staffs;
  std::array<Ref<Label>, 3> label_Empty;
};
