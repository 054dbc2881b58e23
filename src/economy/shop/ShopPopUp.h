#pragma once

#include "app/frame/AppScene.h"
#include "economy/shop/GoodsTypes.h"
#include "ui/boxes/NotOpenYet.h"

/// The shop, which opens over any scene.
// Partial: only the entry that other screens call.
class ShopPopUp {
 public:
  static void Open(GoodsCategory /*mainCategory*/, int /*subCategory*/ = 0) { ShowNotOpenYet(); }
  /// The shop does not open during a match.
  static bool IsOpenShopBySceneType() { return AppScene::sceneType() != SceneType::GamePlayScene; }
  // These act on a shop that is open.
  static void OpenCategory(GoodsCategory /*mainCategory*/, int /*subCategory*/ = 0) { SkipNotOpenYet(); }
  static void CloseBox() { SkipNotOpenYet(); }
  static void Check_EventGoods(int /*goodsID*/) { SkipNotOpenYet(); }
  static void Check_ChainGoods(int /*goodsID*/) { SkipNotOpenYet(); }
  static void Refresh_Mileage() { SkipNotOpenYet(); }
};
