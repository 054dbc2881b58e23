/*
 * Shows what the market pays for one card and lets a coupon lower the fee. Open copies the quote
 * into the popup, and Apply fills in what no coupon changes. Apply then ends in
 * OnClickTicket(nullptr), so the first display takes the same path as a click in the coupon list:
 * store the choice, close the list, call ShowFee. ShowFee writes the coupon's percentage into
 * eventInfo, and OnOk passes on that same eventInfo, so the amounts shown and the quote handed to
 * the callback come from one record.
 */
#include "team/recruit/selling/PlayerRecruitImmediateSalePopupUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerFactory.h"
#include "cards/widgets/CardUI.h"
#include "economy/market/MarketTables.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/recruit/selling/DiscountTicketListItem.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemManager.h"
#include "user/items/ItemTBL.h"

TEMPLATE("PlayerRecruit/PlayerRecruitImmediateSalePopupUI", PlayerRecruitImmediateSalePopupUI)

using namespace Manage::Utility;

void PlayerRecruitImmediateSalePopupUI::Open(const Auction::EventSellInfo& quote, Sell onSell) {
  auto popup = MainUI::ActiveUI<PlayerRecruitImmediateSalePopupUI>(UI::PlayerRecruitImmediateSalePopupUI,
                                                                   "PlayerRecruit/PlayerRecruitImmediateSalePopupUI");
  // Without a popup nothing is stored, so onSell is dropped and never called.
  if (!popup) return;
  popup->eventInfo = quote;
  popup->onSell = std::move(onSell);
  popup->Apply();
}

void PlayerRecruitImmediateSalePopupUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(card, label_BasePriceValue, label_BasicFeeTitle, label_BasicFeeValue, label_DCEventPercent,
         label_DCCouponChoice, label_CouponName, sprite_CouponIcon, label_FinalFeeValue, label_AcquisitionAmount,
         go_DCEvent, go_Coupons, button_Coupon, scrollViewUI);
  METHOD(OnOk);
  METHOD(OnSelectTicket);
}

std::vector<Ptr<ItemData>> PlayerRecruitImmediateSalePopupUI::CouponsFor(const Auction::EventSellInfo& quote) {
  auto termsOf = [](const Ptr<ItemData>& coupon) { return MarketCouponTBL::GetData(coupon->nItemID); };
  auto coupons = ItemManager::Inst().GatherItemByEffCategory(ITEM_EFFECT_CATEGORY::DiscountTicket);
  // Drops coupons without a table row and those whose basePrice is below the quote: at a
  // priceScout of 1000, a basePrice of 1000 stays and 999 goes. This has to run before the sort,
  // which reads the terms without a null check.
  std::erase_if(coupons, [&](const Ptr<ItemData>& coupon) {
    return !termsOf(coupon) || termsOf(coupon)->basePrice < quote.priceScout;
  });
  // The greater percentage comes first, and among equal ones the greater basePrice: (30, 500),
  // then (20, 900), then (20, 500). Full ties keep the order in which the item manager returned
  // them.
  std::ranges::stable_sort(coupons, std::greater(), [&](const Ptr<ItemData>& coupon) {
    return std::pair(termsOf(coupon)->discountPercent, termsOf(coupon)->basePrice);
  });
  // The null entry goes in last because the filter and the sort both read the item behind each
  // pointer. An empty list stays empty, which Apply and ShowFee take to mean that there is nothing
  // to choose.
  if (!coupons.empty()) coupons.insert(coupons.begin(), nullptr);
  return coupons;
}

void PlayerRecruitImmediateSalePopupUI::Apply() {
  constexpr StringId kUsualFee{933177};
  const Auction::DefaultInfo& sold = eventInfo.playerInfo;
  card->Apply(PlayerFactory::BuildNewCard(sold.playerID, sold.enchant, sold.rank));
  UIUtil::SetLabel(label_BasePriceValue, GetMoneyText(eventInfo.priceScout));
  UIUtil::SetLabel(label_BasicFeeTitle, GetStringFormat(kUsualFee, eventInfo.commisionBase));
  // Multiplying before dividing keeps the precision: 1999 at 30% gives 59970 / 100 = 599, while
  // dividing first would give 19 * 30 = 570.
  UIUtil::SetLabel(label_BasicFeeValue, "-" + GetMoneyText(eventInfo.priceScout * eventInfo.commisionBase / 100));
  UIUtil::SetActive(go_DCEvent, eventInfo.isCommisionEvent());
  UIUtil::SetLabel(label_DCEventPercent, Format("{0}% → {1}%", eventInfo.commisionBase, eventInfo.commisiionPer));
  // The list must be filled before OnClickTicket, because ShowFee picks its text by whether the
  // list is empty.
  discountItemList = CouponsFor(eventInfo);
  button_Coupon->SetEnabled(!discountItemList.empty());
  OnClickTicket(nullptr);
}

void PlayerRecruitImmediateSalePopupUI::OnClickTicket(const Ptr<ItemData>& coupon) {
  selectCoupon = coupon;
  UIUtil::SetActive(go_Coupons, false);
  ShowFee();
}

void PlayerRecruitImmediateSalePopupUI::ShowFee() {
  constexpr StringId kChoose{933181}, kHasNone{933183}, kFeeDiscount{933182};
  const MarketCouponTBLData* terms = selectCoupon ? MarketCouponTBL::GetData(selectCoupon->nItemID) : nullptr;
  int percent = terms ? terms->discountPercent : 0;
  // Also called with 0, so that going back to no coupon replaces the percentage of the one chosen
  // before.
  eventInfo.SetCalculationCoupon(percent);
  UIUtil::SetLabel(label_DCCouponChoice, selectCoupon               ? Text(GetStringFormat(kFeeDiscount, percent))
                                         : discountItemList.empty() ? kHasNone
                                                                    : kChoose);
  UIUtil::SetActive(sprite_CouponIcon, terms != nullptr);
  UIUtil::SetActive(label_CouponName, terms != nullptr);
  if (terms) {
    UIUtil::SetSprite(sprite_CouponIcon, terms->spriteName);
    UIUtil::SetLabel(label_CouponName, ItemTBL::GetData(selectCoupon->nItemID)->GetItemName());
  }
  // Despite its name, priceDiscountCommision is what the user receives, and the fee is the rest:
  // 1000 with 800 left shows "-200" and 800. A fee of 0 gets no minus sign.
  int64_t fee = eventInfo.priceScout - eventInfo.priceDiscountCommision;
  UIUtil::SetLabel(label_FinalFeeValue, (fee != 0 ? "-" : "") + GetMoneyText(fee));
  UIUtil::SetLabel(label_AcquisitionAmount, GetMoneyText(eventInfo.priceDiscountCommision));
}

void PlayerRecruitImmediateSalePopupUI::OnSelectTicket() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // The button works as a toggle: a click while the list is open only closes it and keeps the
  // choice.
  bool isOpening = !go_Coupons->activeSelf();
  UIUtil::SetActive(go_Coupons, isOpening);
  if (!isOpening) return;
  scrollViewUI->onWrapUpdate = {this, [this](Object& row, int, int index) { FillCoupon(row, index); }};
  scrollViewUI->SetWrapContents(Count(discountItemList));
  scrollViewUI->ResetPosition();
}

void PlayerRecruitImmediateSalePopupUI::FillCoupon(Object& row, int index) {
  const Ptr<ItemData>& coupon = discountItemList[index];
  auto item = row.Get<DiscountTicketListItem>();
  // Index 0 holds the null entry, so coupon can be null here. It equals a null selectCoupon, which
  // marks the row for no coupon as chosen.
  item->Apply(coupon, coupon == selectCoupon);
  // The handler keeps its own copy of the pointer, so a click doesn't depend on what the list
  // holds at that index by then.
  item->onClick = {this, [this, coupon] {
                     AppSound::PlayUISound(UIEffectSound::MenuSelect);
                     OnClickTicket(coupon);
                   }};
}

void PlayerRecruitImmediateSalePopupUI::OnOk() {
  PopupUI::OnOk();
  onSell(eventInfo, selectCoupon ? selectCoupon->nUniqueID : 0);
}
