#pragma once

#include "economy/items/ItemUnit.h"
#include "economy/items/boxes/MessageItemBoxUI.h"
#include "ui/boxes/NotOpenYet.h"

/// Shows the items that came out of a package.
// Partial: only the entry that other screens call.
class EffectItemOpen {
 public:
  static void Open(int /*openItemID*/, const ItemUnitsEx& rewards) {
    SkipNotOpenYet();  // The opening effect.
    MessageItemBoxUI::OpenDialog(rewards.items, {}, {.msg = StringId{812001}});
  }
};
