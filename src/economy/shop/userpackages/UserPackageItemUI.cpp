/*
 * Fills one tile from a package record. `Apply` copies the record and sets the texts that don't
 * depend on time, then `ShowIcons` and `ShowTime` do the rest from that copy. `ShowTime` also runs
 * on updates, so the remaining time and the dimming change without a new `Apply`. A tap hands the
 * same copy to `onClickPackage`.
 */
#include "economy/shop/userpackages/UserPackageItemUI.h"

#include "app/text/TextUtility.h"
#include "economy/items/ItemToolTip.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "economy/shop/GoodsTexts.h"
#include "economy/shop/tables/CustomPackIconListTBL.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Shop/UserPackageItemUI", UserPackageItemUI)

using Manage::Utility::GetStringFormat;

void UserPackageItemUI::Describe(Fields& f) {
  FIELDS(label_PackageNum, label_PackagePrice, label_Time, label_BuyCount, label_Notice, label_BonusCount, label_Dim,
         newCheckObj, sprite_PackageIcon, timeGroup, bonusGroup, DimObj, itemUI);
  METHOD(OnClickPackage);
}

void UserPackageItemUI::Apply(const UserPackage::UserPackageSetInfo& packData) {
  constexpr StringId kBoughtOf{902005}, kMileage{902021}, kSomeOfThem{902006};
  // The copy comes first, because the lines below, both helpers and the later updates read `data`.
  data = packData;
  UIUtil::SetLabel(label_PackagePrice, GetStorePrice(data.nChargeID));
  UIUtil::SetActive(label_BuyCount, data.hasLimit());
  UIUtil::SetLabel(label_BuyCount, GetStringFormat(kBoughtOf, data.nShopLimiteNowCount, data.nShopLimiteCount));
  UIUtil::SetActive(bonusGroup, data.nBonusMileage > 0);
  UIUtil::SetLabel(label_BonusCount, GetStringFormat(kMileage, data.nBonusMileage));
  UIUtil::SetLabel(label_Notice, GetStringFormat(kSomeOfThem, Count(itemUI)));
  // The widgets set the bound, so a package with more items than widgets shows just the first
  // ones. An item ID of 0 marks an empty place, whose widget is hidden.
  for (int i = 0; i < Count(itemUI); ++i) {
    const UserPackage::UserPackageItem& item = At(data.ItemList, i);
    itemUI[i]->SetActive(item.nItemID != 0);
    itemUI[i]->SetToolTip(&ItemToolTip::Inst());
    if (item.nItemID != 0) itemUI[i]->Apply({item.nItemID, item.nItemCount}, true);
  }
  ShowIcons();
  ShowTime();
}

void UserPackageItemUI::ShowIcons() {
  constexpr StringId kNumber{902002};
  constexpr int kNumbers = 10000;
  // Either row can be null; its sprite is then hidden and left as it was.
  const CustomPackIconListData *icon = CustomPackIconListTBL::GetData(data.nPackageUID),
                               *tag = CustomPackIconListTBL::GetData(data.nTagUID);
  UIUtil::SetActive(sprite_PackageIcon, icon);
  UIUtil::SetActive(newCheckObj, tag);
  // The remainder keeps the last four digits of the UID: 120034 gives 34.
  if (icon) UIUtil::SetLabel(label_PackageNum, GetStringFormat(kNumber, icon->itemColor, icon->UID % kNumbers));
  if (icon) UIUtil::SetSprite(sprite_PackageIcon, icon->itemIcon);
  if (tag) UIUtil::SetSprite(newCheckObj, tag->itemIcon);
}

void UserPackageItemUI::ShowTime() {
  constexpr StringId kOver{902018}, kAllBought{902022};
  bool isSoldOut = data.hasLimit() && data.isLimited();
  UIUtil::SetActive(timeGroup, data.IsShowDate);
  UIUtil::SetLabel(label_Time, data.isExpire() ? Text(kOver) : Text(GetOfferTimeText(data.expireTimer.remainTime())));
  UIUtil::SetActive(DimObj, data.isExpire() || isSoldOut);
  // If a package is both sold out and expired, the sold-out text wins.
  UIUtil::SetLabel(label_Dim, isSoldOut ? kAllBought : kOver);
}
