#pragma once

#include "ui/screens/UIBase.h"

class CardUI;
class Label;
class ProgressBar;
namespace Match {
class Player;
}
namespace Unit {
class PlayerBaseUI;
}

/// A pitcher's card with his stamina and the number of his pitches.
class MatchPitcherSituationItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::Player& player);

 private:
  Ref<Unit::PlayerBaseUI> unit_PlayerBase;
  Ref<ProgressBar> progress_Stamina;
  Ref<Label> label_BallCount;
  Ref<CardUI> smallCard;
};
