#pragma once

#include "ui/screens/UIBase.h"

class Label;
class PlayerBase;
class Sprite;
struct EquipSetData;

/// A set of equipment has steps: the more of its pieces a card wears, the more bonuses it gets. This is the bonus of
/// one step, highlighted when the card has reached it.
class EquipSetStatIconItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const PlayerBase& player, const EquipSetData& set, int step);

 private:
  Ref<Label> label_Stat;
  Ref<Sprite> sprite_StatBG;
};

/// One set of equipment on a card: how many of its pieces are worn, and its steps.
class EquipSetDetailInfoItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Hides the widget if `set` is null.
  void Apply(const PlayerBase& player, const EquipSetData* set);

 private:
  Ref<Label> label_SetName, label_CurrCount, label_MaxCount;
  std::vector<Ref<EquipSetStatIconItemUI>> uiSetStatIcons;
};
