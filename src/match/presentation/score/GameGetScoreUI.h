/*
 * Declares a play screen that shows only in the Score state and holds one block per team.
 */
#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class Label;
namespace Match {
class Team;
}
namespace Unit {
class TeamInfoUI;
}

/// The new score, after runs have come in.
class GameGetScoreUI : public PlayScreen {
 public:
  void Describe(Fields& f) override { FIELDS(awayTeam, homeTeam); }

 private:
  // Apply can be const because it changes the widgets behind the refs, not the refs themselves.
  struct TeamScoreInfo {
    void Describe(Fields& f);
    void Apply(const Match::Team& team, int score) const;

    Ref<Unit::TeamInfoUI> unit_TeamInfo;
    Ref<Label> label_Score;
  };

  bool IsShownIn(StateType state) const override { return state == StateType::Score; }
  void Apply() override;

  TeamScoreInfo awayTeam, homeTeam;
};
