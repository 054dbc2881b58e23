#pragma once

#include "economy/shop/GoodsTypes.h"
#include "ui/screens/UIBase.h"

class BannerLimitUI;
class Label;
class ScrollView;
class ShopTabUI;
class TodayPlayerCardUI;
class WrapContent;
struct BannerSpacialData;
struct GoodsData;

/// The shop's screen: its categories, their goods and the ways to the offers with boxes of their own.
class ShopPopUpUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;
  bool Shuts() override;

  void SelectTab(GoodsCategory category);
  /// Only a category with several has tabs for them.
  void ShowSubTabs(GoodsCategory category, const std::set<int>& subCategories, int selected);
  void ShowGoods(std::vector<Ptr<GoodsData>> goods);
  /// Beside the list; null hides them.
  void SetTodayPlayerUI(const Ptr<GoodsData>& goods);
  /// Until the list has come.
  void ClearGoods();
  /// Shows the same goods as they are now.
  void RefreshGoods();
  void AdjustEventTag();
  void ApplyAdvertisement(bool isOffered);
  void SetSpacialShop(const Ptr<BannerSpacialData>& data);

  void OnClick_Offers(GoodsCategory category);
  void OnClick_UserPackage();
  void OnClick_ItemProb();
  void OnClickBingo();

  Callback<GoodsCategory> onClick_Toggle, onClick_Offers;
  Callback<int> onClick_ChildToggle;
  Callback<> onClick_Close;

 protected:
  void OnUpdate() override;

 private:
  void ShowAdvertWait();

  std::vector<Ref<ShopTabUI>> tabs, subTabs;
  Ref<ScrollView> sv_ShopList;
  Ref<WrapContent> grid_ShopList;
  Ref<Label> label_EmptyList, label_ADBtn;
  Ref<Object> btn_AD;
  Ref<BannerLimitUI> uiLimitBanner;
  Ref<TodayPlayerCardUI> todayPlayerCardUI;
  std::vector<Ptr<GoodsData>> goods_;
  /// So few that each can say more.
  bool hasOneRow_ = false;
};
