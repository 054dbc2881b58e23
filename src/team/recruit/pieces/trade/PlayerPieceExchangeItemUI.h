#pragma once

#include "ui/screens/UIBase.h"

class Button;
class Label;
class Sprite;
struct ItemTBLData;
namespace Unit {
class ItemUnitUI;
}

/// A reward of the piece trade, for which the user puts in pieces, and whether they can claim it.
class PlayerPieceExchangeItemUI : public UIBase {
 public:
  NESTED_ENUM(State, int, Possible, Progress, Exchange)

  void Describe(Fields& f) override;
  void Apply(int uniqueID, int itemUID, bool isSelect, State state);

  Callback<int> onClickSelect;

 private:
  void SetState(State state);
  void OnClickSelect();
  void OnClickDraftList();

  Ref<Unit::ItemUnitUI> itemUnit;
  Ref<Label> label_ItemName, label_State;
  Ref<Sprite> sprite_State;
  Ref<Object> go_Select;
  Ref<Button> btn_PlayerList;
  int uniqueID = 0;
  /// The reward. If there is a pack for each club, this is the one of the user's club.
  const ItemTBLData* itemData = nullptr;
};
