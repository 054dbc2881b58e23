#pragma once

#include "ui/screens/UIBase.h"

class Label;
class PlayerBase;
class Sprite;

/// A small entry for a card that the user has already picked.
class EffectCardDraft_SE_SelectList : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Hides the entry if `player` is null.
  void Apply(const Ptr<PlayerBase>& player);

 private:
  Ref<Label> label_Name, label_Year;
  Ref<Sprite> sprite_YearBG;
};
