#include "team/recruit/confirm/ProceedsUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "team/recruit/selling/SaleTerms.h"
#include "ui/screens/UIUtil.h"

COMPONENT(ProceedsUI)

using namespace Manage::Utility;

void ProceedsUI::Describe(Fields& f) {
  FIELDS(label_Price, label_FeeTitle, label_Fee, label_BonusTitle, label_Bonus, label_EventTitle, label_Event,
         label_Paid, label_No, label_ConcessionDesc, go_Bonus, go_Event);
}

void ProceedsUI::Apply(const Auction::Proceeds& sale, const Text& tradeNo) {
  constexpr StringId kFee{933022}, kPremiumBonus{933150}, kEventBonus{933025}, kWhatTheyAre{933152};
  UIUtil::SetLabel(label_No, tradeNo);
  UIUtil::SetLabel(label_ConcessionDesc, kWhatTheyAre);
  UIUtil::SetLabel(label_Price, GetMoneyText(sale.price));
  UIUtil::SetLabel(label_FeeTitle, GetStringFormat(kFee, sale.feePercent));
  UIUtil::SetLabel(label_Fee, "-" + GetMoneyText(sale.fee));
  UIUtil::SetActive(go_Bonus, sale.bonusPercent > 0);
  UIUtil::SetLabel(label_BonusTitle, GetStringFormat(kPremiumBonus, sale.bonusPercent));
  UIUtil::SetLabel(label_Bonus, "+" + GetMoneyText(sale.bonus));
  UIUtil::SetActive(go_Event, sale.eventPercent > 0);
  UIUtil::SetLabel(label_EventTitle, GetStringFormat(kEventBonus, sale.eventPercent));
  UIUtil::SetLabel(label_Event, "+" + GetMoneyText(sale.eventBonus));
  UIUtil::SetLabel(label_Paid, GetMoneyText(sale.paid()));
}
