/*
 * Fills a confirmation popup with the chosen items, the price and the bonus, and starts the
 * payment from its buy button. `Open` keeps the package in the box, because the button needs its
 * expiry and charge ID later.
 */
#include "economy/shop/userpackages/UserPackageListInfoBox.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/GoodsTexts.h"
#include "economy/shop/offers/OfferQueue.h"
#include "economy/shop/userpackages/PackageListItem.h"
#include "economy/shop/withdrawal/WithdrawalButton.h"
#include "engine/scene/FieldList.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Shop/UserPackageListInfoBox", UserPackageListInfoBox)

void UserPackageListInfoBox::Open(const std::vector<UserPackage::UserPackageItem>& items,
                                  const UserPackage::UserPackageSetInfo& packData) {
  constexpr StringId kMileage{902021};
  auto box = MainUI::ActiveUI<UserPackageListInfoBox>(UI::UserPackageListInfoBox, "Shop/UserPackageListInfoBox");
  if (!box) return;
  box->setInfo = packData;
  UIUtil::SetLabel(box->label_Buy, GetStorePrice(packData.nChargeID));
  UIUtil::SetActive(box->bonusGroup, packData.nBonusMileage > 0);
  UIUtil::SetLabel(box->label_BonusCount, Manage::Utility::GetStringFormat(kMileage, packData.nBonusMileage));
  box->group_Withdrawal->Show();
  // Cells without an item are hidden: three items in five cells leave the last two out.
  for (int i = 0; i < Count(box->selectObj); ++i) {
    UIUtil::SetActive(box->selectObj[i], HasIndex(items, i));
    if (HasIndex(items, i)) box->selectObj[i]->Apply(items[i]);
  }
}

void UserPackageListInfoBox::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_Buy, label_BonusCount, bonusGroup, group_Withdrawal, selectObj);
  METHOD(OnClickBuyPackage);
}

void UserPackageListInfoBox::OnClickBuyPackage() {
  constexpr StringId kHasChanged{902023};
  AppSound::PlayUISound(UIEffectSound::Ok);
  // The expiry is tested at the tap, since the time can run out while the box is open. An expired
  // package isn't bought: a brief message appears, this box and the choice popup behind it close,
  // and the package list is requested again.
  if (!setInfo.isExpire()) return BuyAtStore(setInfo.nChargeID);
  MessageUI::ActiveBriefly(kHasChanged);
  SetActive(false);
  MainUI::InactiveUI(UI::UserPackageListUI);
  Net::GProtocol::OnSend_R_SHOP_USER_PACKAGE_LIST();
}
