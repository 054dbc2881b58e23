#pragma once

#include "economy/shop/GoodsTypes.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"

class ShopPopUpUI;
struct GoodsData;

/// The shop, which opens over any scene but a match. It asks the server for one category at a time.
class ShopPopUp : public Tracked {
 public:
  /// Once the store has named its prices. A shop that is open changes to that category.
  static void Open(GoodsCategory mainCategory, int subCategory = 0);
  /// A yes to the question opens it there.
  static void Offer(const Text& question, GoodsCategory mainCategory, int subCategory = 0, const Text& title = {});
  /// False during a match, where an open shop closes.
  static bool IsOpenShopBySceneType();
  // These act on a shop that is open.
  static void OpenCategory(GoodsCategory mainCategory, int subCategory = 0);
  /// Before the user goes to another scene, from which he will come back.
  static void ReopenOnBack();
  static void CloseBox();
  /// The product's limits or times have changed.
  static void Check_EventGoods(int goodsID);
  static void Check_ChainGoods(int goodsID);

  /// The shop went with the scene below it, whose bars are gone too.
  static void Forget();

  explicit ShopPopUp(const Ref<ShopPopUpUI>& ui);
  GoodsCategory selGoodsCategory() const { return category_; }

  /// The current one; empty while the shop is closed.
  static inline std::unique_ptr<ShopPopUp> Inst;

 private:
  static void OnOpen(GoodsCategory mainCategory, int subCategory);

  void BorrowBars();
  void RegisterRefreshes();
  /// A new day has other goods, also in the boxes above the shop.
  void AskAgain();
  /// True for offers that come up in a box of their own.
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
