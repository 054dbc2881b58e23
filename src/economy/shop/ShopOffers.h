#pragma once

#include "app/helpers/ExpireTimer.h"
#include "economy/shop/GoodsTypes.h"

class Texture;
struct ItemTBLData;
struct PaymentTemplateData;
struct RulePackageData;

/// An item, perhaps with a bonus, that is sold for real money for a limited time.
struct ChargeOffer {
  virtual ~ChargeOffer() = default;
  bool isExpire() const { return expireTimer.isExpire(); }
  bool isExistBonus() const { return bonusItemUID > 0; }
  const ItemTBLData* itemData() const;
  const ItemTBLData* bonusItemData() const;
  /// The contents of a package, which can depend on the user's team; null if the item isn't a package.
  const RulePackageData* packageItemData() const;
  /// The offer's picture and texts; null if the table has none.
  virtual const PaymentTemplateData* look() const = 0;
  /// Null if the offer has no picture.
  Ptr<Texture> GetTexture() const;

  int itemID = 0, itemCount = 0, chargeID = 0;
  int bonusItemUID = 0, bonusCount = 0, bonusMileage = 0;
  ExpireTimer expireTimer;
};

/// An offer that the server announces at login, and that shows when the user enters a certain scene.
struct DirectBannerData : ChargeOffer {
  const PaymentTemplateData* look() const override;
  bool isCounted() const {
    return eventType == GoodsEventType::TotalCount || eventType == GoodsEventType::PersonalCount;
  }

  int uIDx = 0, bannerUID = 0, goodsID = 0;
  int16_t openSceneCode = 0, openSceneSubCode = 0;
  GoodsEventType eventType = GoodsEventType::None;
  int remainCount = 0, remainMaxCount = 0;
};

/// An offer that the user has earned by something they have achieved in play.
struct ConditionalShopData : ChargeOffer {
  const PaymentTemplateData* look() const override;

  int orderNo = 0, conditionalShopUID = 0;
};
