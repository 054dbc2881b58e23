#pragma once

#include "economy/items/widgets/ItemUnitUI.h"

/// The one box that tells what a pressed item is. It stays until `Hide`, or until its object is gone.
class ItemToolTip final : public Singleton<ItemToolTip>, public Unit::ItemUnitUI::ToolTip {
 public:
  static std::string GetItemToolTip(const ItemUnit& item);

  void Show(const ItemUnit& item, const Ref<Object>& go, float showTime = 0) override;
  // The id -1 and an empty text show nothing new.
  void Show(StringId stringID, const Ref<Object>& go, float showTime = 0) override;
  void Show(std::string_view strString, const Ref<Object>& go, float showTime = 0);
  void Hide() override;
};
