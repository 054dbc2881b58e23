#pragma once

#include "cards/PlayerMaterial.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "ui/screens/UIBase.h"

class SmallCardItem;
namespace Unit {
class PlayerMaterialConditionUI;
}

/// One player slot of a recipe: what it asks for, or the card that was put into it.
class MaterialPlayerItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  /// Null, and a slot that asks for nothing, hide it.
  void Apply(const PlayerMaterial* material);
  /// After the user's cards have changed.
  void Refresh() { ApplyRegisterUI(playerMaterial.registerState()); }

  void OnClickMaterialCard();

  /// Not for a slot that is filled.
  Callback<const PlayerMaterial&> onClickMaterialCard;

 private:
  void ApplyCardTypeUI();
  void SetSmallCardUI();
  void ApplyRegisterUI(PlayerMaterial::RegisterState state);

  PlayerMaterial playerMaterial;
  Ref<SmallCardItem> smallCardUI;
  Ref<Unit::PlayerMaterialConditionUI> unit_playerMaterialUI;
  Ref<Object> go_ConditionGroup, go_Notice;
  Ref<Sprite> sprite_RegisterState;
  Ref<Label> label_RegisterState;
};
