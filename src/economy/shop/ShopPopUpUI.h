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

/// The shop's screen: its categories, their goods, and the buttons for offers that have boxes of their own.
class ShopPopUpUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;

  /// Shows the tab with goods for the club, if the user is in one.
  void ShowClubTab();
  void SelectTab(GoodsCategory category);
  /// Shows the tabs of the sub-categories, if the category has more than one.
  void ShowSubTabs(GoodsCategory category, const std::set<int>& subCategories, int selected);
  void ShowGoods(std::vector<Ptr<GoodsData>> goods);
  /// Shows the players on offer today beside the list, or hides them if `goods` is null.
  void SetTodayPlayerUI(const Ptr<GoodsData>& goods);
  /// Shows an empty list until the new one has come.
  void ClearGoods();
  /// Redraws the goods, and the marks on sub-categories that have a free one.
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
  void OnDestroy() override;

 private:
  void ShowAdvertWait();
  void ShowFreeMarks();

  std::vector<Ref<ShopTabUI>> tabs, subTabs;
  Ref<ScrollView> sv_ShopList;
  Ref<WrapContent> grid_ShopList;
  Ref<Label> label_EmptyList, label_ADBtn;
  Ref<Object> btn_AD;
  Ref<BannerLimitUI> uiLimitBanner;
  Ref<TodayPlayerCardUI> todayPlayerCardUI;
  std::vector<Ptr<GoodsData>> goods_;
  GoodsCategory category_{};
  /// True if the goods fit into one row, so that their tiles can be taller and say more.
  bool hasOneRow_ = false;
};
