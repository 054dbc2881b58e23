#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class GameSimulCardItem;
class Label;
namespace Match {
class Team;
}
namespace Unit {
class TeamInfoUI;
}

/// Announces a substitution by the cards of the player who goes out and the one who comes in. If a team makes several
/// at once, only the first is shown.
class GameSimulChangeViewUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;

 private:
  bool IsShownIn(StateType state) const override { return state == StateType::ChangePlayer; }
  void Apply() override;

  Ref<Label> label_Title;
  Ref<Unit::TeamInfoUI> unit_TeamInfo;
  Ref<GameSimulCardItem> item_OutPlayer, item_InPlayer;
};
