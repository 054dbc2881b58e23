#pragma once

#include "match/presentation/intro/LineupPanel.h"

class CardUI;
class MatchStartLineupItem;

/// The batting order of the team that bats first. A highlight moves down the list, and beside it stands the card of the
/// batter whom it has reached.
class MatchOffenceLineupUI : public LineupPanel {
 public:
  void Describe(Fields& f) override;
  void Init() override;

 private:
  bool IsShownIn(StateType state) const override { return state == StateType::AttackLineupInfo; }
  void Apply() override;
  void NextSelect();

  std::vector<Ref<MatchStartLineupItem>> item_lineupPlayers;
  Ref<MatchStartLineupItem> item_Pitcher;
  Ref<CardUI> frontCard;
  int selectedIDx = 0;
};
