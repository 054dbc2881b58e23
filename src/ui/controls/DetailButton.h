#pragma once

namespace DetailBox {

/// A card's detail view has buttons that lead to the screens on which the card is changed. They only work if `typeNo`
/// is above 0.
struct DetailButton {
  bool isEnable() const { return typeNo > 0; }
  void SetTypeNo(int value) { typeNo = value; }

  int typeNo = 0;
};

}  // namespace DetailBox
