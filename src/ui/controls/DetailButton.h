#pragma once

namespace DetailBox {

/// Says whether the buttons in a card's detail view work. They lead to the screens on which the card is changed. Any
/// `typeNo` above 0 enables them all.
struct DetailButton {
  bool isEnable() const { return typeNo > 0; }
  void SetTypeNo(int value) { typeNo = value; }

  int typeNo = 0;
};

}  // namespace DetailBox
