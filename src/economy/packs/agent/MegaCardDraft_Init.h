#pragma once

#include "cards/PlayerBase.h"
#include "engine/scene/Routine.h"
#include "ui/screens/UIBase.h"

class DraftSlotUI;
class Label;

/// Turns up the cards of a card agent's new offer (`MegaCardDraft`), one with each tap.
class MegaCardDraft_Init : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const CardList& cards);
  void OnClickNext();

  Callback<> onPlayEnd;

 private:
  Routine TurnUpNext();

  Ref<DraftSlotUI> uiCardItem;
  Ref<Label> label_Count;
  Ref<Object> goCount, label_Click;
  CardList cards_;
  int idx = 0;
  bool isTurning_ = false;
};
