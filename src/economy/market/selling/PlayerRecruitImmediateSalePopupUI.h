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

/// What the market itself pays for a listed card, less a fee that a coupon lowers.
class PlayerRecruitImmediateSalePopupUI : public PopupUI {
 public:
  /// Gets the quote with the coupon worked in, and the unique id of the coupon or 0.
  using Sell = Callback<const Auction::EventSellInfo&, int>;

  static void Open(const Auction::EventSellInfo& quote, Sell onSell);

  void Describe(Fields& f) override;

 private:
  /// The best first. Empty when none may be used; else the first entry is null, for none.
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
