#pragma once

#include "ui/screens/UIBase.h"

enum class ShopOptionFilterType : int;
class Label;
class SelectOptionProductItemUI;
class Sprite;
struct GoodsData;
namespace Unit {
class ItemUnitUI;
}

/// Sells card packs for which the buyer chooses options, such as the league from which the players come. The price
/// depends on the options. They are kept in the product, and sent with the purchase.
class ShopOptionProductBoxUI : public UIBase {
 public:
  static void Open(const Ptr<GoodsData>& data);
  static void Close();

  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override { m_goodsData = nullptr; }
  bool Shuts() override;

  void OnClick_Buy();
  void OnClick_Close() { Shuts(); }

 private:
  void Apply(const Ptr<GoodsData>& goods);
  void SetBonusInfo();
  void OnClick_SelectOption(ShopOptionFilterType filter, int index);
  void ShowChoice();
  /// For instance "League: Sunrise · Division: Any · Position: Pitcher · Overall 70–74".
  std::string ChosenOptions() const;

  Ref<Label> label_ItemName, label_Desc, label_Bonus, label_Quetion, label_OptionItemName, label_FinalCost,
      label_RealCost;
  Ref<Unit::ItemUnitUI> itemUI;
  Ref<Sprite> sprite_CostIcon;
  Ref<Object> go_RealCost;
  /// The choices, indexed by `ShopOptionFilterType`.
  std::vector<Ref<SelectOptionProductItemUI>> rows;
  Ptr<GoodsData> m_goodsData;
};
