#pragma once

#include "economy/items/widgets/ItemUnitUI.h"

/// The only tool tip for items: it says what a pressed item is. It stays until `Hide`, or until the item's object is
/// gone or hidden; `showTime` has no effect.
class ItemToolTip final : public Singleton<ItemToolTip>, public Unit::ItemUnitUI::ToolTip {
 public:
  static std::string GetItemToolTip(const ItemUnit& item);

  void Show(const ItemUnit& item, const Ref<Object>& go, float showTime = 0) override;
  // These do nothing for the id -1 and for an empty text.
  void Show(StringId stringID, const Ref<Object>& go, float showTime = 0) override;
  void Show(std::string_view strString, const Ref<Object>& go, float showTime = 0);
  void Hide() override;
};
