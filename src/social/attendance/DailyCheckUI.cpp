#include "social/attendance/DailyCheckUI.h"

#include "app/text/TextUtility.h"
#include "economy/items/boxes/MessageItemBoxExtendUI.h"
#include "engine/scene/FieldList.h"
#include "social/attendance/AttendanceMessages.h"
#include "social/attendance/DailyGiftTBL.h"
#include "ui/notice/NoticeMarkManager.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

COMPONENT(DailyCheckUI)

void DailyCheckUI::Describe(Fields& f) {
  DailyBoardUI::Describe(f);
  FIELD(bonusItem);
}

void DailyCheckUI::Apply() {
  const DailyData& daily = UserBase::Inst().dailyData;
  auto month = DailyGiftTBL::GetDataList(daily.btLoginMonth);
  std::vector<std::pair<int, ItemUnit>> gifts, bonuses;
  for (const DailyGiftData* row : month) {
    gifts.push_back({row->nDay, {row->nItemUID, row->nItemValue}});
    if (ItemUnit bonus{row->nBonusItemUID, row->nBonusItemValue}; bonus.isValid()) bonuses.push_back({row->nDay, bonus});
  }
  Fill(gifts);
  for (int index = 0; const Ref<Element_Daily>& cell : bonusItem) {
    bool hasBonus = HasIndex(bonuses, index);
    UIUtil::SetActive(cell, hasBonus);
    if (hasBonus) {
      cell->Apply(bonuses[index].first, bonuses[index].second);
      cells.push_back(cell);
    }
    ++index;
  }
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
      gifts, {.msg = Manage::Utility::GetStringFormat(kGiftOfDay, UserBase::Inst().dailyData.btLoginCount)});
}
