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

/// Announces the first of a team's substitutions, card against card.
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
