#include "social/attendance/EventGiftTBL.h"

TABLE(EventGiftTBL)

/// Reads pairs of an item and its count, and leaves out incomplete ones.
static std::vector<ItemUnit> ReadItems(const Row& row, int column) {
  constexpr int kMost = 5;
  std::vector<ItemUnit> items;
  for (int i = 0; i < kMost; ++i, column += 2) {
    if (ItemUnit item{row.Int(column), row.Int(column + 1)}; item.isValid()) items.push_back(item);
  }
  return items;
}

EventGiftData EventGiftTBL::ReadRow(const Row& row) {
  return {.attendType = EventGiftData::AttendType(row.Int(0)),
          .attendCount = row.Int(1),
          .isDaily = row.Int(2) != 0,
          .lstItem = ReadItems(row, 3),
          .lstBonusItem = ReadItems(row, 14),
          .stringID = row.StringId(13)};
}
