#pragma once

#include "ui/screens/UIBase.h"

class Label;
class PlayerBase;
class Sprite;
struct EquipSetData;

/// The bonus of one step of a set, highlighted when the card has reached that step.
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
