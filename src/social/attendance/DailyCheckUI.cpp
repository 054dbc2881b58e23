#include "social/attendance/DailyCheckUI.h"

#include "app/text/TextUtility.h"
#include "economy/items/boxes/MessageItemBoxExtendUI.h"
#include "social/attendance/AttendanceMessages.h"
#include "social/attendance/DailyGiftTBL.h"
#include "ui/notice/NoticeMarkManager.h"
#include "user/UserBase.h"

COMPONENT(DailyCheckUI)

void DailyCheckUI::Apply() {
  const DailyData& daily = UserBase::Inst().dailyData;
  auto month = DailyGiftTBL::GetDataList(daily.btLoginMonth);
  Gifts gifts, bonuses;
  for (const DailyGiftData* row : month) {
    gifts.push_back({row->nDay, {row->nItemUID, row->nItemValue}});
    if (ItemUnit bonus{row->nBonusItemUID, row->nBonusItemValue}; bonus.isValid())
      bonuses.push_back({row->nDay, bonus});
  }
  Fill(gifts);
  FillBonuses(bonuses);
  ShowAttended(daily.btLoginCount);
  if (NoticeMarkManager::Inst().GetActiveNoticeState(NoticeType::Attendance) && daily.btLoginCount < Count(month))
    Net::GProtocol::OnSend_R_DAILY_UPDATE_ATTENDANCE();
}

int DailyCheckUI::lastDay() const {
  const DailyData& daily = UserBase::Inst().dailyData;
  return daily.btLoginCount + daily.btRemainCnt;
}

void DailyCheckUI::EndCheckEffect(const std::vector<ItemUnit>& gifts) {
  constexpr StringId kGiftOfDay{936018};
  MessageItemBoxExtendUI::OpenDialog(
      gifts, {.msg = Manage::Utility::GetStringFormat(kGiftOfDay, UserBase::Inst().dailyData.btLoginCount),
              .onMsg = {this, [this](MsgID) { onTaken(); }}});
}
