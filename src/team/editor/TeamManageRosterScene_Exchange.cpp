/*
 * Checks exchanges of two picked cards, builds the automatic lineup and sends the resulting
 * requests. The handlers refuse a move that breaks a rule, ask the user about a doubtful one, and
 * send last. The picks live in setInfo, which can change while a question is open, so Ask checks
 * them again before it goes on. Exchanges with the inventory and automatic lineups also go through
 * AfterDeckCheck, because new cards can cost the team badges.
 */
#include "app/frame/Config.h"
#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/utility/PlayerUtility.h"
#include "team/badges/TeamAbilityDeckCheckBoxUI.h"
#include "team/badges/WornBadges.h"
#include "team/editor/ExchangeMessages.h"
#include "team/editor/ExchangeRules.h"
#include "team/editor/TeamManageRosterScene.h"
#include "team/roster/ManagePlayerLimitTBL.h"
#include "team/roster/RosterMessages.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"

using namespace TeamManage::ExchangeRules;
using TeamManage::Utility::Badges;

namespace GProtocol = Net::GProtocol;

namespace {

constexpr StringId kPitcherStaysInOrder{925236}, kAskOutOfPosition{925267};

void Refuse(const Text& why, NotiType kind = NotiType::Notification) {
  MessageBoxUI::Open({.notiType = kind, .msg = why});
}

CardList CardsOf(const LineupOptimizer::Proposal& proposal) {
  CardList cards;
  for (const OptimizerData& slot : proposal) {
    // A proposal may hold slots without a player, so the result can be shorter than the proposal.
    if (slot.playerBase) cards.push_back(slot.playerBase);
  }
  return cards;
}

/// Whether the automatic lineup's proposal would change anything.
bool IsSatisfyByOptimizeLineup(const LineupOptimizer::Proposal& proposal, const Lineup& lineup) {
  // A player who stays in his slot but gets another position counts as a change too. Slots for
  // which the proposal has no player are ignored.
  return std::ranges::any_of(proposal, [&](const OptimizerData& slot) {
    const LineupSlot& now = At(lineup, slot.index);
    return slot.playerBase && (now.playerBase != slot.playerBase || now.position != slot.position);
  });
}

/// Whether both batting lineups use the same players.
bool IsEqaulsByBatterLineup(const LineupOptimizer::Proposal& listDHo, const LineupOptimizer::Proposal& listDHx) {
  // The order does not matter: A, B, C and C, A, B count as the same players, even if they bat in
  // different places.
  return std::ranges::is_permutation(CardsOf(listDHo), CardsOf(listDHx));
}

Badges BrokenBy(const LineupOptimizer::Proposal& proposal, const Roster& roster, LineupKind otherSide) {
  // The badges depend on the whole team, so the proposed side is joined with the other side as it
  // stands in the roster.
  CardList team = CardsOf(proposal);
  std::ranges::move(roster.CardsOf(otherSide), std::back_inserter(team));
  return TeamManage::Utility::GetAutoLineupDeckCheck(roster, team);
}

}  // namespace

// Asks about the two selected cards. `onOk` only runs if both are still there when the user answers.
void TeamManageRosterScene::Ask(Text title, StringId question, Callback<> onOk) {
  MessageBoxUI::Ask({.notiType = title.empty() ? NotiType::Alert : NotiType::Question, .title = title, .msg = question},
                    {this, [this, onOk] {
                       // The cards may have gone while the box was open, so the picks are tested
                       // again at the moment of the answer.
                       if (HoldsBothPicks()) onOk();
                     }});
}

void TeamManageRosterScene::AfterDeckCheck(const Badges& broken, Callback<> send, const Ptr<PlayerBase>& entering) {
  // With nothing to lose, `send` runs before this method returns. Otherwise it runs later, from
  // the box, so it must not capture references to the caller's locals.
  if (broken.empty()) return send();
  auto giveUp = [this, broken, send] {
    // The badges are given up before the request goes out, and only once the user has agreed.
    WornBadges::Inst().GiveUp(setInfo.roster(), broken);
    send();
  };
  TeamAbilityDeckCheckBoxUI::Open(broken, entering, {this, giveUp});
}

bool TeamManageRosterScene::HoldsBothPicks() {
  // An incomplete selection is an ordinary state, so it returns false without a redraw and keeps
  // the one pick that may exist.
  if (!setInfo.isDestCard() || !setInfo.isSrcCard()) return false;
  // The first card must still be in its slot and the second still among the user's cards. If
  // either is gone, Refresh drops the stale picks.
  if (setInfo.destSlot().playerBase && CardManager::Inst().FindCard(setInfo.srcInfo.uID())) return true;
  Refresh();
  return false;
}

void TeamManageRosterScene::OnClickPlayerChange() {
  if (!HoldsBothPicks()) return Log::Error("[TEAMMANAGE] setInfo Player is Null");
  // The second pick decides the route: a card from the inventory replaces the first one, while a
  // card from the lineup trades places with it.
  if (!setInfo.isSrcInLineup()) return ChangeWithInventory();
  setInfo.isPitcherType() ? GProtocol::OnSend_R_TEAMCARD_SWAPLINEUP(setInfo) : ChangeLineupBatter();
}

void TeamManageRosterScene::ChangeLineupBatter() {
  constexpr StringId kSwap{925207};
  // In the batting view a pitcher can stand in the order, for instance when there is no DH. He may
  // trade places within the order, but not with the bench.
  bool movesPitcher = setInfo.destPlayer()->isPitcher() || setInfo.srcPlayer()->isPitcher();
  if (movesPitcher && (setInfo.destSlot().isBench() || setInfo.srcSlot().isBench()))
    return Refuse(kPitcherStaysInOrder);
  auto send = [this] { GProtocol::OnSend_R_TEAMCARD_SWAPLINEUP(setInfo); };
  // Playing out of position is allowed, so it only leads to a question. No badge check is needed,
  // since the same players stay in the team.
  IsPanaltyPosition(setInfo) ? Ask(kSwap, kAskOutOfPosition, send) : send();
}

void TeamManageRosterScene::ChangeWithInventory() {
  constexpr StringId kIsInRoster{925235}, kMostPitchers{925275}, kMostBatters{925278}, kReplaceInPitching{925222};
  bool isPitchers = setInfo.isPitcherType();
  // The hard rules come first, so the user is never asked about a position for an exchange that
  // would be refused anyway.
  if (!IsSatisfyByPlayerNo(setInfo)) return Refuse(kIsInRoster);
  if (IsLimitOver(setInfo)) {
    int kind = setInfo.srcPlayer()->cardKind(), limit = ManagePlayerLimitTBL::GetLimitNumber(isPitchers, kind);
    return Refuse(Manage::Utility::GetStringFormat(isPitchers ? kMostPitchers : kMostBatters, limit,
                                                   Manage::Utility::GetKindNameKor(kind)));
  }
  // Pitchers are exchanged with the inventory in the pitching view only, even if one of them is
  // shown in the batting order.
  if (!isPitchers && (setInfo.destPlayer()->isPitcher() || setInfo.srcPlayer()->isPitcher()))
    return Refuse(kReplaceInPitching);
  IsPanaltyPosition(setInfo) ? Ask({}, kAskOutOfPosition, [this] { SendSwapInven(); }) : SendSwapInven();
}

void TeamManageRosterScene::SendSwapInven() {
  AfterDeckCheck(
      TeamManage::Utility::GetLineupDeckCheck(*setInfo.roster(), setInfo.destPlayer(), setInfo.srcPlayer()),
      [this, picks = setInfo] { GProtocol::OnSend_R_TEAMCARD_SWAPINVEN(picks); }, setInfo.srcPlayer());
}

void TeamManageRosterScene::OnClickPositionChange() {
  constexpr StringId kBenchHasNoPosition{925211}, kTeamManagement{925001}, kAskCannotField{925218},
      kOnlyTwoSwap{925259};
  if (!HoldsBothPicks()) return;
  if (!setInfo.isSrcInLineup()) return MessageUI::ActiveBriefly(kOnlyTwoSwap);
  if (setInfo.isPitcherType()) return;
  LineupSlot dest = setInfo.destSlot(), src = setInfo.srcSlot();
  // Both slots need a field position to trade. The players keep their places in the batting order
  // and only the positions change.
  if (dest.isBench() || src.isBench()) return Refuse(kBenchHasNoPosition);
  if (dest.playerBase->isPitcher() || src.playerBase->isPitcher()) return Refuse(kPitcherStaysInOrder);
  auto send = [this] { GProtocol::OnSend_R_TEAMCARD_SWAPLINEUP_POSITION(setInfo); };
  // A player who cannot field his new position does not block the trade; the user has to confirm
  // it.
  IsSatisfyByBatterPosition(setInfo) ? send() : Ask(kTeamManagement, kAskCannotField, send);
}

void TeamManageRosterScene::OnClickAutoLineup() {
  setInfo.lineupKind() == LineupKind::Pitcher ? OptimizePitchers() : OptimizeBatters();
}

void TeamManageRosterScene::OptimizePitchers() {
  constexpr StringId kNoBetterStaff{925225};
  Proposal proposal =
      LineupOptimizer::PitcherOptimize(CardManager::Inst().GetUsableAutoOptimazerPitchers(setInfo.rosterNo));
  // An incomplete staff is not offered at all, so the current one stays.
  if (Count(proposal) < kPitcherSlotCount) return MessageUI::ActiveBriefly(kNoBetterStaff);
  if (!IsSatisfyByOptimizeLineup(proposal, setInfo.lineup())) return Refuse(kNoBetterStaff, NotiType::Alert);
  // The batters of the DH lineup stand for the side that stays, as the pitchers are the only ones
  // replaced.
  AfterDeckCheck(BrokenBy(proposal, *setInfo.roster(), LineupKind::WithDH),
                 [=, this] { SendOptimized(proposal, false); });
}

void TeamManageRosterScene::OptimizeBatters() {
  constexpr StringId kNoBetterOrder{925258}, kNoBetterWithoutDH{925226}, kAskOrdersDiffer{925228};
  CardList batters = CardManager::Inst().GetUsableAutoOptimazerBatters(setInfo.rosterNo);
  // Both orders are worked out from the same cards, whichever is on screen, because one request
  // can carry both.
  Proposal withDH = LineupOptimizer::BatterOptimize(batters, true),
           withoutDH = LineupOptimizer::BatterOptimize(batters, false);
  if (withDH.empty() || withoutDH.empty()) return MessageUI::ActiveBriefly(kNoBetterOrder);
  // Only the order on screen decides whether there is anything to improve. The other one may
  // differ and still not be sent.
  if (!IsSatisfyByOptimizeLineup(setInfo.isDH() ? withDH : withoutDH, setInfo.lineup())) {
    return Refuse(setInfo.isDH() ? kNoBetterOrder : kNoBetterWithoutDH, NotiType::Alert);
  }

  Proposal both = withDH;
  // The DH order comes first and the one without DH follows it in the same list.
  if (Config::isWithoutDH) std::ranges::copy(withoutDH, std::back_inserter(both));
  Badges broken = BrokenBy(withDH, *setInfo.roster(), LineupKind::Pitcher);
  // The second order is checked only if the first breaks no badge, so the box lists the losses of
  // one order.
  if (broken.empty()) broken = BrokenBy(withoutDH, *setInfo.roster(), LineupKind::Pitcher);
  auto send = [=, this] { AfterDeckCheck(broken, [=, this] { SendOptimized(both, true); }); };
  // If the two orders use different players, the user has to agree to that first; the badge check
  // follows the answer.
  if (IsEqaulsByBatterLineup(withDH, withoutDH)) return send();
  MessageBoxUI::Ask({.notiType = NotiType::Question, .msg = kAskOrdersDiffer}, {this, send});
}

void TeamManageRosterScene::SendOptimized(const Proposal& lineup, bool isBatters) {
  GProtocol::OnSend_R_LINEUP_OPTIMIZE(setInfo.rosterNo, isBatters, lineup);
}
