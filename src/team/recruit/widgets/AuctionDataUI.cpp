/*
 * Fills a row for a listing or a purchase and forwards its buttons to callbacks. Apply builds on
 * ApplyRecruit, which sets the number and price and hides the part for listings. Apply therefore
 * has to show that part after the call, not before it.
 */
#include "team/recruit/widgets/AuctionDataUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(AuctionDataUI)

using namespace Manage::Utility;

void AuctionDataUI::Describe(Fields& f) {
  FIELDS(label_No, label_Price, label_ExpireTime, go_Listing, button_Success, button_Fail, button_Reregist,
         button_InatantSell);
  METHOD(OnClickSuccess);
  METHOD(OnClickFail);
  METHOD(OnClickReregist);
  METHOD(OnClickEventSell);
}

void AuctionDataUI::Apply(const Auction::DefaultRegistInfo& info) {
  using enum Auction::AuctionRegistState;
  ApplyRecruit(info.defInfo);
  UIUtil::SetActive(go_Listing, true);
  SetExpireTime(info.expireTimer.remainTime(), info.stat == SaleOk);
  // At most one of these three buttons shows, as each belongs to a different state. The sale to
  // the market is decided separately and can appear beside them.
  UIUtil::SetActive(button_Success, info.stat == SaleOk);
  UIUtil::SetActive(button_Fail, info.stat == SaleFail);
  UIUtil::SetActive(button_Reregist, info.stat == Sale);
  UIUtil::SetActive(button_InatantSell, info.isEventSell());
}

void AuctionDataUI::ApplyRecruit(const Auction::DefaultInfo& info) {
  constexpr int kNumber = 933040;
  UIUtil::SetLabel(label_No, GetStringFormat(kNumber, info.tradeNo));
  UIUtil::SetLabel(label_Price, GetMoneyText(info.price));
  UIUtil::SetActive(go_Listing, false);
}

void AuctionDataUI::SetExpireTime(TimeSpan remainTime, bool isSold) {
  constexpr int kDays = 900409, kHours = 900410, kMinutes = 900411;
  // Only the largest unit is shown, so 2 days and 5 hours reads as 2 days. Under a minute, the
  // hours text with 0 is used.
  auto text = [&] {
    if (remainTime.days() > 0) return GetStringFormat(kDays, remainTime.days());
    if (remainTime.hours() > 0) return GetStringFormat(kHours, remainTime.hours());
    return remainTime.minutes() > 0 ? GetStringFormat(kMinutes, remainTime.minutes()) : GetStringFormat(kHours, 0);
  };
  UIUtil::SetLabel(label_ExpireTime, text(), isSold ? CustomColor::Color_13 : CustomColor::Color_07);
}
