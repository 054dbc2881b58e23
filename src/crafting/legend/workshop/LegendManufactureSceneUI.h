#pragma once

#include "crafting/legend/workshop/ManufactureMaterialUI.h"

class LegendPlayerInfoUI;

/// The workshop of one card: who it will be, and what it takes.
class LegendManufactureSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Legend::MaterialInfo& material, const Legend::CardInfo& card);

  Ref<ManufactureMaterialUI> materialUI;
  /// The card was made while its workshop was open.
  Callback<> onCompleted;

 protected:
  void OnUpdate() override;

 private:
  Ref<LegendPlayerInfoUI> playerInfoUI;
};
