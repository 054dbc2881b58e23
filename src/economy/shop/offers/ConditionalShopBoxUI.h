#pragma once

#include "economy/shop/ShopOffers.h"
#include "ui/boxes/PopupUI.h"

class ChargeOfferUI;

/// Sells the offers that the user has unlocked in play, the best one first.
class ConditionalShopBoxUI : public PopupUI {
 public:
  /// Presents them unasked.
  static void Open();
  /// Whether this purchase was made here. It ends the offer.
  static bool CloseBox(int nItemUID);

  void Describe(Fields& f) override;
  void Init() override;
  /// Asks first, for a dismissed offer is gone.
  void OnClose() override;

 protected:
  void OnUpdate() override;

 private:
  void OnOpen();
  void OnClickBuy();
  void ApplyNextGoods();
  void Dismiss();

  Ref<ChargeOfferUI> offerUI;
  Ref<Object> settingUI;
  std::optional<ConditionalShopData> goodsInfo;
  /// The user has pressed buy on the offer that is shown.
  bool isClickOk = false;
  /// Its end is still to come.
  bool isRunning = false;
};
