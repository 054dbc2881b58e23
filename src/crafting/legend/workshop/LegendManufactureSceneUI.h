#pragma once

#include "crafting/legend/workshop/ManufactureMaterialUI.h"

class LegendPlayerInfoUI;

/// The workshop, where the user crafts a card. It shows the card's player and the recipe.
class LegendManufactureSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Legend::MaterialInfo& material, const Legend::CardInfo& card);

  Ref<ManufactureMaterialUI> materialUI;
  /// Called when the card becomes ready while its workshop is open.
  Callback<> onCompleted;

 protected:
  void OnUpdate() override;

 private:
  Ref<LegendPlayerInfoUI> playerInfoUI;
};
