#pragma once

#include "app/tables/Table.h"

struct ClubBattlePointBonusRatioData {
  int memberCount;
  /// In percent of what they have earned.
  float bonusRatio;
};

/// By how much a club's points grow when this many of its members take part in the war.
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
