#pragma once

#include "app/frame/SceneType.h"
#include "economy/shop/offers/OfferQueue.h"
#include "social/events/BannerData.h"
#include "ui/boxes/PopupUI.h"

class Label;
class Picture;

/// Presents, unasked, the pictures that advertise offers for a scene; each leads to its own place.
class DirectChargeEventBoxUI : public PopupUI {
 public:
  /// `onEnd` follows when none is left.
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
