#pragma once

#include "app/tables/Table.h"

/// The gift that a user gets when they have logged in on `attendCount` days.
struct AccumulateGiftData {
  NESTED_ENUM(AttendType, int, None, /*in all*/ Accumulate, /*in a row*/ Continuous)

  static int MakeKey(AttendType attendType, int attendCount) { return attendCount | ToInt(attendType) << 16; }
  int key() const { return MakeKey(attendType, attendCount); }

  AttendType attendType;
  int attendCount, rewardItem, rewardItemCount;
};

class AccumulateGiftTBL : public KeyedTable<AccumulateGiftTBL, AccumulateGiftData, &AccumulateGiftData::key> {
 public:
  static const AccumulateGiftData* GetData(AccumulateGiftData::AttendType attendType, int attendCount) {
    return Find(AccumulateGiftData::MakeKey(attendType, attendCount));
  }

 private:
  AccumulateGiftData ReadRow(const Row& row) override;
};
