#pragma once

#include "economy/gacha/Openings.h"
#include "economy/items/ItemUnit.h"
#include "ui/screens/UIBase.h"

class ClipPlayer;
class Label;
class Picture;

namespace Unit {
class ItemUnitUI;
}

/// A package, a sack or a box is opened, and what it held is shown, five things at a time.
class EffectItemOpen : public UIBase {
 public:
  /// While another one is being watched, it waits for its turn.
  static void Open(int itemID, const ItemUnitsEx& itemUnits);

  void Describe(Fields& f) override;
  void Clear() override { Openings::Forget(); }
  /// The back key closes it once everything has been seen, and never reaches what lies below.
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
  /// By cell.
  std::vector<Ref<Picture>> photos;
  /// What has not been shown yet.
  std::vector<ItemUnitEx> itemList;
};
