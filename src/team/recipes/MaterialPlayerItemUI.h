#pragma once

#include "cards/recipes/PlayerMaterial.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "ui/screens/UIBase.h"

class SmallCardItem;
namespace Unit {
class PlayerMaterialConditionUI;
}

/// One player slot of a recipe: what it needs, or the card that the user has put into it.
class MaterialPlayerItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  /// Hides the widget if `material` is null, or if the slot needs nothing.
  void Apply(const PlayerMaterial* material);
  /// Call this when the user's cards have changed.
  void Refresh() { ApplyRegisterUI(playerMaterial.registerState()); }

  void OnClickMaterialCard();

  /// Called when the user taps the slot, unless it is filled.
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
