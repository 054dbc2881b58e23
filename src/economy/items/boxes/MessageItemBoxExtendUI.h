#pragma once

#include "economy/items/boxes/ItemBoxUI.h"
#include "user/items/ItemUnit.h"

class GameObjectPool;
class Grid;
class ScrollView;

/// A message with a list of rewards: up to five in a row, more in a scroll view.
class MessageItemBoxExtendUI : public ItemBoxUI {
 public:
  static inline Ref<MessageItemBoxExtendUI> uiBox;

  static Ref<MessageItemBoxExtendUI> OpenDialog(std::vector<ItemUnit> lstData, const BoxMessage& message);

  void Describe(Fields& f) override;
  void Init() override;
  void SetItem();

 private:
  Ref<Grid> uiGrid1, uiGrid2;
  Ref<ScrollView> uiScrollView;
  Ref<Object> goItem;
  std::vector<ItemUnit> lstData;
  Ref<GameObjectPool> goPool;
};
