#pragma once

#include "engine/ui/Label.h"
#include "engine/ui/Picture.h"
#include "engine/ui/Sprite.h"
#include "ui/screens/UIBase.h"
#include "user/trophies/TrophyRoomManager.h"

namespace Unit {
class ItemUnitUI;
}

/// Shows a trophy or an item that a recipe needs, and how many of it the user has. Also shows trophies that are a
/// reward.
class MaterialTrophyItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  // These hide the widget if `info` is null, or if the id or the count is -1.
  void Apply(const TrophyMaterial* info);
  void Apply(int trophyUID, int itemCount);
  /// Shows an item that the recipe needs: `itemValue` of them, while the user has `itemCount`.
  void Apply(int itemID, int itemValue, int itemCount);

 private:
  void SetBackgroundActive(bool isTrophy);
  bool ShowTrophy(int trophyUID, int count);
  void ShowCount(bool isMet, int held, int asked);

  Ref<Sprite> sprite_TrophyBackground, sprite_ItemBackground;
  Ref<Picture> texture_Item;
  Ref<Label> label_ItemCount;
  Ref<Unit::ItemUnitUI> itemUI;
};
