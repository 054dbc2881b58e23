#include "social/attendance/NewDailyCheckUI.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "app/text/TextUtility.h"
#include "economy/items/boxes/MessageItemBoxExUI.h"
#include "engine/scene/FieldList.h"
#include "platform/ServiceModule.h"
#include "social/attendance/AttendanceMessages.h"
#include "ui/look/CustomColor.h"
#include "ui/notice/NoticeMarkManager.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"
#include "user/daily/NewDailyGiftTBL.h"

COMPONENT(NewDailyCheckUI)

void NewDailyCheckUI::Describe(Fields& f) {
  DailyBoardUI::Describe(f);
  FIELD(label_Guide);
}

void NewDailyCheckUI::Apply() {
  constexpr StringId kNewUserGuide{936016}, kReturningUserGuide{936033};
  const NewDailyData& programme = UserBase::Inst().newDailyData;
  UIUtil::SetLabel(label_Guide, programme.isNewUser() ? kNewUserGuide : kReturningUserGuide);
  Gifts gifts;
  for (const NewDailyGiftTBLData* row : NewDailyGiftTBL::GetListData(programme.term, programme.userCase))
    gifts.push_back({row->nDay, {row->nItemUID, row->nItemValue}});
  Fill(gifts);
  constexpr int kDaysInWeek = 7;
  constexpr UIColor kDay{105, 105, 112};
  for (const Ref<Element_Daily>& cell : cells)
    cell->SetDayColor(cell->day % kDaysInWeek == 0 ? CustomColor::Color_20 : kDay);
  ShowAttended(programme.attend_RecvCount);
  if (NoticeMarkManager::Inst().GetActiveNoticeState(NoticeType::NewDailyAttend) &&
      programme.attend_RecvCount < Count(gifts))
    Net::GProtocol::OnSend_R_DAILY_UPDATE_COMEBACK();
}

void NewDailyCheckUI::EndCheckEffect(const std::vector<ItemUnit>& gifts) {
  constexpr StringId kNewUserGift{936028}, kReturningUserGift{936029};
  const NewDailyData& programme = UserBase::Inst().newDailyData;
  BoxMessage message{.msg = Manage::Utility::GetStringFormat(programme.isNewUser() ? kNewUserGift : kReturningUserGift,
                                                             programme.attend_RecvCount),
                     .onMsg = {this, [this](MsgID) { OnMsgNewDailyReward(); }}};
  MessageItemBoxExUI::OpenDialog(gifts.front().itemID, gifts.front().itemCount, message);
}

void NewDailyCheckUI::OnMsgNewDailyReward() {
  constexpr int kAnyMarket = 100;
  const NewDailyData& programme = UserBase::Inst().newDailyData;
  // A new user who has stayed this long may like the game, so ask them for a review.
  if (programme.isNewUser() &&
      programme.attend_RecvCount == GameCommonTBL::GetData(GameCommonData::NEWUSER_DAILYGIFT_STARPOPUP))
    ServiceModule::ShowReview(kAnyMarket);
  onTaken();
}
