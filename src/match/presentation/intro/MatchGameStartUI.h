#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class Label;
class Sprite;
namespace Match {
class Team;
}
namespace Unit {
class TeamInfoUI;
}

/// Introduces the two teams and the park.
class MatchGameStartUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;

 private:
  struct TeamInfo {
    void Describe(Fields& f);
    void Apply(const Match::Team& team) const;

    Ref<Unit::TeamInfoUI> unit_teamInfo;
    Ref<Label> label_ModeInfo;
    Ref<Sprite> sprite_VersusRank, sprite_VersusRank_S;
  };

  bool IsShownIn(StateType state) const override;

  TeamInfo ui_AwayTeam, ui_HomeTeam;
  Ref<Label> label_StadiumName;
};
