#pragma once

#include "ui/screens/UIBase.h"

class GameSimulToolTipItem;
namespace Match {
class Team;
}
namespace Unit {
class TeamAbilityUnitUI;
class TeamInfoUI;
}  // namespace Unit

/// A team's name and badges; while it is pressed, it shows what else strengthens the team.
class SimulTeamHeader : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::Team& team);

 private:
  Ref<Unit::TeamInfoUI> unit_TeamInfo;
  std::vector<Ref<Unit::TeamAbilityUnitUI>> unit_TeamAbilitys;
  Ref<GameSimulToolTipItem> item_ToolTip;
  /// The team that is shown. `Apply` does nothing when it gets the same team again, since none of this changes in a
  /// match.
  const Match::Team* shown = nullptr;
};
