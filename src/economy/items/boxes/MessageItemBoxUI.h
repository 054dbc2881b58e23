#pragma once

#include "economy/items/boxes/ItemBoxUI.h"
#include "user/items/ItemUnit.h"

class Grid;
class PlayerBase;
class ScrollView;
class StaffBase;

/// A message with a row of items and cards, which scrolls when there are more than five.
class MessageItemBoxUI : public ItemBoxUI {
 public:
  NESTED_ENUM(TYPE, int, Player, Item)
  using Items = std::vector<ItemUnitEx>;
  using Players = std::vector<Ptr<PlayerBase>>;

  /// Shows these cells; the box takes them over and destroys them.
  static Ref<MessageItemBoxUI> OpenDialog(const std::vector<Ref<Object>>& obj, const BoxMessage& message);
  // If there is nothing to show, these open no box and never answer.
  static Ref<MessageItemBoxUI> OpenDialog(const Items& Itemlist, const Players& PlayerList, const BoxMessage& message);
  static Ref<MessageItemBoxUI> OpenDialog(const Items& Itemlist, const Players& PlayerList,
                                          const std::vector<Ptr<StaffBase>>& staffList, const BoxMessage& message);
  /// `arg1` and `arg2` are an item id and its count, or a player id and the card's enchant level.
  static Ref<MessageItemBoxUI> OpenDialog(TYPE type, int arg1, int64_t arg2, const BoxMessage& message);

  /// Makes a cell that shows the item.
  static Ref<Object> SetItemIcon(int nItemUID, int64_t nCount);
  static Ref<Object> GetItemObj(ITEM_BOX_OBJECT type);

  void Describe(Fields& f) override;
  void Clear() override;
  bool Shuts() override;
  void OnMessage(MsgID msgID) override;

 private:
  void ClearCells();

  Ref<ScrollView> sv_Item;
  Ref<Grid> grid_Item;
};
