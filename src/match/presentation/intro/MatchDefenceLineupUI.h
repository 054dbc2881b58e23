#pragma once

#include "match/presentation/intro/LineupPanel.h"

class CardUI;

/// The team that takes the field first, each card where its player stands.
class MatchDefenceLineupUI : public LineupPanel {
 public:
  void Describe(Fields& f) override;

 private:
  bool IsShownIn(StateType state) const override { return state == StateType::DefenseLineupInfo; }
  void Apply() override;

  /// The cards, by `PlayerPosition`.
  std::vector<Ref<CardUI>> smallCards;
};
