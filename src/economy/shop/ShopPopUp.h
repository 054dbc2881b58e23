#pragma once

#include "app/frame/AppScene.h"
#include "app/frame/NotOpenYet.h"
#include "economy/shop/GoodsTypes.h"

/// The shop, which opens over any scene.
class ShopPopUp {
 public:
  static void Open(GoodsCategory /*mainCategory*/, int /*subCategory*/ = 0) { ShowNotOpenYet(); }
  /// The shop does not open during a match.
  static bool IsOpenShopBySceneType() { return AppScene::sceneType() != SceneType::GamePlayScene; }
  // These act on a shop that is open.
  static void OpenCategory(GoodsCategory /*mainCategory*/, int /*subCategory*/ = 0) {}
  static void CloseBox() {}
  static void Check_EventGoods(int /*goodsID*/) {}
  static void Check_ChainGoods(int /*goodsID*/) {}
  static void Refresh_Mileage() {}
};
