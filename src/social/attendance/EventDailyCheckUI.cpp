#include "social/attendance/EventDailyCheckUI.h"

#include "app/text/TextUtility.h"
#include "economy/ads/RewardedVideoPlugin.h"
#include "economy/items/boxes/MessageItemBoxExtendUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Grid.h"
#include "engine/ui/ScrollView.h"
#include "social/attendance/AttendanceMessages.h"
#include "social/attendance/EventDailyItem.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

COMPONENT(EventDailyCheckUI)

void EventDailyCheckUI::Describe(Fields& f) {
  DailyBoardUI::Describe(f);
  FIELDS(label_Title, label_LastTitle, scrollView);
  f("attendType", type);
}

const EventDailyData::EventData& EventDailyCheckUI::event() const {
  const EventDailyData& events = UserBase::Inst().eventDailyData;
  return type == EventGiftData::AttendType::Week ? events.weeklyData : events.periodData;
}

void EventDailyCheckUI::Apply() {
  ShowDays();
  ShowAttended(event().attendanceCount);
  ScrollToCurrent();
}

void EventDailyCheckUI::Adjust(int day) {
  ShowDays();
  AdjustCheck(day);
  ScrollToCurrent();
}

void EventDailyCheckUI::ShowDays() {
  constexpr StringId kLastDay{936060};
  ClearDays();
  auto days = EventGiftTBL::GetList(type);
  if (days.empty()) return;
  int attended = event().attendanceCount;
  for (const EventGiftData* row : days) {
    auto item = AddDay()->Get<EventDailyItem>();
    item->Apply(*row, attended, row->attendCount == attended + 1 && !event().isAttendance);
    item->onClickClaim = {this, [this, needsAdvert = !row->isDaily] {
                            if (!needsAdvert) return Claim();
                            RewardedVideoPlugin::ShowRV({this, &EventDailyCheckUI::Claim}, {},
                                                        type == EventGiftData::AttendType::Week
                                                            ? ADCategory::Attendance_7Days
                                                            : ADCategory::Attendance_14Days);
                          }};
    std::ranges::copy(item->ShownGifts(), std::back_inserter(cells));
  }
  Gifts bonuses;
  for (ItemUnit bonus : days.back()->lstBonusItem) bonuses.push_back({days.back()->attendCount, bonus});
  FillBonuses(bonuses);
  UIUtil::SetLabel(label_Title, days.back()->stringID);
  UIUtil::SetLabel(label_LastTitle, Manage::Utility::GetStringFormat(kLastDay, Count(days)));
}

void EventDailyCheckUI::ScrollToCurrent() {
  if (!scrollView) return;
  Ref<Grid> grid = uiGrid->Get<Grid>();
  scrollView->SetOffset({0, (grid->cellHeight + uiGrid->box.gap) * (std::max(event().attendanceCount, 1) - 1)});
}

void EventDailyCheckUI::Claim() {
  type == EventGiftData::AttendType::Week ? Net::GProtocol::OnSend_R_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY()
                                          : Net::GProtocol::OnSend_R_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY();
}

void EventDailyCheckUI::EndCheckEffect(const std::vector<ItemUnit>& /*gifts*/) {
  constexpr StringId kGifts{936068};
  std::vector<ItemUnit> received;
  for (const DailyReward& reward : event().lstReward) received.push_back({reward.rewardItemID, reward.rewardCnt});
  MessageItemBoxExtendUI::OpenDialog(received, {.msg = kGifts, .onMsg = {this, [this](MsgID) { onTaken(); }}});
}
