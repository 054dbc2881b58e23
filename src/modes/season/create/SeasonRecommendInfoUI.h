#pragma once

#include "ui/screens/UIBase.h"

namespace Unit {
class TeamPowerUnitUI;
}

/// Shows how strong a team should be for one of the season's levels of difficulty.
class SeasonRecommendInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(int level);

 private:
  Ref<Unit::TeamPowerUnitUI> uiTeamPower;
};
