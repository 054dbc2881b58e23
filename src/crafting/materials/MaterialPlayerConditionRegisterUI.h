#pragma once

#include "cards/widgets/PlayerMaterialConditionUI.h"

/// Shows what a slot of a recipe asks of a card, if the user has no card that fits.
class MaterialPlayerConditionRegisterUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELD(unit_PlayerMaterialUI); }
  void Apply(const PlayerMaterial& material) { unit_PlayerMaterialUI->Apply(material); }

 private:
  Ref<Unit::PlayerMaterialConditionUI> unit_PlayerMaterialUI;
};
