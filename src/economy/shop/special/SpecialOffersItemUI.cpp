#include "economy/shop/special/SpecialOffersItemUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "economy/shop/GoodsData.h"
#include "economy/shop/ShopUtility.h"
#include "economy/shop/tiles/GoodsPriceUI.h"
#include "economy/store/PurchaseManager.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"
#include "user/items/ItemTBL.h"

TEMPLATE("Shop/Item/SpecialOffersItem", SpecialOffersItemUI)

using namespace Manage::Utility;

namespace {

struct Dress {
  StringId tag;
  const char* image;
};
constexpr StringId kNewManager{936469}, kWelcomeBack{936470}, kFirstPurchase{936467}, kOfMonth{936468};
/// The look of each offer, indexed by `SpecialOfferType`.
constexpr Dress kDresses[] = {{kNewManager, "POPUP_BG_002"},
                              {kWelcomeBack, "POPUP_BG_002"},
                              {kFirstPurchase, "POPUP_BG_003"},
                              {kOfMonth, "POPUP_BG_004"}};

std::string TimeLeftText(TimeSpan left) {
  constexpr StringId kLeft{936465}, kDays{900427}, kHours{900429}, kMinutes{900430};
  if (left.days() >= 1) return GetStringFormat(kLeft, left.days(), GetString(kDays));
  if (left.hours() >= 1) return GetStringFormat(kLeft, left.hours(), GetString(kHours));
  return GetStringFormat(kLeft, std::max(1, left.minutes()), GetString(kMinutes));
}

}  // namespace

void SpecialOffersItemUI::Describe(Fields& f) {
  FIELDS(label_TagName, label_MainItemName, label_ItemList, label_ExpireTime, label_PurchaseInfo, label_Purchase,
         sprite_Image, uiItemUnit, button_Purchase, uiPrice);
  METHOD(OnClickPurchase);
}

void SpecialOffersItemUI::Apply(const Ptr<GoodsData>& goods) {
  goodsData = goods;
  goods->selSlotIndex = 0;
  const Dress& dress = At(kDresses, goods->subCategory);
  UIUtil::SetLabel(label_TagName, dress.tag);
  AppAtlas::Utility::SetSpecialOfferAtlas(sprite_Image, dress.image);
  ShowItem();
  ShowPurchase();
  ShowTime();
}

void SpecialOffersItemUI::ShowItem() {
  const ItemTBLData* item = GoodsForUserTeam(goodsData->itemUID);
  UIUtil::SetActive(uiItemUnit, item);
  UIUtil::SetLabel(label_MainItemName, item ? SetNotUseNewLineText(item->GetItemName()) : "");
  UIUtil::SetLabel(label_ItemList, PackageListText(goodsData->itemUID));
  if (item) uiItemUnit->Apply({item->uID, 0}, false);
}

void SpecialOffersItemUI::ShowPurchase() {
  constexpr StringId kBoughtOf{936464}, kBought{936334};
  bool isSoldOut = !goodsData->isBelowLimit();
  UIUtil::SetLabel(label_PurchaseInfo, GetStringFormat(kBoughtOf, goodsData->limitNowCount, goodsData->limitCount));
  UIUtil::SetLabel(label_Purchase, isSoldOut ? GetString(kBought) : "");
  UIUtil::SetActive(uiPrice, !isSoldOut);
  uiPrice->Apply(goodsData);
}

void SpecialOffersItemUI::ShowTime() {
  UIUtil::SetLabel(label_ExpireTime, ExpireText());
  button_Purchase->SetEnabled(goodsData->isBelowLimit() && !goodsData->expireTimer.isExpire());
}

std::string SpecialOffersItemUI::ExpireText() const {
  constexpr StringId kOver{936471}, kOnce{936466};
  if (goodsData->expireTimer.isExpire()) return GetString(kOver);
  switch (SpecialOfferType(goodsData->subCategory)) {
    case SpecialOfferType::Account_First:
      return GetString(kOnce);
    case SpecialOfferType::Monthly_First:
      return TimeLeftText(goodsData->expireTimer.remainTime());
    default:
      return TimeLeftText(UserBase::Inst().newDailyData.endDate());
  }
}

void SpecialOffersItemUI::OnUpdate() {
  if (goodsData) ShowTime();
}

void SpecialOffersItemUI::OnClickPurchase() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  PurchaseManager::Purchase(goodsData);
}
