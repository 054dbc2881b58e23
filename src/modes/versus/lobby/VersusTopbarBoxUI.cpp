#include "modes/versus/lobby/VersusTopbarBoxUI.h"

#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "modes/versus/VersusUtility.h"
#include "modes/versus/lobby/VersusTexts.h"
#include "modes/versus/records/VersusDescInfo.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusTopbarBoxUI", VersusTopbarBoxUI)

using Manage::Utility::GetStringFormat;

static TimeSpan TimeLeft(const ExpireTimer& timer) { return std::max(timer.remainTime(), TimeSpan()); }

void VersusTopbarBoxUI::Describe(Fields& f) {
  FIELDS(label_DateTitle, label_TimeHour, label_TimeMinute, label_TimeSec, label_TicketCount, label_TicketTime,
         go_TimeGroup);
  METHOD(OnClickFriend);
  METHOD(OnClickVerusTicket);
}

void VersusTopbarBoxUI::Apply(const VersusDescInfo& desc) {
  ApplyDateInfo(desc);
  ApplyTicketInfo(desc);
}

void VersusTopbarBoxUI::ApplyDateInfo(const VersusDescInfo& desc) {
  UIUtil::SetLabel(label_DateTitle, Versus::GetSeasonTitle(desc.seasonNo));
  UpdateTime(TimeLeft(desc.seasonExpireTime));
}

void VersusTopbarBoxUI::UpdateTime(TimeSpan remain) {
  constexpr StringId kDays{912006}, kHours{912007}, kMinutes{912005}, kSeconds{912004};
  UIUtil::SetLabel(label_TimeHour, remain.totalDays() > 1 ? GetStringFormat(kDays, remain.days(), remain.hours())
                                                          : GetStringFormat(kHours, TruncToInt(remain.totalHours())));
  UIUtil::SetLabel(label_TimeMinute, GetStringFormat(kMinutes, remain.minutes()));
  UIUtil::SetLabel(label_TimeSec, GetStringFormat(kSeconds, remain.seconds()));
}

void VersusTopbarBoxUI::ApplyTicketInfo(const VersusDescInfo& desc) {
  TimeSpan wait = TimeLeft(desc.ticketRefillTime);
  UIUtil::SetLabel(label_TicketCount,
                   Format("[d7ff00]{0}[-]/{1}", desc.ticketCount, Versus::Utility::maxTicketCount()));
  UIUtil::SetLabel(label_TicketTime, Format("{0:D2}:{1:D2}", TruncToInt(wait.totalMinutes()), wait.seconds()));
  UIUtil::SetActive(go_TimeGroup, !desc.isFull());
}

void VersusTopbarBoxUI::OnClickFriend() { AppScene::Load(SceneType::FriendScene); }

void VersusTopbarBoxUI::OnClickVerusTicket() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ShopPopUp::Open(GoodsCategory::Item);
}
