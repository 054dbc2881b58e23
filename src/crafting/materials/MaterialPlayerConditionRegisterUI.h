#pragma once

#include "cards/widgets/PlayerMaterialConditionUI.h"

/// Shows the conditions of a slot for which the user has no card.
class MaterialPlayerConditionRegisterUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELD(unit_PlayerMaterialUI); }
  void Apply(const PlayerMaterial& material) { unit_PlayerMaterialUI->Apply(material); }

 private:
  Ref<Unit::PlayerMaterialConditionUI> unit_PlayerMaterialUI;
};
