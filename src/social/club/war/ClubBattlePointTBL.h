#pragma once

#include "app/tables/Table.h"

struct ClubBattleClassPointInfo {
  int pointType, userClass, pointValue;
  StringId stringID;
};

/// The club war points that each kind of result earns in each versus class.
class ClubBattlePointTBL : public ListTable<ClubBattlePointTBL, ClubBattleClassPointInfo> {
 public:
  static auto GetPointList(int userClass) { return FindRows(&ClubBattleClassPointInfo::userClass, userClass); }

 private:
  ClubBattleClassPointInfo ReadRow(const Row& row) override;
};
