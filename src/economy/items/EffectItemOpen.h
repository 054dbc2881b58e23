#pragma once

#include "economy/packs/Openings.h"
#include "ui/screens/UIBase.h"
#include "user/items/ItemUnit.h"

class ClipPlayer;
class Label;
class Picture;

namespace Unit {
class ItemUnitUI;
}

/// Opens a package, a money pack or a box of player pieces, and shows what was in it, five things at a time.
class EffectItemOpen : public UIBase {
 public:
  /// If the user is still looking at the contents of another item, this waits until they have closed them.
  static void Open(int itemID, const ItemUnitsEx& itemUnits);

  void Describe(Fields& f) override;
  void Clear() override { Openings::Forget(); }
  /// Handles the back key: closes the screen if the user has seen everything, otherwise does nothing.
  bool Shuts() override;

 private:
  void Apply(int itemID, std::vector<ItemUnitEx> units);
  void RefreshList();
  void EndAnimation();
  void OnClick_Next();
  void OnClick_Close();

  Ref<ClipPlayer> eff_Scene, eff_Result;
  Ref<Picture> textureItem;
  Ref<Label> label_Title, label_Gold;
  Ref<Object> group_Gold, button_Next, button_Close;
  std::vector<Ref<Unit::ItemUnitUI>> cells;
  /// The photos of players, one for each cell.
  std::vector<Ref<Picture>> photos;
  /// The contents that the user has not seen yet.
  std::vector<ItemUnitEx> itemList;
};
