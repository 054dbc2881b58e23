#include "modes/homerun/lobby/HomerunTopInfoUI.h"

#include "engine/scene/FieldList.h"
#include "match/modules/homerun/HomerunDefineTBL.h"
#include "modes/homerun/HomerunManager.h"

TEMPLATE("Homerun/HomerunTopInfoUI", HomerunTopInfoUI)

void HomerunTopInfoUI::Describe(Fields& f) {
  WeekBarUI::Describe(f);
  f("OnClickChargeTicket", this, [] { GoToTicketShop(); });
}

void HomerunTopInfoUI::OnUpdate() {
  const HomerunManager& homerunMgr = HomerunManager::Inst();
  if (homerunMgr.baseInfo.weeklyIndex == 0) return;
  ShowWeek(homerunMgr.baseInfo.weeklyIndex, homerunMgr.baseInfo.rankRemainTime);
  ShowTickets(homerunMgr.ticketCount(), HomerunDefineTBL::GetInt(eHomerunDefine::eHomerunDefine_MaxRefillTicketCount));
}
