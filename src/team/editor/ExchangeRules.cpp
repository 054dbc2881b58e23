/*
 * Tests the two picks held in SetInfo against positions, persons and the limits on card kinds.
 * Whether a card may go to a slot rests on CanPlay, asked one way for a card from the inventory
 * and both ways where two cards of the lineup change places. Nothing is remembered between calls,
 * so each answer reflects the picks and the roster of that moment.
 */
#include "team/editor/ExchangeRules.h"

#include "cards/staff/StaffBase.h"
#include "cards/utility/CompareUtility.h"
#include "team/roster/ManagePlayerLimitTBL.h"

namespace TeamManage::ExchangeRules {
namespace {

using Manage::Utility::IsSamePerson;

bool IsInLineup(const LineupSlot& card) { return card.index >= 0; }
bool IsStarter(const LineupSlot& card) { return IsInLineup(card) && !card.isBench(); }

// Both directions must hold: a catcher and a shortstop can trade only if each has a stat above 0
// at the other's position.
bool CanTrade(const LineupSlot& a, const LineupSlot& b) {
  return CanPlay(*a.playerBase, b.position) && CanPlay(*b.playerBase, a.position);
}

// Needs a card in `dest`, since the batting cases read it; IsBlinded checks that first.
bool CanReplace(const LineupSlot& card, const LineupSlot& dest) {
  if (IsPitcherPosition(dest.position))
    return IsInLineup(card) ? CanTrade(card, dest) : CanPlay(*card.playerBase, dest.position);
  // The pitcher can only trade his turn at bat with another man of the batting order; both keep their positions in the
  // field.
  if (dest.playerBase->isPitcher()) return IsStarter(card);
  // The card pushed out goes to the inventory, where it has no position to play, so only the
  // entering card is tested.
  if (!IsInLineup(card)) return CanPlay(*card.playerBase, dest.position);
  // Two starters pass even if neither can field the other's position, because they can trade turns
  // at bat instead. With a bench card involved, both must fit.
  return (IsStarter(card) && IsStarter(dest)) || CanTrade(card, dest);
}

}  // namespace

bool CanPlay(const PlayerBase& card, PlayerPosition position) {
  return position == PlayerPosition::DH || position == PlayerPosition::Max || card.GetPositionStat(position) > 0;
}

bool IsOutOfPosition(const LineupSlot& slot) {
  return IsInLineup(slot) && slot.playerBase && slot.playerBase->IsPanaltyPositionEx(slot.position);
}

bool IsBlinded(const SetInfo& setInfo, const LineupSlot& card) {
  if (card.playerBase == setInfo.destPlayer() || card.playerBase == setInfo.srcPlayer()) return false;
  // With the destination fixed, each card is tested as its replacement, and an empty destination
  // covers nothing. With only the source fixed, the test is turned round: lineup slots that the
  // source cannot play are covered, and inventory cards stay open.
  if (setInfo.isDestBlind()) {
    LineupSlot dest = setInfo.destSlot();
    return dest.playerBase && !CanReplace(card, dest);
  }
  return setInfo.isSrcBlind() && IsInLineup(card) && !CanPlay(*setInfo.srcPlayer(), card.position);
}

bool IsPanaltyPosition(const SetInfo& setInfo) {
  LineupSlot dest = setInfo.destSlot(), src = setInfo.srcSlot();
  // Two starters can swap turns at bat and keep their positions, so they bring no penalty here.
  if (IsPitcherPosition(dest.position) || (IsStarter(dest) && IsStarter(src))) return false;
  return setInfo.srcPlayer()->IsPanaltyPositionEx(dest.position) ||
         (IsInLineup(src) && setInfo.destPlayer()->IsPanaltyPositionEx(src.position));
}

bool IsSatisfyByBatterPosition(const SetInfo& setInfo) {
  LineupSlot dest = setInfo.destSlot(), src = setInfo.srcSlot();
  return IsStarter(dest) && IsStarter(src) && !dest.playerBase->isPitcher() && !src.playerBase->isPitcher() &&
         CanTrade(dest, src);
}

bool IsSatisfyByPlayerNo(const SetInfo& setInfo) {
  Ptr<Roster> roster = setInfo.roster();
  if (!roster) return false;
  const PlayerBase& incoming = *setInfo.srcPlayer();
  auto coaches = [&](const Ptr<StaffBase>& staff) { return staff && IsSamePerson(incoming, *staff); };
  auto plays = [&](const Ptr<PlayerBase>& card) { return IsSamePerson(incoming, *card); };
  // Comes before the exception for destPlayer below: a coach who is the same person blocks even a
  // like-for-like replacement.
  if (std::ranges::any_of(roster->lineupStaffs, coaches)) return false;
  // Replacing a card with another of the same person leaves that person in the team once, so it
  // passes without a search of the team.
  return plays(setInfo.destPlayer()) || std::ranges::none_of(roster->WholeTeam(), plays);
}

bool IsSatisfyByPlayerNo_Staff(const SetInfo& setInfo) {
  if (setInfo.srcStaff && setInfo.destStaff && setInfo.srcStaff->staffNO() == setInfo.destStaff->staffNO()) return true;
  Ptr<Roster> roster = setInfo.roster();
  if (!roster) return false;
  // When an empty place is filled, srcStaff is null and the entering card is destStaff; at least
  // one of them must be set.
  const StaffBase& incoming = setInfo.srcStaff ? *setInfo.srcStaff : *setInfo.destStaff;
  auto coaches = [&](const Ptr<StaffBase>& staff) {
    // Entries with the same staffID do not count as a double; only another card of the same
    // staffNO blocks.
    return staff && staff->staffNO() == incoming.staffNO() && staff->staffID() != incoming.staffID();
  };
  auto plays = [&](const Ptr<PlayerBase>& card) { return IsSamePerson(*card, incoming); };
  return std::ranges::none_of(roster->lineupStaffs, coaches) && std::ranges::none_of(roster->WholeTeam(), plays);
}

bool IsLimitOver(const SetInfo& setInfo) {
  int kind = setInfo.srcPlayer()->cardKind();
  // An exchange within one kind leaves its count unchanged, so it passes even when the lineup can
  // take no more of that kind.
  if (setInfo.destPlayer()->cardKind() == kind) return false;
  int placed = std::ranges::count(setInfo.roster()->CardsOf(setInfo.lineupKind()), kind, &PlayerBase::cardKind);
  return ManagePlayerLimitTBL::IsFull(setInfo.isPitcherType(), kind, placed);
}

Lineup LineupAfterExchange(const SetInfo& setInfo) {
  Lineup lineup = setInfo.lineup();
  for (LineupSlot& slot : lineup) {
    // The else matters: a slot that has just received the source card must not be matched again
    // and turned back. With A as destination in slot 2 and B as source in slot 5, slot 2 gets B
    // and slot 5 gets A; if B comes from the inventory, only slot 2 changes.
    if (slot.playerBase == setInfo.destPlayer()) {
      slot.playerBase = setInfo.srcPlayer();
    } else if (slot.playerBase == setInfo.srcPlayer()) {
      slot.playerBase = setInfo.destPlayer();
    }
  }
  return lineup;
}

}  // namespace TeamManage::ExchangeRules
