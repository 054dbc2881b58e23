#pragma once

#include "app/frame/SceneType.h"
#include "economy/shop/ShopOffers.h"
#include "economy/shop/offers/OfferQueue.h"
#include "ui/boxes/PopupUI.h"

class ChargeOfferUI;
class Label;

/// Opens by itself when the user enters a scene for which the server has announced offers, and sells these for real
/// money.
class DirectlyChargeBuyEventBoxUI : public PopupUI {
 public:
  /// Calls `onEnd` when there is nothing left to show.
  static void Open(SceneType scene, int subScene, Callback<> onEnd);

  void Describe(Fields& f) override;
  void Init() override;
  void OnClose() override;
  void OnClickDisable();

 protected:
  void OnUpdate() override;

 private:
  void OnOpen();
  void OnClickBuy();
  void ApplyNextGoods();
  void End();
  void SetRemain(const DirectBannerData& offer);
  bool isTimed() const { return goods.current && goods.current->eventType == GoodsEventType::Period; }

  Ref<ChargeOfferUI> offerUI;
  Ref<Object> settingUI, go_RemainGroup;
  Ref<Label> label_RemainType, label_RemainValue;
  OfferQueue<DirectBannerData> goods;
  Callback<> onEnd_;
};
