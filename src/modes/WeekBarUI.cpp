#include "modes/WeekBarUI.h"

#include "app/helpers/ExpireTimer.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

using Manage::Utility::GetStringFormat;

std::string WeekBarUI::Title(int week) {
  constexpr StringId kSeasonAndWeek{912002};
  DateTime now = DateTime::UtcNow(), sunday = now.AddDays((7 - now.dayOfWeek()) % 7);
  return GetStringFormat(kSeasonAndWeek, sunday.year(), week);
}

void WeekBarUI::Describe(Fields& f) {
  FIELDS(label_DateTitle, label_TimeHour, label_TimeMinute, label_TimeSec, label_TicketCount);
}

void WeekBarUI::ShowWeek(int week, const ExpireTimer& end) {
  constexpr StringId kDays{912006}, kHours{912007}, kMinutes{912005}, kSeconds{912004};
  TimeSpan left = std::max(end.remainTime(), TimeSpan());
  UIUtil::SetLabel(label_DateTitle, Title(week));
  UIUtil::SetLabel(label_TimeHour, left.totalDays() > 1 ? GetStringFormat(kDays, left.days(), left.hours())
                                                        : GetStringFormat(kHours, TruncToInt(left.totalHours())));
  UIUtil::SetLabel(label_TimeMinute, GetStringFormat(kMinutes, left.minutes()));
  UIUtil::SetLabel(label_TimeSec, GetStringFormat(kSeconds, left.seconds()));
}

void WeekBarUI::ShowTickets(int count, int most) {
  UIUtil::SetLabel(label_TicketCount, Format("[D7FF00]{0}[-]/{1}", count, most));
}

void WeekBarUI::GoToTicketShop() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ShopPopUp::Open(GoodsCategory::Item);
}
