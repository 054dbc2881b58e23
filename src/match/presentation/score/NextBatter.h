#pragma once

class CardUI;
class Label;
namespace Match {
class Player;
}

/// A batter who is due up: his card, his place in the order, and what he has hit today.
struct NextBatter {
  void Describe(Fields& f);
  void Apply(const Match::Player& batter) const;

  Ref<CardUI> smallCardItem;
  Ref<Label> label_Record;
};
