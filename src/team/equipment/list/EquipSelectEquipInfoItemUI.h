#pragma once

#include "ui/screens/UIBase.h"

class EquipBase;
class Label;
class Sprite;
namespace Unit {
class ItemUnitUI;
}

/// One piece of the user's equipment in a list. It shows a description while the user's finger stays on it.
class EquipSelectEquipInfoItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<EquipBase>& eqBase);
  void SetSelected(bool bActive);

  Callback<Ptr<EquipBase>> onSelectEquip;

 private:
  void OnPressEquipTooltip();
  void OnReleaseEquipTooltip();
  void OnClickEquipSelect();

  Ref<Unit::ItemUnitUI> uiItemUnit;
  Ref<Label> label_EquipName, label_EquipStat;
  Ref<Sprite> sprite_SelectedBG, sprite_SetMark;
  Ref<Object> goRootTooltip;
  Ptr<EquipBase> equipBase;
};
