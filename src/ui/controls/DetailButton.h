#pragma once

namespace DetailBox {

/// Which action buttons a detail view may enable.
struct DetailButton {
  bool isEnable() const { return typeNo > 0; }
  void SetTypeNo(int value) { typeNo = value; }

  int typeNo = 0;
};

}  // namespace DetailBox
