#pragma once

#include "match/presentation/hosts/PlayScreen.h"
#include "match/presentation/score/InningTitle.h"

class GameSimulCardItem;
namespace Match {
class Team;
}
namespace Unit {
class TeamInfoUI;
}

/// Announces the coming half-inning, the team that bats in it and its first three batters.
class GameSimulInningChangeUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  /// The screen stays up until the next half-inning begins.
  void OnEnter(StateType state) override {
    if (state != StateType::ChangeInningEnd) PlayScreen::OnEnter(state);
  }

 protected:
  void ShowDueUp(const Match::Team& team);

  InningTitle titleGroup;

 private:
  bool IsShownIn(StateType state) const override { return state == StateType::ChangeInning; }
  void Apply() override;

  Ref<Unit::TeamInfoUI> unit_TeamInfo;
  std::vector<Ref<GameSimulCardItem>> item_NextBatters;
};
