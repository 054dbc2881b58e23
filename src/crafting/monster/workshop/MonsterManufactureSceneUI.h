/*
 * Declares the view of the workshop page, which holds widgets and callbacks but no copy of the
 * material info, so every change needs a new Apply.
 */
#pragma once

#include "ui/screens/UIBase.h"

class BackCardItem;
class Button;
class FrontCardItem;
class Label;
class MaterialPlayerItemUIs;
class PlayerMaterial;
class ToolTip;
struct MonsterMaterialInfo;
namespace Unit {
class PlayerRecordUI;
}

/// Both sides of a monster card, its player's abilities, and the cards from which it is made.
class MonsterManufactureSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const MonsterMaterialInfo& info);

  // Handed to the material list when Apply fills it, whereas onClickManufacture is looked up at
  // each click.
  Callback<const PlayerMaterial&> onClickMaterialCard;
  Callback<> onClickManufacture;

 private:
  void ApplyPlayerInfoUI(const MonsterMaterialInfo& info);
  void ApplyMaterialUI(const MonsterMaterialInfo& info);

  Ref<FrontCardItem> frontCard;
  Ref<BackCardItem> backCard;
  Ref<ToolTip> toolTip_SpecialFunc;
  // After Apply, exactly one of materialUI and go_Complete is active.
  Ref<Object> go_SpecialFunc, materialUI, go_Complete;
  Ref<Unit::PlayerRecordUI> recordUI;
  Ref<MaterialPlayerItemUIs> playerItems;
  Ref<Label> label_Need;
  Ref<Button> btn_Manufacture;
};
