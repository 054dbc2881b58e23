#pragma once

#include "app/frame/SceneType.h"
#include "economy/events/BannerData.h"
#include "economy/shop/offers/OfferQueue.h"
#include "ui/boxes/PopupUI.h"

class Label;
class Picture;

/// Shows the pictures that advertise offers in a scene, one after the other. The box opens by itself, and each picture
/// leads to its offer.
class DirectChargeEventBoxUI : public PopupUI {
 public:
  /// Calls `onEnd` when there is nothing left to show.
  static void Open(SceneType scene, int subScene, Callback<> onEnd);

  void Describe(Fields& f) override;
  void OnClose() override;
  void OnClickBuy();
  void OnClickDisable();

 private:
  void ApplyNextGoods();

  Ref<Picture> texture_Image;
  OfferQueue<BannerData> goods;
  Callback<> onEnd_;
};
