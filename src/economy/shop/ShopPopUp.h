#pragma once

#include "economy/shop/GoodsTypes.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"

class ShopPopUpUI;
struct GoodsData;

/// The shop, which can open over any scene but a match. It asks the server for one category at a time.
class ShopPopUp : public Tracked {
 public:
  /// Opens the shop once the device's store has sent its prices. If the shop is open, it changes to that category.
  static void Open(GoodsCategory mainCategory, int subCategory = 0);
  /// Asks the question, and opens the shop at that category after a yes.
  static void Offer(const Text& question, GoodsCategory mainCategory, int subCategory = 0, const Text& title = {});
  /// False during a match. If the shop is open then, this also closes it.
  static bool IsOpenShopBySceneType();
  // These do nothing if the shop is closed.
  static void OpenCategory(GoodsCategory mainCategory, int subCategory = 0);
  /// Call this before the user goes to another scene from the shop: when they come back, the shop opens again.
  static void ReopenOnBack();
  static void CloseBox();
  /// Redraws the goods or the chain of packages, after the product's limit or time has changed.
  static void Check_EventGoods(int goodsID);
  static void Check_ChainGoods(int goodsID);

  /// Closes the shop without restoring the bars of the scene below it, because that scene and its bars are gone.
  static void Forget();

  explicit ShopPopUp(const Ref<ShopPopUpUI>& ui);
  GoodsCategory selGoodsCategory() const { return category_; }

  /// The open shop; null while it is closed.
  static inline std::unique_ptr<ShopPopUp> Inst;

 private:
  static void OnOpen(GoodsCategory mainCategory, int subCategory);

  void BorrowBars();
  void RegisterRefreshes();
  /// Asks for the goods of a new day, also for the boxes in front of the shop.
  void AskAgain();
  void OnClubChanged();
  /// Changes to the category; true if its offers open in a box of their own.
  bool ChangeCategory(GoodsCategory mainCategory, int subCategory);
  void OnClick_Toggle(GoodsCategory category);
  void OnClick_ChildToggle(int subCategory);
  void DisplayShopList();
  void ShowTodayPlayers();
  void Close();

  Ref<ShopPopUpUI> sceneUI;
  GoodsCategory category_ = GoodsCategory::Max;
  int subCategory_ = 0;
  MainTopUI::State topBar_;
  MainBottomUI::State bottomBar_;
};
