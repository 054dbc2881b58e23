#pragma once

#include "economy/market/AuctionRecords.h"
#include "ui/boxes/PopupUI.h"

class Button;
class CardUI;
class Label;
class Sprite;
struct ItemData;
namespace Unit {
class ScrollViewUI;
}

/// Shows what the market itself pays for one of the user's listings, and the fee, which a coupon can lower.
class PlayerRecruitImmediateSalePopupUI : public PopupUI {
 public:
  /// Called with the quote, in which the coupon is already counted, and with the unique id of the coupon; 0 for none.
  using Sell = Callback<const Auction::EventSellInfo&, int>;

  static void Open(const Auction::EventSellInfo& quote, Sell onSell);

  void Describe(Fields& f) override;

 private:
  /// A null entry, which stands for using no coupon, and then the coupons that can be used, from the best one down.
  /// Empty if no coupon can be used.
  static std::vector<Ptr<ItemData>> CouponsFor(const Auction::EventSellInfo& quote);

  void Apply();
  void ShowFee();
  void FillCoupon(Object& row, int index);
  void OnClickTicket(const Ptr<ItemData>& coupon);
  void OnSelectTicket();
  void OnOk() override;

  Ref<CardUI> card;
  Ref<Label> label_BasePriceValue, label_BasicFeeTitle, label_BasicFeeValue, label_DCEventPercent, label_DCCouponChoice,
      label_FinalFeeValue, label_AcquisitionAmount;
  Ref<Label> label_CouponName;
  Ref<Sprite> sprite_CouponIcon;
  Ref<Object> go_DCEvent, go_Coupons;
  Ref<Button> button_Coupon;
  Ref<Unit::ScrollViewUI> scrollViewUI;

  Auction::EventSellInfo eventInfo;
  std::vector<Ptr<ItemData>> discountItemList;
  Ptr<ItemData> selectCoupon;
  Sell onSell;
};
