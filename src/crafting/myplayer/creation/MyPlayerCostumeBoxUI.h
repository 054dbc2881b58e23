#pragma once

#include "crafting/myplayer/creation/MyPlayerItemListUI.h"

/// One choice: its name and what was chosen, over the list of its options.
class MyPlayerCostumeBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  /// Takes the start choice, which is random for most.
  void ApplyRandom();
  /// The name changes with the position.
  void ShowTitle();
  void OnClose();

  /// From the layout.
  MyCostumeType type = MyCostumeType::NONE;
  Callback<MyCostumeType> onClickItem;
  /// Also takes whether its list is open now.
  Callback<MyCostumeType, bool> onClickOpenItemList;

 private:
  void SetDescLabel(StringId name);
  void OnClickOpenItemList();

  Ref<Label> label_Title, label_Desc;
  Ref<Object> go_Open;
  Ref<MyPlayerItemListUI> myPlayerItemListUI;
};
