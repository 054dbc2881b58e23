#pragma once

#include "economy/shop/ShopOffers.h"
#include "ui/boxes/PopupUI.h"

class ChargeOfferUI;

/// Sells the offers that the user has unlocked by achieving something in the game, the best one first.
class ConditionalShopBoxUI : public PopupUI {
 public:
  /// Does nothing if there is no offer, or if no offer may be presented now.
  static void Open();
  /// If the user has bought this item in the box, ends the offer and returns true.
  static bool CloseBox(int nItemUID);

  void Describe(Fields& f) override;
  void Init() override;
  /// Asks the user first, because a dismissed offer does not come back.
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
  /// True if the user has pressed the buy button for the current offer.
  bool isClickOk = false;
  /// True until the current offer's time has run out.
  bool isRunning = false;
};
