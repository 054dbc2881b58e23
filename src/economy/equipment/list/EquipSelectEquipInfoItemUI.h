#pragma once

#include "ui/screens/UIBase.h"

class EquipBase;
class Label;
class Sprite;
namespace Unit {
class ItemUnitUI;
}

/// One of the user's pieces in a list. While held, it shows a description.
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
