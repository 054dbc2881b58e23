#pragma once

#include "crafting/myplayer/creation/MyPlayerItemListUI.h"

/// One choice in the creation of a player, such as his position or his hair: its title, the chosen option, and below
/// them the list of options.
class MyPlayerCostumeBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  /// Chooses the option with which a new player begins. Despite its name, that is not a random one for every choice.
  void ApplyRandom();
  /// Updates the title, which can depend on the position.
  void ShowTitle();
  void OnClose();

  /// Set in the layout.
  MyCostumeType type = MyCostumeType::NONE;
  Callback<MyCostumeType> onClickItem;
  /// Gets the type, and whether its list is open.
  Callback<MyCostumeType, bool> onClickOpenItemList;

 private:
  void SetDescLabel(StringId name);
  void OnClickOpenItemList();

  Ref<Label> label_Title, label_Desc;
  Ref<Object> go_Open;
  Ref<MyPlayerItemListUI> myPlayerItemListUI;
};
