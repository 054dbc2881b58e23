#pragma once

#include "ui/screens/UIBase.h"

class ADButtonUI;
class Button;
class GoodsPriceUI;
class Label;
class MaterialPlayerItemUIs;
class MaterialTrophyItemUI;
class PlayerMaterial;
namespace Legend {
struct CardInfo;
struct MaterialInfo;
}  // namespace Legend

/// The recipe of a card and what it still lacks; then the time until it is made; and at last the button to collect it.
class ManufactureMaterialUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Legend::MaterialInfo& material, const Legend::CardInfo& card);

  Callback<const PlayerMaterial&> onClickMaterialCard;
  Callback<> onClickManufacture, onClickComplete, onClickAD;

 protected:
  void OnUpdate() override;

 private:
  void ApplyRecipe(const Legend::MaterialInfo& material);
  void ShowTimeLeft(const Legend::CardInfo& card);
  void OnClickShop();

  int legendUID = 0;
  Ref<Object> go_MaterialGroup, go_ManufactureGroup, go_CompleteGroup;
  Ref<Label> label_Duration, label_Need, label_Time, label_CashCount;
  std::vector<Ref<MaterialTrophyItemUI>> lstTrophyUI;
  Ref<MaterialTrophyItemUI> itemUI;
  Ref<MaterialPlayerItemUIs> playerItems;
  Ref<Button> button_Manufacture, button_Shop;
  /// Of the contract, which only the shop has.
  Ref<GoodsPriceUI> priceUI;
  Ref<Object> go_Notice;
  Ref<ADButtonUI> btn_AD;
};
