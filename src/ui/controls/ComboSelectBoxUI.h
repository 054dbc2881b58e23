#pragma once

#include "ui/screens/UIBase.h"

class GameObjectPool;
class Grid;
class Label;
class Sprite;

/// Called with the chosen entry's index, counted from 1.
using dgOnSelectCombo = Callback<uint8_t>;

/// An entry of a combo box.
class ComboSelectListItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(uint8_t index, uint8_t selectedIndex);
  void SetNameColor(bool isSelected);
  void OnClick_ComboItem();

  dgOnSelectCombo onSelectCombo;
  int NameStringID = 0;
  uint8_t currItemIndex = 1;

 private:
  Ref<Sprite> sprite_BG;
  Ref<Label> label_Name;
};

/// A list to choose one entry from; its owner shows and closes it.
class ComboSelectBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void SetPanelDepth(int depth);

  /// Numbers the grid's entries, marks the selected one and hides the box.
  void Apply(uint8_t selectedIndex);
  /// `index` is the place in the grid, counted from 0.
  void ApplyItem(uint8_t index, uint8_t selectedIndex);
  void RefreshUI();
  void OnClose() { SetActive(false); }
  void OnClick_SelectComboItem(uint8_t index) { onSelectCombo(index); }

  Ref<Grid> uiGrid;
  Ref<UIBase> prefab_ListItem;
  Ref<GameObjectPool> pool_ListItem;
  dgOnSelectCombo onSelectCombo;
};
