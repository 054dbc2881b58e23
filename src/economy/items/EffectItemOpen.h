#pragma once

#include "economy/items/ItemUnit.h"
#include "ui/base/MessageItemBoxUI.h"

/// Shows the items that came out of a package.
class EffectItemOpen {
 public:
  static void Open(int /*openItemID*/, const ItemUnitsEx& rewards) {
    MessageItemBoxUI::OpenDialog(rewards.items, {}, {.msg = StringId{812001}});
  }
};
