/*
 * Compares two cards and offers to swap them in a roster. `Apply` stores the cards, the roster's
 * number and the two actions, then draws everything; `Adjust` redraws from the stored cards alone.
 * A tap on a button goes through `Report`, which passes the roster and both ids to the matching
 * action. The swap itself is left to that action.
 */
#include "economy/carddetail/PlayerCompareUI.h"

#include "cards/PlayerBase.h"
#include "cards/rosters/RosterManager.h"
#include "cards/widgets/TeamManagePlayerStatCompareUI.h"
#include "economy/carddetail/CardFaces.h"
#include "economy/carddetail/PlayerDetailStateUI.h"
#include "engine/ui/Button.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerCompareUI)

bool PlayerCompareUI::IsPositionButtonActive(const PlayerBase& pb1, const PlayerBase& pb2) {
  return !pb1.isPitcher() && !pb2.isPitcher();
}

bool PlayerCompareUI::IsPositionButtonEnable(int roster, const PlayerBase& pb1, const PlayerBase& pb2) {
  Ptr<Roster> found = RosterManager::Inst().FindRoster(roster);
  // Swapping equal positions would change nothing. The second card also needs a slot in the
  // roster's lineup with a designated hitter, where a negative index means none.
  return pb1.batterPosition != pb2.batterPosition && found &&
         found->SlotOf(LineupKind::WithDH, pb2.uniqueID).index >= 0 && IsSatisfyPosition(pb1, pb2);
}

bool PlayerCompareUI::IsSatisfyPosition(const PlayerBase& main, const PlayerBase& swap) {
  // `DH` needs no fielding ability, and other positions need a value of at least 1. If `main` is
  // `DH` and `swap` plays in the field, only `main` has to prove that it can field the other's
  // position.
  auto canField = [](const PlayerBase& card, PlayerPosition position) {
    if (position == PlayerPosition::None || position == PlayerPosition::Max) return false;
    return position == PlayerPosition::DH || card.GetPositionStat(position) >= 1;
  };
  return canField(swap, main.batterPosition) && canField(main, swap.batterPosition);
}

void PlayerCompareUI::Describe(Fields& f) {
  FIELDS(DetailStateUI1, DetailStateUI2, uiStatCompare, label, go_Actions, button_ChangePosition, button_ChangePlayer,
         RootFrontCard, RootBackCard);
  METHOD(OnPositionChange);
  METHOD(OnPlayerChange);
}

void PlayerCompareUI::OnCreate() {
  constexpr StringId kFirstPlayer{921015}, kSecondPlayer{921016};
  UIUtil::SetLabel(label[0], kFirstPlayer);
  UIUtil::SetLabel(label[1], kSecondPlayer);
}

void PlayerCompareUI::Apply(int roster, const PlayerDetailBoxUI::SetInfo& setInfo, ChangeAction positionchange,
                            ChangeAction playerchange) {
  // Index 0 is the main card and 1 the other, the same order as in the labels, the card roots and
  // the ids that `Report` passes.
  player = {setInfo.mainPlayer, setInfo.subPlayer};
  rosterNo = roster;
  PositionChangeAction = std::move(positionchange);
  PlayerChangeAction = std::move(playerchange);
  const auto& [main, sub] = player;
  DetailStateUI1->Apply(main, setInfo.isMyMain, setInfo.detailButton, true);
  DetailStateUI2->Apply(sub, setInfo.isMySub, setInfo.detailButton, true);
  Adjust();

  // Outside a roster there is nothing to swap.
  UIUtil::SetActive(go_Actions, rosterNo > 0);
  // Being false for a missing card, `maySwap` also guards the dereferences in the next line. Two
  // batters who can't swap see a disabled button; with a pitcher or a missing card the button is
  // hidden.
  bool maySwap = main && sub && IsPositionButtonActive(*main, *sub);
  UIUtil::SetButtonEnable(button_ChangePosition, maySwap && IsPositionButtonEnable(rosterNo, *main, *sub));
  UIUtil::SetActive(button_ChangePosition, maySwap);
}

void PlayerCompareUI::Adjust() {
  const auto& [main, sub] = player;
  DetailStateUI1->Adjust(true);
  DetailStateUI2->Adjust(true);
  // The last argument is true only if both cards exist and are pitchers; a pitcher beside a batter
  // gives false.
  uiStatCompare->Apply(main, sub, main && sub && main->isPitcher() && sub->isPitcher());
  SetCardInfo(0);
  SetCardInfo(1);
}

void PlayerCompareUI::SetCardInfo(int index) {
  ShowCardFaces(player[index], RootFrontCard[index], RootBackCard[index]);
}

void PlayerCompareUI::Report(ChangeAction action) const {
  // `action` is a copy, so it stays alive even if it leads to an `Apply` that replaces the stored
  // one. With a card missing, nothing is reported.
  if (player[0] && player[1]) action(rosterNo, player[0]->uniqueID, player[1]->uniqueID);
}
