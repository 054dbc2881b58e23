#pragma once

#include "app/tables/Table.h"
#include "cards/records/StreakRecord.h"

struct SeasonStreakRecordData {
  bool isPitcher;
  StreakRecord::Type type;
  int streakRecordCount, priority;
};

/// How long a streak has to be before a match mentions it, and which of several is mentioned first.
class SeasonStreakRecordTBL : public ListTable<SeasonStreakRecordTBL, SeasonStreakRecordData> {
 public:
  static const SeasonStreakRecordData* GetData(StreakRecord::Type type) {
    return FindRow(&SeasonStreakRecordData::type, type);
  }
  /// `priority` counts from 0.
  static const SeasonStreakRecordData* GetData(int priority, bool isPitcher);

 private:
  SeasonStreakRecordData ReadRow(const Row& row) override;
};
