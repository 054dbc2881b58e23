#pragma once

#include "crafting/myplayer/creation/MyPlayerCostumeBoxUI.h"

class ScrollView;

/// A tab of the creation screen: a column of choices, of which only one can be open at a time.
class SettingPageUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// Sets all choices to those with which a new player begins, most of them at random.
  virtual void Apply();
  void CloseItemList();

  Callback<MyCostumeType> onClickItem;
  /// Called when a list opens or closes, so that the camera can follow.
  Callback<MyCostumeType, bool> onCheckOpenItemList;

 protected:
  /// Called before the new choice is shown.
  virtual void OnChosen(MyCostumeType /*type*/) {}
  Ref<MyPlayerCostumeBoxUI> Box(MyCostumeType type) const;

  std::vector<Ref<MyPlayerCostumeBoxUI>> costumeItems;

 private:
  void OnClickItem(MyCostumeType type);
  void OnCheckOpenItemList(MyCostumeType type, bool isOpenList);

  Ref<ScrollView> uiScroll;
};
