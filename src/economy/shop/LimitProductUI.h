#pragma once

#include "ui/screens/UI.h"
#include "ui/screens/UIBase.h"

class GoodsPriceUI;
class Label;
class PackageInfoUI;
class Picture;
class WithdrawalButton;
struct GoodsData;
namespace Unit {
class ItemUnitUI;
}

/// The product of a big sale, with its contents and the time left.
class LimitProductUI : public UIBase {
 public:
  /// Opens once the device's store has sent its prices.
  static void Open();

  void Describe(Fields& f) override;
  bool Shuts() override;

  void OnClick_Buy();
  void OnClick_Close() { Shuts(); }
  void OnClick_PlayerList();
  void OnClick_PackageList();

 protected:
  /// Opens this screen or a subclass of it. Each has a `UI` and a template of its own.
  static void OpenIn(UI slot, const char* path);
  virtual void Apply(const Ptr<GoodsData>& goods);
  void OnUpdate() override;

  Ref<Label> label_Title, label_Desc;

 private:
  void ShowItem();
  void ShowLimit();
  void ShowContents(bool isShown);
  void Refresh();
  void Hide();

  Ref<Picture> texture_ItemBG;
  Ref<Label> label_ItemName, label_BonusItemInfo, label_PurchaseLimit, label_Price_Desc, label_TimeLimit_Time,
      label_PackageList;
  Ref<Unit::ItemUnitUI> uiItem;
  Ref<GoodsPriceUI> priceUI;
  Ref<PackageInfoUI> goPackageGroup;
  Ref<Object> goItemGroup, btn_PlayerList, btn_PackageList;
  Ref<WithdrawalButton> group_Withdrawal;
  Ptr<GoodsData> m_goodsData;
};
