#include "economy/shop/offers/ChargeOfferUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/shop/GoodsTexts.h"
#include "economy/shop/ShopOffers.h"
#include "economy/shop/contents/PackageInfoUI.h"
#include "economy/shop/tables/PaymentTemplateTBL.h"
#include "economy/shop/withdrawal/WithdrawalButton.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

TEMPLATE("Shop/Item/ChargeOffer", ChargeOfferUI)

using namespace Manage::Utility;

void ChargeOfferUI::Describe(Fields& f) {
  FIELDS(label_Title, label_Desc, label_Warning, label_BonusMileage, label_Price, texture_Image, go_BonusPoint,
         singleUI, singleInfoUI, packageUI, go_Withdrawal);
  METHOD(OnClickBuy);
}

bool ChargeOfferUI::Apply(const ChargeOffer& offer) {
  constexpr StringId kBonusMileage{905004};
  const ItemTBLData* item = offer.itemData();
  const PaymentTemplateData* look = offer.look();
  std::string name = item ? SetNotUseNewLineText(item->GetItemName()) : "", price = GetStorePrice(offer.chargeID);
  Ptr<Texture> picture = offer.GetTexture();
  if (name.empty() || price.empty() || !look || !picture) return false;

  UIUtil::SetLabel(label_Title, name);
  UIUtil::SetTexture(texture_Image, picture);
  UIUtil::SetLabel(label_Desc, look->directItemDesc);
  UIUtil::SetActive(UIUtil::SetLabel(label_Warning, look->directWarningDesc), look->directWarningDesc.value > 0);
  UIUtil::SetActive(go_BonusPoint, offer.bonusMileage > 0);
  UIUtil::SetLabel(label_BonusMileage, GetStringFormat(kBonusMileage, offer.bonusMileage));
  UIUtil::SetLabel(label_Price, price);
  go_Withdrawal->Show();
  ShowContents(offer);
  return true;
}

void ChargeOfferUI::ShowContents(const ChargeOffer& offer) {
  const RulePackageData* package = offer.packageItemData();
  UIUtil::SetActive(packageUI, package);
  UIUtil::SetActive(singleUI, !package);
  package ? packageUI->Apply(package, {offer.bonusItemUID, offer.bonusCount})
          : singleInfoUI.Apply(offer.isExistBonus(), offer);
}

void ChargeOfferUI::OnClickBuy() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onBuy();
}
