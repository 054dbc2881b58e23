/*
 * Shows the rosters of both sides in a friendly match's room, and reports a change of roster or a
 * press of the main button through callbacks. `Initalize` has to come first, because it keeps a
 * pointer to the record that `Refresh` and the button handlers read. The record is not copied, so
 * it has to outlive their use, and `Refresh` shows what has changed in it.
 */
#include "modes/versus/start/VersusMatchFriendBottom.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "modes/versus/VersusInfo.h"
#include "team/lineupview/RosterSelectBoxUI.h"
#include "team/roster/UserLineupMessages.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusMatchFriendBottom", VersusMatchFriendBottom)

static void RequestLineup(const Versus::MatchTeam& team) {
  Net::GProtocol::OnSend_R_USER_LINEUP(team.userKey, team.userDevision);
}

void VersusMatchFriendBottom::Describe(Fields& f) {
  FIELDS(btn_roaster, label_roaster, uiRosterSelectBox, btn_match, label_match);
  METHOD(OnRoasterA);
  METHOD(OnRoasterH);
  METHOD(OnDetailA);
  METHOD(OnDetailH);
  METHOD(OnMatchStart);
}

void VersusMatchFriendBottom::Initalize(const VersusInfo& vsinfo) {
  constexpr StringId kPlayBall{911094}, kReady{912228};
  vsInfo = &vsinfo;
  bool isHost = vsinfo.vsMatchInfo.isHost();
  // The host has the home side, so each user can press only the button of their own roster.
  At(btn_roaster, kAway)->SetEnabled(!isHost);
  At(btn_roaster, kHome)->SetEnabled(isHost);
  UIUtil::SetLabel(label_match, isHost ? kPlayBall : kReady);
  Refresh();
}

void VersusMatchFriendBottom::Refresh() {
  const Versus::MatchInfo& room = vsInfo->vsMatchInfo;
  UIUtil::SetLabel(At(label_roaster, kAway), RosterSelectListItem::GetRosterName(room.awayTeam.roster));
  UIUtil::SetLabel(At(label_roaster, kHome), RosterSelectListItem::GetRosterName(room.homeTeam.roster));
  bool isGuestReady = vsInfo->setInfo.IsReady == 1;
  // The guest goes first: with `IsReady` at 0 only the guest's button works, and at 1 only the
  // host's.
  btn_match->SetEnabled(room.isHost() ? isGuestReady : !isGuestReady);
}

void VersusMatchFriendBottom::OpenRosterBox(int side) {
  RosterSelectBoxUI& box = *At(uiRosterSelectBox, side);
  // Takes the user's own roster whatever `side` is, which fits because only the own side's button
  // is enabled.
  box.Apply(vsInfo->vsMatchInfo.ownTeam().roster);
  box.onSelectRoster = {this, &VersusMatchFriendBottom::OnClick_SelectRoster};
  box.SetActive(true);
}

void VersusMatchFriendBottom::OnClick_SelectRoster(int roster) {
  // The callback does not say which box was used, so both are closed.
  for (const auto& box : uiRosterSelectBox) box->OnClose();
  if (roster != vsInfo->vsMatchInfo.ownTeam().roster) onRoasterChange();
}

void VersusMatchFriendBottom::OnDetailA() { RequestLineup(vsInfo->vsMatchInfo.awayTeam); }
void VersusMatchFriendBottom::OnDetailH() { RequestLineup(vsInfo->vsMatchInfo.homeTeam); }
void VersusMatchFriendBottom::OnMatchStart() { MatchStart(vsInfo->vsMatchInfo.isHost()); }
