/*
 * Tracks what the roster editor shows and the two cards picked for an exchange. The lineup type
 * and the DH choice are read from the preferences at each query, while the picks live in the
 * object. Setting a pick also records which card came first and which second, and the buttons and
 * covers follow from that.
 */
#include "cards/rosters/SetInfo.h"

#include "cards/PlayerBase.h"
#include "cards/rosters/RosterManager.h"
#include "cards/staff/StaffBase.h"
#include "engine/services/Preferences.h"

namespace TeamManage {

int SetInfo::CardInfo::uID() const { return player ? player->uniqueID : 0; }

LineupType SetInfo::lineupType() const { return static_cast<LineupType>(Preferences::GetInt(Key("LineupType"), 0)); }

void SetInfo::SetLineupType(LineupType type) {
  using enum LineupType;
  Preferences::SetInt(Key("LineupType"), ToInt(type));
  // Manager and Manager_Coach match neither line, so lineupKind keeps showing the field of the
  // last pitcher or batter view.
  if (type == Pitcher || type == Coach_Pitcher) isPitcherCoach = true;
  if (type == Batter || type == Coach_Batter) isPitcherCoach = false;
}

bool SetInfo::isDH() const { return Preferences::GetInt(Key("DH"), 0) != 0; }
void SetInfo::SetDHType(bool bDHo) { Preferences::SetInt(Key("DH"), bDHo); }

LineupKind SetInfo::lineupKind() const {
  return (isPlayer() ? isPitcherType() : isPitcherCoach) ? LineupKind::Pitcher : BattingKind(isDH());
}

Ptr<Roster> SetInfo::roster() const { return demoRoster ? demoRoster : RosterManager::Inst().FindRoster(rosterNo); }

Lineup SetInfo::lineup() const { return roster() ? roster()->Slots(lineupKind()) : Lineup(); }

LineupSlot SetInfo::SlotOf(const CardInfo& pick) const {
  if (pick.selType != SelectCardType::Lineup || !roster()) return {.playerBase = pick.player};
  return roster()->SlotOf(lineupKind(), pick.uID());
}

void SetInfo::SetDestInfo(Ptr<PlayerBase> player, SelectCardType type) {
  destInfo = {std::move(player), type};
  changeType = isSrcCard() ? ChangeCardType::Dest : ChangeCardType::None;
  SetFirstType();
}

void SetInfo::SetSrcInfo(Ptr<PlayerBase> player, SelectCardType type) {
  srcInfo = {std::move(player), type};
  changeType = isDestCard() ? ChangeCardType::Src : ChangeCardType::None;
  SetFirstType();
}

void SetInfo::SetFirstType() {
  // With both cards picked, the first stays first: after Dest, picking Src leaves firstType at
  // Dest. Once one is dropped, the other becomes the first.
  if (isDestCard() && isSrcCard()) return;
  firstType = isDestCard() ? ChangeCardType::Dest : isSrcCard() ? ChangeCardType::Src : ChangeCardType::None;
}

void SetInfo::ResetCardUID() {
  ResetDestInfo();
  ResetSrcInfo();
  filterType = isPitcherType() ? PositionFilterType::PosPitcher : PositionFilterType::PosBatter;
}

void SetInfo::SetDestStaffInfo(Ptr<StaffBase> staff) {
  destStaff = std::move(staff);
  // Without a destination the check fails too, so passing null also drops the chosen source.
  if (!CheckDestSrcPosition()) srcStaff = nullptr;
}

bool SetInfo::CheckDestSrcPosition() const {
  return destStaff && srcStaff && destStaff->staffPosition() == srcStaff->staffPosition();
}

}  // namespace TeamManage
