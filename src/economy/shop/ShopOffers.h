#pragma once

#include "app/helpers/ExpireTimer.h"
#include "economy/shop/GoodsTypes.h"

struct ItemTBLData;

/// An item, perhaps with a bonus, that is offered for real money for a limited time.
struct ChargeOffer {
  bool isExpire() const { return expireTimer.isExpire(); }
  bool isExistBonus() const { return bonusItemUID > 0; }
  const ItemTBLData* itemData() const;
  const ItemTBLData* bonusItemData() const;

  int itemID = 0, itemCount = 0, chargeID = 0;
  int bonusItemUID = 0, bonusCount = 0, bonusMileage = 0;
  ExpireTimer expireTimer;
};

/// An offer that is announced at login and shown on entering a scene.
struct DirectBannerData : ChargeOffer {
  int uIDx = 0, bannerUID = 0, goodsID = 0;
  int16_t openSceneCode = 0, openSceneSubCode = 0;
  GoodsEventType eventType = GoodsEventType::None;
  int remainCount = 0, remainMaxCount = 0;
};

/// An offer that the user has earned by meeting a condition in play.
struct ConditionalShopData : ChargeOffer {
  int orderNo = 0, conditionalShopUID = 0;
};
