#pragma once

#include "ui/screens/UIBase.h"

class CardUI;
class Label;
class MatchSituationInfoUI;
class Sprite;
namespace Match {
class Player;
}
namespace Unit {
class PlayerBaseUI;
class PlayerRecordUI;
}  // namespace Unit

/// A batter's card with his record, how he has done today, and what strengthens him.
class MatchBatterSituationItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::Player& player);

 private:
  void ApplySkill(const Match::Player& player);

  Ref<Unit::PlayerBaseUI> unit_PlayerBase;
  Ref<Unit::PlayerRecordUI> unit_Record;
  /// The batter's latest play.
  Ref<MatchSituationInfoUI> item_Situation;
  Ref<Sprite> item_Skill, item_SetEquip;
  Ref<Label> label_Bat;
  Ref<CardUI> smallCard;
};
