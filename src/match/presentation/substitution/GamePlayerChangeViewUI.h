#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class GamePlayerChangeViewItem;
class Label;
namespace Match {
class Team;
}
namespace Unit {
class TeamInfoUI;
}

/// Announces the substitutions that were just made: at the top those of the team in the field, below them those of the
/// team at bat.
class GamePlayerChangeViewUI : public PlayScreen {
 public:
  void Describe(Fields& f) override { FIELDS(topTeam, botTeam); }

 private:
  struct ViewTeam {
    void Describe(Fields& f);
    /// Hidden for a team without changes.
    void Apply(const Match::Team& team) const;

    Ref<Object> widget_Object;
    Ref<Unit::TeamInfoUI> unit_TeamInfo;
    std::vector<Ref<GamePlayerChangeViewItem>> item_ViewItem;
  };

  bool IsShownIn(StateType state) const override { return state == StateType::ChangePlayer; }
  void Apply() override;

  ViewTeam topTeam, botTeam;
};
