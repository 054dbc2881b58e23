#include "modes/versus/lobby/VersusLineupViewBoxUI.h"

#include "engine/scene/FieldList.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/messages/VersusMessages.h"
#include "modes/versus/widgets/VersusRateRecordsInfoUI.h"
#include "team/lineupview/LineupView.h"
#include "team/lineupview/LineupViewPlayerListUI.h"
#include "team/roster/UserLineupMessages.h"
#include "team/users/UserVsRankInfo.h"
#include "ui/screens/MainUI.h"
#include "user/UserBase.h"

TEMPLATE("BoxUI/VersusLineupViewBoxUI", VersusLineupViewBoxUI)

using LineupView::ContentsType;

Ref<VersusLineupViewBoxUI> VersusLineupViewBoxUI::Open(Versus::eModeType mode, int rosterNo) {
  return Open(LineupView::Utility::GetConvertByVersusMode(mode), rosterNo);
}

Ref<VersusLineupViewBoxUI> VersusLineupViewBoxUI::Open(ContentsType type, int rosterNo) {
  auto box = MainUI::ActiveUI<VersusLineupViewBoxUI>(UI::VersusLineupViewBox, "BoxUI/VersusLineupViewBoxUI");
  box->setInfo->contentsType = type;
  box->uiRateRecordsInfo->Apply(VersusManager::Inst().GetMyVsRankInfo().get());
  box->Apply(rosterNo);
  Net::GProtocol::OnSend_R_USER_LINEUP(UserBase::Inst().nUserKey(), 0);
  Net::GProtocol::OnSend_R_VERSUS_PLAYER_RECORD();
  return box;
}

bool VersusLineupViewBoxUI::Refresh(const UserVsRankInfo* rates) {
  if (!MainUI::IsActiveUI(UI::VersusLineupViewBox)) return false;
  auto box = MainUI::GetUI<VersusLineupViewBoxUI>(UI::VersusLineupViewBox);
  if (rates) box->uiRateRecordsInfo->Apply(rates);
  box->RefreshPlayers();
  return true;
}

void VersusLineupViewBoxUI::Describe(Fields& f) {
  LineupViewBoxUI::Describe(f);
  FIELD(uiRateRecordsInfo);
}

void VersusLineupViewBoxUI::Init() {
  setInfo.emplace(ContentsType::VersusAction, false, LineupBoxSetInfo::SelectType::None);
  setInfo->SetDHTypeByTeamNo(UserBase::Inst().TeamNo(), false);
}

void VersusLineupViewBoxUI::ShowPlayers(const Roster::Cards& cards, const Roster::Staffs& staffs) {
  auto playType = setInfo->contentsType == ContentsType::VersusSimul ? Match::PlayType::Relay : Match::PlayType::Play;
  uiLineupList->Apply(*setInfo, cards, staffs, VersusManager::Inst().GetVersusRecord(playType), false, true);
}
