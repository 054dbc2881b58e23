#pragma once

#include "app/frame/SceneType.h"
#include "user/items/ItemTypes.h"

/// What the inventory's button does with the items of a category.
struct ItemUse {
  enum class Way { None, Open, PieceBox, ChangeTeam, Go };

  /// `way` is `None` for items that can't be used from the inventory.
  static const ItemUse& Of(ITEM_EFFECT_CATEGORY category);

  ITEM_EFFECT_CATEGORY category = ITEM_EFFECT_CATEGORY::effect_none;
  Way way = Way::None;
  /// How many of a stack one tap opens.
  int mostAtOnce = 1;

  // The screen where the item is used, for `Way::Go`.
  StringId place{};
  SceneType scene = SceneType::None;
  int subScene = 0;
};
