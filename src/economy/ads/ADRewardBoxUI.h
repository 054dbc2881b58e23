#pragma once

#include "ui/boxes/PopupUI.h"
#include "ui/screens/UIBase.h"
#include "user/items/ItemUnit.h"

class GameObjectPool;
class Label;
class ScrollView;

namespace Unit {
class ItemUnitUI;
}

/// One reward in the box: an item with its name and count.
class ADRewardItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const ItemUnit& item);

 private:
  Ref<Unit::ItemUnitUI> itemUnitUI;
  Ref<Label> label_Name, label_Count;
};

/// Lists the rewards for watching an advert, and asks whether the user wants to watch it.
class ADRewardBoxUI : public PopupUI {
 public:
  static Ref<ADRewardBoxUI> Open(int itemUID, Callback<> onClickAD);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  Ref<ScrollView> scrollView;
  Ref<Object> grid, row;
  Ref<GameObjectPool> pool;
};
