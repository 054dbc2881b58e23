#pragma once

#include "match/core/GameSituationType.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;
namespace Match {
struct GameSituationInfo;
}
namespace Unit {
class PlayerBaseUI;
}

/// One line of the play-by-play: the player, and what he did, on a mark in the colour of that kind of play.
class MatchSituationInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::GameSituationInfo& info);
  /// Shows the mark alone; `extraValue` is the runs batted in.
  void SetSituation(Match::GameSituationType res, int extraValue);

 private:
  Ref<Unit::PlayerBaseUI> uiPlayerBase;
  Ref<Sprite> sprite_Color;
  Ref<Label> label_Result;
};
