#include "economy/shop/special/MonthlyServiceBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/special/MonthlyServiceItemUI.h"
#include "economy/shop/tables/ChargePremiumTBL.h"
#include "economy/shop/withdrawal/WithdrawalButton.h"
#include "economy/store/PurchaseManager.h"
#include "engine/scene/FieldList.h"
#include "engine/scene/World.h"
#include "engine/ui/Grid.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

COMPONENT(MonthlyServiceBoxUI)

namespace {

constexpr StringId kNotOnSale{936512}, kTooFarAhead{936504}, kOtherIsRunning{936516};

/// Why the user can't buy the service: they can have only one at a time, and only for a limited number of days.
std::optional<StringId> Refusal(const ChargePremiumTBLData& wanted) {
  int most = GameCommonTBL::GetData(GameCommonData::PREMIUMSERVICES_MAX_DAY);
  for (const PremiumServiceData& held : UserBase::Inst().lstPremiumServiceData) {
    if (!held.isActive()) continue;
    if (held.UID != wanted.UID) return kOtherIsRunning;
    if (held.timer.totalDays() + wanted.purchaseDay > most) return kTooFarAhead;
  }
  return std::nullopt;
}

}  // namespace

void MonthlyServiceBoxUI::Describe(Fields& f) { FIELDS(uiGrid, item, withdrawalGroup); }

void MonthlyServiceBoxUI::Apply(bool bEnable) {
  bEnablePurchase = bEnable;
  withdrawalGroup->Show();
  for (const Ref<Object>& former : uiGrid->object().childList()) Destroy(*former);
  for (const ChargePremiumTBLData& row : ChargePremiumTBL::Rows()) {
    auto cell = UIUtil::GetFromTemplate<MonthlyServiceItemUI>(uiGrid->object(), item, true);
    cell->Apply(row);
    cell->onClickBuy = {this, &MonthlyServiceBoxUI::OnClickBuy};
  }
}

void MonthlyServiceBoxUI::OnClickBuy(int uid) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  auto services = GoodsManager::Inst().GetGoodsList(GoodsCategory::PremiumService);
  // For premium services, `itemUID` is the id of the service instead of an item's.
  auto* goods = FindIf(services, [&](const auto& one) { return one->itemUID == uid; });
  const ChargePremiumTBLData* row = ChargePremiumTBL::GetData(uid);
  if (!bEnablePurchase || !goods || !row) return MessageUI::Active(kNotOnSale);
  if (std::optional<StringId> refusal = Refusal(*row)) return MessageUI::Active(*refusal);
  PurchaseManager::Purchase(*goods);
}
