#pragma once

#include "app/tables/Table.h"

struct ClubBattlePointBonusRatioData {
  int memberCount;
  /// In percent of the points that the members have earned.
  float bonusRatio;
};

/// The bonus on the points that a club has earned in the club war. It depends on how many of the members take part.
class ClubBattlePointBonusRatioTBL : public ListTable<ClubBattlePointBonusRatioTBL, ClubBattlePointBonusRatioData> {
 public:
  /// 0 for a number without a row.
  static float GetData(int count) {
    const ClubBattlePointBonusRatioData* row = FindRow(&ClubBattlePointBonusRatioData::memberCount, count);
    return row ? row->bonusRatio : 0;
  }

 private:
  ClubBattlePointBonusRatioData ReadRow(const Row& row) override { return {row.Int(0), row.Float(1)}; }
};
