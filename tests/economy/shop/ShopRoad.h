#pragma once

#include "app/frame/GameSetting.h"
#include "economy/shop/ShopPopUp.h"
#include "economy/shop/tiles/ElementShop.h"
#include "engine/ui/WrapContent.h"
#include "platform/fakes/Fakes.h"
#include "tests/support/Road.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"

/// A signed-in user in the shop, with the fake store.
class ShopRoad : public Road {
 protected:
  ShopRoad() { Fakes::Install(); }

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

  void AnswerStore(const char* choice) {
    Until([&] { return driver.IsShown(choice); }, "the store");
    driver.Wait(0.3f);
    driver.Tap(choice);
  }
  void PayInStore() {
    driver.Tap("Btn_Buy");
    AnswerStore("Choice2");
  }
  bool Says(int text) {
    driver.Frames(2);
    return driver.Sees(Text(StringId{text}).str());
  }

  static int Owned(int itemID) { return ItemManager::Inst().GetItemCount(itemID); }
  static int64_t mileage() { return UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_MILEAGE); }
  static int64_t gold() { return UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_POINT); }
  static int64_t cash() { return UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_CASH); }
};
