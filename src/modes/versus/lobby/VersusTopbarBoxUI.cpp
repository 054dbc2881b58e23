#include "modes/versus/lobby/VersusTopbarBoxUI.h"

#include "app/frame/AppScene.h"
#include "engine/scene/FieldList.h"
#include "modes/versus/VersusUtility.h"
#include "modes/versus/records/VersusDescInfo.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusTopbarBoxUI", VersusTopbarBoxUI)

void VersusTopbarBoxUI::Describe(Fields& f) {
  WeekBarUI::Describe(f);
  FIELDS(label_TicketTime, go_TimeGroup);
  METHOD(OnClickFriend);
  f("OnClickVerusTicket", this, [] { GoToTicketShop(); });
}

void VersusTopbarBoxUI::Apply(const VersusDescInfo& desc) {
  ShowWeek(desc.seasonNo, desc.seasonExpireTime);
  ShowTickets(desc.ticketCount, Versus::Utility::maxTicketCount());
  TimeSpan wait = std::max(desc.ticketRefillTime.remainTime(), TimeSpan());
  UIUtil::SetLabel(label_TicketTime, Format("{0:D2}:{1:D2}", TruncToInt(wait.totalMinutes()), wait.seconds()));
  UIUtil::SetActive(go_TimeGroup, !desc.isFull());
}

void VersusTopbarBoxUI::OnClickFriend() { AppScene::Load(SceneType::FriendScene); }
