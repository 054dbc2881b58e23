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

/// Shows the recipe of a card and what is missing; then the time until the card is ready; and finally the button to
/// collect it.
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
  /// The price of the contract, an item that every recipe needs and that only the shop sells.
  Ref<GoodsPriceUI> priceUI;
  Ref<Object> go_Notice;
  Ref<ADButtonUI> btn_AD;
};
