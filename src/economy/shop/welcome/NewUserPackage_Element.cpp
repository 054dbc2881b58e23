/*
 * Fills one package card from a product record, and passes a buy tap to its owner through
 * `onClickBuy` without starting a purchase itself. `Apply` has to run before a tap, as both click
 * handlers read the `goodsData` that it stores.
 */
#include "economy/shop/welcome/NewUserPackage_Element.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/packs/players/PackagePlayerListBoxUI.h"
#include "economy/shop/GoodsData.h"
#include "economy/shop/GoodsTexts.h"
#include "economy/shop/ShopUtility.h"
#include "economy/shop/tables/CommonShopImageTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Shop/Item/NewUserPackage", NewUserPackage_Element)

using namespace Manage::Utility;

void NewUserPackage_Element::Describe(Fields& f) {
  FIELDS(sprite_Banner, bonus_Group, btn_PlayerList, label_Name, label_List, label_Cost, label_Mileage, btn_Buy);
  METHOD(OnClickBuy);
  METHOD(OnClick_PlayerList);
}

void NewUserPackage_Element::Apply(const Ptr<GoodsData>& goods) {
  constexpr StringId kBought{936334}, kMileage{936505};
  constexpr int kForNewUsers = 1, kForReturningUsers = 2;
  goodsData = goods;
  // Subcategory 1 gives kind 2, and other values give kind 1. The kind and `chargeTag` together
  // select the banner's picture.
  int kind = goods->subCategory == 1 ? kForReturningUsers : kForNewUsers;
  AppAtlas::Utility::SetEventBanner(sprite_Banner, CommonShopImageTBL::GetImageName(kind, goods->chargeTag));
  UIUtil::SetLabel(label_Name, GetItemName(goods->itemUID, 0, {.isLineBreak = true}));
  UIUtil::SetLabel(label_List, PackageListText(goods->itemUID));

  // Both conditions must hold. Otherwise the button is disabled and the `kBought` text takes the
  // place of the price.
  bool isOnSale = goods->eventType == GoodsEventType::PersonalCount && goods->isBelowLimit();
  btn_Buy->SetEnabled(isOnSale);
  UIUtil::SetLabel(label_Cost, isOnSale ? GetStorePrice(goods->chargeID) : GetString(kBought));
  // The bonus comes from the first slot, whichever slot is selected; at 0 its group is hidden.
  int mileage = AtOrEmpty(goods->slotData, 0).bonusMileage;
  UIUtil::SetActive(bonus_Group, mileage > 0);
  UIUtil::SetLabel(label_Mileage, GetStringFormat(kMileage, GetMoneyText(mileage)));
  UIUtil::SetActive(btn_PlayerList, PackagePlayerListBoxUI::HasList(goods->itemUID));
}

void NewUserPackage_Element::OnClickBuy() { onClickBuy(goodsData); }

void NewUserPackage_Element::OnClick_PlayerList() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  PackagePlayerListBoxUI::Open(goodsData->itemUID, 0);
}
