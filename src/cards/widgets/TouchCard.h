#pragma once

#include "ui/screens/UIBase.h"

class TouchArea;

namespace Card {
GAME_ENUM(SelectType, int, None, Dest, Src)
}

/// What the widgets of player cards and of staff cards have in common: they can be touched and selected.
class TouchCard : public UIBase {
 public:
  using dgOnClickCard = Callback<int>;

  /// 0 without a card.
  virtual int uniqueID() const = 0;
  virtual void SetSelected(bool /*isActive*/, Card::SelectType /*type*/) {}
  virtual void SetEnableCollider(bool isActive);
  virtual void SetSlotNo(int /*index*/) {}
  Ref<TouchArea> touchArea() const;

  /// Called with the `designID`, which is the player's or the staff member's id. The callbacks below get the unique id.
  dgOnClickCard onClick;
  dgOnClickCard onClickUID, onPressEvent, onReleaseEvent;

 protected:
  virtual int designID() const = 0;
};
