#pragma once

#include "league/MatchTypes.h"

class Label;
class Sprite;
namespace Match {
class GameScore;
}

/// Names a half-inning: its number, and an arrow up for the top or down for the bottom.
struct InningTitle {
  void Describe(Fields& f);
  void Apply(int inning, Match::InningType half) const;
  /// Names the half-inning after the one on the board.
  void ApplyNext(const Match::GameScore& score) const;

  Ref<Label> label_Inning;
  Ref<Sprite> sprite_TopInning, sprite_BotInning;
};
