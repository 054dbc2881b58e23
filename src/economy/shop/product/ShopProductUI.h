#pragma once

#include "ui/boxes/PopupUI.h"

class Element_PriceSlot;
class Label;
class WithdrawalButton;
struct GoodsData;
namespace Unit {
class ItemUnitUI;
}

/// Shows a product with its prices, and asks the user whether to buy it.
class ShopProductUI : public PopupUI {
 public:
  using OnBuy = Callback<const Ptr<GoodsData>&>;

  /// `onClickBuy` is called after the popup has closed. It gets the product, in which `selSlotIndex` is the amount that
  /// the user has chosen. By default, the product is bought.
  static Ref<ShopProductUI> Open(const Ptr<GoodsData>& data, OnBuy onClickBuy = {});
  static void Close();

  void Describe(Fields& f) override;
  void Clear() override { m_goodsData = nullptr; }

  void OnClick_Buy();
  void OnClick_Cancel() { OnClose(); }

 private:
  void Apply(const Ptr<GoodsData>& goods);
  void OnClickSlot(int slotIndex);

  Ref<Label> label_ItemName, label_Desc, label_Contents, label_Quetion;
  Ref<Unit::ItemUnitUI> itemUI;
  std::vector<Ref<Element_PriceSlot>> slotList;
  Ref<WithdrawalButton> group_Withdrawal;
  Ptr<GoodsData> m_goodsData;
  OnBuy onClickBuy_;
};
