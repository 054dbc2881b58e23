#pragma once

#include "ui/boxes/PopupUI.h"

class GoodsPriceUI;
class Grid;
class Label;
class MonthlyPassItemUI;
class PackageInfoUI;
class ScrollView;
class WithdrawalButton;
struct GoodsData;

/// Sells the passes that last a month, and shows what the selected one contains.
class MonthlyPassBoxUI : public PopupUI {
 public:
  /// Opens once the device's store has sent its prices.
  static void Open();

  void Describe(Fields& f) override;
  void OnClickBuy();

 private:
  static void OnOpen();
  void Apply();
  void OnClickItem(int tag);
  void ShowContents(const Ptr<GoodsData>& goods);
  Ptr<GoodsData> SelectedGoods() const;

  Ref<ScrollView> uiScroll;
  Ref<Grid> uiGrid;
  Ref<Object> item;
  std::vector<Ref<MonthlyPassItemUI>> lstMonthlyItem;
  Ref<Label> label_PassDesc, label_PackageDesc;
  Ref<PackageInfoUI> packageInfoUI;
  Ref<GoodsPriceUI> priceUI;
  Ref<WithdrawalButton> withdrawalGroup;
  int selectTag = -1;
};
