#include "economy/shop/special/MonthlyServiceItemUI.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/shop/GoodsTexts.h"
#include "economy/shop/tables/ChargePremiumTBL.h"
#include "engine/scene/FieldList.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"
#include "user/passes/ChargePremiumServicesTypeTBL.h"

TEMPLATE("Shop/MonthlyServiceItemUI", MonthlyServiceItemUI)

using namespace Manage::Utility;

void MonthlyServiceItemUI::Describe(Fields& f) {
  FIELDS(sprite_Title, sprite_Period, texture_Item, label_Title, label_Desc, label_Period, label_PurchaseDesc,
         label_Purchase, label_Price, efx_Gold, efx_Black);
  METHOD(OnClickBuy);
}

void MonthlyServiceItemUI::Apply(const ChargePremiumTBLData& row) {
  constexpr StringId kMostDays{936500}, kDays{936501};
  constexpr int kGold = 1, kBlack = 2;
  serviceUID = row.UID;
  UIUtil::SetTexture(texture_Item, GetItemIcon(row.ItemIcon));
  UIUtil::SetLabel(label_Title, row.itemName);
  int most = GameCommonTBL::GetData(GameCommonData::PREMIUMSERVICES_MAX_DAY);
  UIUtil::SetLabel(label_PurchaseDesc, GetStringFormat(kMostDays, most));
  UIUtil::SetLabel(label_Purchase, GetStringFormat(kDays, row.purchaseDay));
  UIUtil::SetLabel(label_Price, GetStorePrice(row.chargeID));
  UIUtil::SetActive(efx_Gold, serviceUID == kGold);
  UIUtil::SetActive(efx_Black, serviceUID == kBlack);
  if (serviceUID == kGold) UIUtil::SetColor(sprite_Title, Color::Bytes(221, 188, 132));
  if (serviceUID == kBlack) UIUtil::SetColor(sprite_Title, Color::Bytes(80, 80, 80));

  const auto& services = UserBase::Inst().lstPremiumServiceData;
  const auto* held = FindIf(services, [this](const auto& service) { return service.UID == serviceUID; });
  timer = held ? held->timer : ExpireTimer();
  SetDesc();
  SetTimer();
}

void MonthlyServiceItemUI::SetDesc() {
  constexpr int kInHundredths = 3;
  const auto* effects = ChargePremiumServicesTypeTBL::GetData(serviceUID);
  std::string text;
  for (int i = 0; effects && i < Count(effects->type); ++i) {
    if (effects->type[i] == 0 || effects->itemName[i] == 0) continue;
    double value = effects->value[i] * (effects->type[i] == kInHundredths ? 0.01 : 1);
    text += (text.empty() ? "" : "\n") + GetStringFormat(effects->itemName[i], value);
  }
  UIUtil::SetLabel(label_Desc, text);
}

void MonthlyServiceItemUI::SetTimer() {
  constexpr StringId kNotRunning{936503}, kRunningFor{936502};
  constexpr RemainTimePatterns kTimeLeft{{936508}, {936509}, {936510}, {936511}};
  bool isRunning = !timer.isExpire();
  UIUtil::SetColor(sprite_Period, isRunning ? CustomColor::Color_16 : CustomColor::Color_08);
  UIUtil::SetLabel(label_Period,
                   isRunning ? GetStringFormat(kRunningFor, GetRemainTimeText(timer.remainTime(), kTimeLeft))
                             : GetString(kNotRunning),
                   isRunning ? CustomColor::Color_07 : CustomColor::Color_04);
}
