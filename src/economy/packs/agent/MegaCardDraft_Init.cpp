/*
 * Turns up a hand in a single slot, one card after another. The first turns by itself, each later
 * one after a tap, and the tap after the last card calls `onPlayEnd`.
 */
#include "economy/packs/agent/MegaCardDraft_Init.h"

#include "economy/packs/DraftSlotUI.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MegaCardDraft_Init)

void MegaCardDraft_Init::Describe(Fields& f) {
  FIELDS(uiCardItem, label_Count, goCount, label_Click);
  METHOD(OnClickNext);
}

void MegaCardDraft_Init::Apply(const CardList& cards) {
  SetActive(true);
  cards_ = cards;
  idx = 0;
  uiCardItem->ListenTo({this, [this](int) { OnClickNext(); }}, 0);
  Start(TurnUpNext());
}

Routine MegaCardDraft_Init::TurnUpNext() {
  constexpr float kTurn = 0.5f;
  isTurning_ = true;
  UIUtil::SetActive(label_Click, false);
  uiCardItem->Clear();
  // `idx` moves on to the next card here, so the count below leaves out the current one: after the
  // first of five, 5 - 1 = 4 are hidden.
  uiCardItem->Apply(At(cards_, idx++));
  float suspense = uiCardItem->TurnUp();
  co_await RealSeconds{suspense + kTurn};
  int hidden = Count(cards_) - idx;
  UIUtil::SetLabel(label_Count, Format("{0}", hidden));
  UIUtil::SetActive(goCount, hidden > 0);
  UIUtil::SetActive(label_Click, true);
  isTurning_ = false;
}

void MegaCardDraft_Init::OnClickNext() {
  // A tap during a turn would start a second routine on the same slot and skip a card.
  if (isTurning_) return;
  HasIndex(cards_, idx) ? void(Start(TurnUpNext())) : onPlayEnd();
}
