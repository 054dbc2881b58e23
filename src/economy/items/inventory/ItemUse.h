#pragma once

#include "app/frame/SceneType.h"
#include "economy/items/ItemTypes.h"

/// What the inventory's button does with an item of one category.
struct ItemUse {
  enum class Way { None, Open, PieceBox, ChangeTeam, Go };

  /// `None` for items that are only kept there.
  static const ItemUse& Of(ITEM_EFFECT_CATEGORY category);

  ITEM_EFFECT_CATEGORY category = ITEM_EFFECT_CATEGORY::effect_none;
  Way way = Way::None;
  /// Of a stack, opened by one tap.
  int mostAtOnce = 1;

  // The screen where it is spent.
  StringId place{};
  SceneType scene = SceneType::None;
  int subScene = 0;
};
