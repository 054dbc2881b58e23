#pragma once

#include "cards/widgets/PlayerMaterialConditionUI.h"

/// Spells out the conditions of a slot that none of the user's cards meets.
class MaterialPlayerConditionRegisterUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELD(unit_PlayerMaterialUI); }
  void Apply(const PlayerMaterial& material) { unit_PlayerMaterialUI->Apply(material); }

 private:
  Ref<Unit::PlayerMaterialConditionUI> unit_PlayerMaterialUI;
};
