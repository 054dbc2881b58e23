#pragma once

#include "team/recipes/PlayerMaterialConditionUI.h"

/// Shows the conditions that a card has to meet for a recipe's slot. It appears when the user has no such card.
class MaterialPlayerConditionRegisterUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELD(unit_PlayerMaterialUI); }
  void Apply(const PlayerMaterial& material) { unit_PlayerMaterialUI->Apply(material); }

 private:
  Ref<Unit::PlayerMaterialConditionUI> unit_PlayerMaterialUI;
};
