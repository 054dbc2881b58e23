#pragma once

#include "economy/items/boxes/MessageItemBoxUI.h"
#include "ui/boxes/NotOpenYet.h"

/// Shows the cards that came out of a pack.
// Partial: only the entry that other screens call.
class EffectCardDraft {
 public:
  static void Open(const std::vector<Ptr<PlayerBase>>& cards) {
    SkipNotOpenYet();  // The opening effect.
    MessageItemBoxUI::OpenDialog({}, cards, {}, {.msg = StringId{812001}});
  }
  static void Open(const std::vector<Ptr<StaffBase>>& staffCards) {
    SkipNotOpenYet();  // The opening effect.
    MessageItemBoxUI::OpenDialog({}, {}, staffCards, {.msg = StringId{812001}});
  }
};
