#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class Label;
class StaffSmallCardUI;
namespace Match {
class Team;
}
namespace Unit {
class TeamAbilityUnitUI;
class TeamInfoUI;
}  // namespace Unit

/// The team, its badges and its staff, which both `MatchOffenceLineupUI` and `MatchDefenceLineupUI` show beside the
/// players.
class LineupPanel : public PlayScreen {
 public:
  void Describe(Fields& f) override;

 protected:
  void ShowSide(const Match::Team& team);

 private:
  Ref<Unit::TeamInfoUI> unit_teamInfo;
  std::vector<Ref<Unit::TeamAbilityUnitUI>> unit_TeamAbility;
  /// Manager, pitching coach, batting coach.
  std::array<Ref<StaffSmallCardUI>, 3> staffCards;
  std::array<Ref<Label>, 3> label_Empty;
};
