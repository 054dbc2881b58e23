#pragma once

#include "app/helpers/ExpireTimer.h"

/// The board whose slots the user completes by watching adverts, as the server last described it.
struct ADBingoData {
  NESTED_ENUM(BingoItemState, int, None = -1, Base, Open, Complete, Max)
  static constexpr int side = 5, slotCount = side * side, lineCount = 2 * side + 2;

  /// The slots of a line: lines 1 to 5 are the columns, 6 is the diagonal from the top right, 7 to 11 are the rows, and
  /// 12 is the diagonal from the top left.
  static std::array<int, side> LineSlots(int line) {
    auto from = [](int first, int step) {
      return std::array{first, first + step, first + 2 * step, first + 3 * step, first + 4 * step};
    };
    if (line <= side) return from(line - 1, side);
    if (line == side + 1) return from(side - 1, side - 1);
    return line < lineCount ? from((line - side - 2) * side, 1) : from(0, side + 1);
  }

  bool isActive() const { return isEnable; }
  bool canShow() const { return isEnable && curCount < maxCount; }
  bool isEnableADBtn() const { return isEnable && slotRemainTimer.isExpire(); }
  bool IsLineComplete(int line) const {
    return std::ranges::all_of(LineSlots(line), [&](int i) { return At(lstBingo, i) == BingoItemState::Complete; });
  }

  bool isEnable = false;
  int curCount = 0, maxCount = 0;
  /// The states of the slots, row by row from the top left.
  std::array<BingoItemState, slotCount> lstBingo{};
  /// Runs until the user can watch the next advert.
  ExpireTimer slotRemainTimer;
  /// Runs until this board is replaced by a new one.
  ExpireTimer remainTimer;
};
