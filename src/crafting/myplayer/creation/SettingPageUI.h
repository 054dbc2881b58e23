#pragma once

#include "crafting/myplayer/creation/MyPlayerCostumeBoxUI.h"

class ScrollView;

/// A tab of the creation screen: choices below each other, of which at most one is open.
class SettingPageUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// Takes the start choices anew.
  virtual void Apply();
  void CloseItemList();

  Callback<MyCostumeType> onClickItem;
  /// The camera follows the open list.
  Callback<MyCostumeType, bool> onCheckOpenItemList;

 protected:
  /// Before the change is shown.
  virtual void OnChosen(MyCostumeType /*type*/) {}
  Ref<MyPlayerCostumeBoxUI> Box(MyCostumeType type) const;

  std::vector<Ref<MyPlayerCostumeBoxUI>> costumeItems;

 private:
  void OnClickItem(MyCostumeType type);
  void OnCheckOpenItemList(MyCostumeType type, bool isOpenList);

  Ref<ScrollView> uiScroll;
};
