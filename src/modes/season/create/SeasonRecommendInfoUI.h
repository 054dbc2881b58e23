#pragma once

#include "ui/screens/UIBase.h"

namespace Unit {
class TeamPowerUnitUI;
}

/// The team power that one of the season's levels of difficulty is meant for.
class SeasonRecommendInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(int level);

 private:
  Ref<Unit::TeamPowerUnitUI> uiTeamPower;
};
