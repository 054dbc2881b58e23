#pragma once

#include "app/helpers/ExpireTimer.h"
#include "economy/shop/GoodsTypes.h"

/// One of the amounts in which a product is sold, with its price.
struct GoodsSlotData {
  bool hasBonusItem() const { return bonusItemUID >= 1 && bonusCount > 0; }

  int saleCount = 0, salePrice = 0;
  /// The price before a discount; 0 if there is no discount. For products of the device's store, it is the row of the
  /// usual price in `ChargeTBL`.
  int realPrice = 0;
  int bonusItemUID = 0, bonusCount = 0, bonusMileage = 0;
};

/// One product of the shop, as the server describes it.
struct GoodsData {
  static constexpr int slotMaxCount = 3;

  bool IsFree() const { return eventType >= GoodsEventType::Free_Player && eventType <= GoodsEventType::Free_Item; }
  bool IsAgent() const { return eventType == GoodsEventType::Agent; }
  /// True if the user can claim the product for free now.
  bool GetFreeState() const { return isBelowLimit() && expireTimer.isExpire(); }
  bool isBelowLimit() const { return limitNowCount < limitCount; }
  /// True for products that are free again after a while.
  bool hasCoolDown() const { return IsFree() || eventType == GoodsEventType::Free_AD; }
  bool isCounted() const {
    return eventType == GoodsEventType::TotalCount || eventType == GoodsEventType::PersonalCount;
  }
  /// True if the product is sold out, or if this user can't buy it again.
  bool isLimitReached() const { return isCounted() && !isBelowLimit(); }
  bool isSaleOver() const { return eventType == GoodsEventType::Period && expireTimer.isExpire(); }

  int goodsID = 0;
  GoodsCategory category = GoodsCategory::Max;
  int subCategory = -1;
  GoodsBuyMethod buyMethod = GoodsBuyMethod::None;
  /// `chargeTag` is the row of a monthly pass, the number of a welcome package's picture, or the discount of a big sale
  /// in percent.
  int itemUID = 0, chargeID = 0, chargeTag = 0;
  GoodsTagType tagType = GoodsTagType::None;
  std::string tagText, tagTitle;
  bool isBackground = false;
  uint8_t backGroundType = 0;
  int order = 0;
  GoodsEventType eventType = GoodsEventType::None;
  int limitCount = 0, limitNowCount = 0, limitCount2 = 0, limitNowCount2 = 0;
  /// Runs until the sale ends, until the product is free again, or until a card agent (`MegaCardDraft`) leaves or comes
  /// back.
  ExpireTimer expireTimer;
  GoodsState goodsState = GoodsState::None;
  bool isPurchase = false, isNotice = false, isShowDate = false;
  std::vector<GoodsSlotData> slotData;
  int selSlotIndex = 0;
  std::array<uint8_t, 4> selOption{0, 0, 0, 1};
  int clubLevel = 0;
};

/// The marks on one tab of the shop, indexed by `EventTagType`.
struct GoodsEventInfo {
  uint8_t category = 0;
  std::array<uint8_t, ToInt(EventTagType::MAX)> eventList{};
};
