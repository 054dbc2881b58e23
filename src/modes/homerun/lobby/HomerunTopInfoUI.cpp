#include "modes/homerun/lobby/HomerunTopInfoUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "modes/homerun/HomerunManager.h"
#include "modes/homerun/tables/HomerunDefineTBL.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Homerun/HomerunTopInfoUI", HomerunTopInfoUI)

using Manage::Utility::GetStringFormat;

std::string HomerunTopInfoUI::WeekTitle() {
  constexpr StringId kSeasonAndWeek{912002};
  return GetStringFormat(kSeasonAndWeek, DateTime::Now().year(), HomerunManager::Inst().baseInfo.weeklyIndex);
}

void HomerunTopInfoUI::Describe(Fields& f) {
  FIELDS(label_DateTitle, label_TimeHour, label_TimeMinute, label_TimeSec, label_TicketCount);
  METHOD(OnClickChargeTicket);
}

void HomerunTopInfoUI::OnUpdate() {
  constexpr StringId kDays{912006}, kHours{912007}, kMinutes{912005}, kSeconds{912004};
  const HomerunManager& homerunMgr = HomerunManager::Inst();
  if (homerunMgr.baseInfo.weeklyIndex == 0) return;
  TimeSpan left = std::max(homerunMgr.baseInfo.rankRemainTime.remainTime(), TimeSpan());
  UIUtil::SetLabel(label_DateTitle, WeekTitle());
  UIUtil::SetLabel(label_TimeHour, left.totalDays() > 1 ? GetStringFormat(kDays, left.days(), left.hours())
                                                        : GetStringFormat(kHours, TruncToInt(left.totalHours())));
  UIUtil::SetLabel(label_TimeMinute, GetStringFormat(kMinutes, left.minutes()));
  UIUtil::SetLabel(label_TimeSec, GetStringFormat(kSeconds, left.seconds()));
  UIUtil::SetLabel(label_TicketCount,
                   Format("[D7FF00]{0}[-]/{1}", homerunMgr.ticketCount(),
                          HomerunDefineTBL::GetInt(eHomerunDefine::eHomerunDefine_MaxRefillTicketCount)));
}

void HomerunTopInfoUI::OnClickChargeTicket() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ShopPopUp::Open(GoodsCategory::Item);
}
