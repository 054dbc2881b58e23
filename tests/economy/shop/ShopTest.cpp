#include "cards/CardManager.h"
#include "economy/items/ItemManager.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/ShopPopUp.h"
#include "economy/shop/tiles/ElementShop.h"
#include "engine/ui/WrapContent.h"
#include "platform/bench/Bench.h"
#include "platform/bench/BenchStore.h"
#include "shell/bars/MainTopUI.h"
#include "standin/adverts/Adverts.h"
#include "tests/support/Road.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "user/UserBase.h"

using namespace testing;

namespace {

/// A signed-in user in the shop, with the bench's store.
class ShopRoad : public Road {
 protected:
  ShopRoad() { Bench::Install(); }

  void OpenShop() {
    SignIn();
    UntilAnswered();
    Tap("Btn_Shop");
    Until([] { return bool(ShopPopUp::Inst); }, "the shop");
    UntilAnswered();
    driver.Wait(0.3f);
  }
  void Choose(GoodsCategory category, int subCategory = 0) {
    Tap(Format("tabs.{0}/Tab", ToInt(category)));
    if (driver.IsShown(Format("subTabs.{0}", subCategory))) Tap(Format("subTabs.{0}/Tab", subCategory));
  }
  /// Scrolls to the product's tile and taps it.
  void TapGoods(int goodsID) {
    auto grid = driver.Get<WrapContent>("grid_ShopList");
    for (int i = 0; i < grid->count(); ++i) {
      grid->JumpTo(i);
      driver.Frames(2);
      Ref<ElementShop> tile = grid->RowOf(i)->GetInChildren<ElementShop>();
      if (tile->goodsID() == goodsID) return Tap(tile->object());
    }
    FAIL() << "no tile of " << goodsID;
  }

  static int64_t gold() { return UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_POINT); }
  static int64_t cash() { return UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_CASH); }
};

TEST_F(ShopRoad, EveryCategoryHasGoods) {
  OpenShop();
  for (int category = 0; category <= ToInt(GoodsCategory::Charge); ++category) {
    for (int sub : {0, 1}) {
      SCOPED_TRACE(NameOf(GoodsCategory(category)));
      Choose(GoodsCategory(category), sub);
      if (sub == 1 && !driver.IsShown("subTabs.1")) continue;
      EXPECT_GT(driver.Get<WrapContent>("grid_ShopList")->count(), 0);
      SavePictures(Format("Shop{0}{1}", category, sub));
    }
  }
  driver.Back();
  EXPECT_FALSE(ShopPopUp::Inst);
  EXPECT_FALSE(MainTopUI::GetState().isActive);
}

}  // namespace
