/*
 * Handles picking, cancelling and exchanging the manager and the coaches. In setInfo, destStaff is
 * the card in the slot and srcStaff the one to replace it, but with an empty slot the newcomer
 * itself is held in destStaff and isEmptyLineup is set. A tap updates these fields and then
 * changes the step or view, and OnClickStaffChange sends the request from them.
 */
#include "cards/staff/StaffDetailBoxUI.h"
#include "cards/staff/StaffManager.h"
#include "team/editor/ExchangeMessages.h"
#include "team/editor/ExchangeRules.h"
#include "team/editor/TeamManageRosterScene.h"
#include "ui/boxes/MessageBoxUI.h"

namespace GProtocol = Net::GProtocol;

namespace {

TeamManage::LineupType ViewOf(Staff::Position position) {
  using enum TeamManage::LineupType;
  // Every position other than Manager and Pitcher leads to the view of the batting coach.
  return position == Staff::Position::Manager   ? Manager
         : position == Staff::Position::Pitcher ? Coach_Pitcher
                                                : Coach_Batter;
}

}  // namespace

void TeamManageRosterScene::OnClickSwap() {
  OnChangeLineupType(setInfo.isPlayer() ? LineupType::Manager_Coach : playerView());
}

void TeamManageRosterScene::OnClickLineupEmptyStaff(Staff::Position position) {
  setInfo.SetLineupType(ViewOf(position));
  setInfo.isEmptyLineup = true;
  Refresh();
}

void TeamManageRosterScene::OnClickLineupStaff(int staffUID) {
  Ptr<StaffBase> staff = StaffManager::Inst().FindCard(staffUID);
  if (!staff) return Log::Error("[TeamManage] RosterScene LineupStaffCard 'uID' is exist : {0}", staffUID);
  setInfo.isEmptyLineup = false;
  // A second tap on the picked card closes the staff view and returns to the pitchers or batters.
  if (staff == setInfo.destStaff) return OnChangeLineupType(playerView());
  setInfo.SetLineupType(ViewOf(staff->staffPosition()));
  setInfo.ResetCardUID();
  // Old picks go before the new one is set, so a candidate for another position cannot remain in
  // srcStaff.
  setInfo.ResetStaff();
  setInfo.SetDestStaffInfo(staff);
  ChangeStepState(StepType::Staff);
}

void TeamManageRosterScene::OnClickInvenStaff(int staffUID) {
  Ptr<StaffBase> staff = StaffManager::Inst().FindCard(staffUID);
  if (!staff) return Log::Error("[TeamManage] RosterScene InvenStaffCard 'uID' is exist : {0}", staffUID);
  Ptr<StaffBase> holder = setInfo.roster()->GetLineupStaff(staff->staffPosition());
  // Suppose card 5 holds the slot. Tapping 8 gives dest 5 and src 8, and tapping 8 again clears
  // src. With an empty slot, 8 becomes dest, and a second tap clears it and returns to the Wait
  // step.
  bool isSecondTap = staff == setInfo.srcStaff || staff == setInfo.destStaff;
  Ptr<StaffBase> incoming = isSecondTap ? nullptr : staff;
  setInfo.isEmptyLineup = !holder;
  setInfo.SetDestStaffInfo(holder ? holder : incoming);
  setInfo.srcStaff = holder ? incoming : nullptr;
  ChangeStepState(setInfo.destStaff ? StepType::Staff : StepType::Wait);
}

void TeamManageRosterScene::OnClickStaffCancel(int staffUID) {
  bool isInSlot = !setInfo.isEmptyLineup && setInfo.destStaff && setInfo.destStaff->uniqueID == staffUID;
  // Cancelling works as a second tap on the same card. With an empty slot destStaff is an
  // inventory card, so isEmptyLineup decides which handler gets it.
  isInSlot ? OnClickLineupStaff(staffUID) : OnClickInvenStaff(staffUID);
}

void TeamManageRosterScene::OnClickStaffChange() {
  constexpr StringId kIsInRoster{925235};
  // srcStaff is not required here, because it is null when an empty slot is being filled.
  if (!setInfo.destStaff) return;
  if (TeamManage::ExchangeRules::IsSatisfyByPlayerNo_Staff(setInfo))
    return GProtocol::OnSend_R_TEAMSTAFF_SWAPINVEN(setInfo);
  MessageBoxUI::Open({.msg = kIsInRoster});
}

void TeamManageRosterScene::OnClickStaffDetail(int uid) {
  Ptr<StaffBase> staff = StaffManager::Inst().FindCard(uid);
  if (!staff) return Log::Error("[StaffDetailBoxUI] staffUID{{{0}}} is Error", uid);
  // The comparison needs two picks and a tap on one of them. Its box can start the exchange
  // directly; the plain detail box cannot.
  if (setInfo.destStaff && setInfo.srcStaff && (staff == setInfo.destStaff || staff == setInfo.srcStaff)) {
    StaffDetailBoxUI::OpenCompare(setInfo, {this, &TeamManageRosterScene::OnClickStaffChange});
  } else {
    StaffDetailBoxUI::OpenDetail(staff);
  }
}
