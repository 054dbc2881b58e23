#pragma once

#include "ui/screens/UIBase.h"

class Label;
class PlayerBase;
class Sprite;

/// One of the cards that were picked already.
class EffectCardDraft_SE_SelectList : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Hidden without a card.
  void Apply(const Ptr<PlayerBase>& player);

 private:
  Ref<Label> label_Name, label_Year;
  Ref<Sprite> sprite_YearBG;
};
