#pragma once

#include "app/frame/NotOpenYet.h"
#include "economy/items/ItemUnit.h"
#include "ui/base/MessageItemBoxUI.h"

/// Shows the items that came out of a package.
class EffectItemOpen {
 public:
  static void Open(int /*openItemID*/, const ItemUnitsEx& rewards) {
    SkipNotOpenYet();  // The opening effect.
    MessageItemBoxUI::OpenDialog(rewards.items, {}, {.msg = StringId{812001}});
  }
};
