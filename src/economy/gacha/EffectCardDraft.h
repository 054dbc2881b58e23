#pragma once

#include "ui/base/MessageItemBoxUI.h"

/// Shows the cards that came out of a pack.
class EffectCardDraft {
 public:
  static void Open(const std::vector<Ptr<PlayerBase>>& cards) {
    MessageItemBoxUI::OpenDialog({}, cards, {}, {.msg = StringId{812001}});
  }
  static void Open(const std::vector<Ptr<StaffBase>>& staffCards) {
    MessageItemBoxUI::OpenDialog({}, {}, staffCards, {.msg = StringId{812001}});
  }
};
