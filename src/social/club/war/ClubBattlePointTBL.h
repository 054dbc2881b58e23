#pragma once

#include "app/tables/Table.h"

/// What club war points are given for: T for the team, B for batting, P for pitching.
GAME_ENUM(CLUB_BATTLEPOINT_TYPE, int, None, T_Win, T_Draw, T_Lose, B_Hit, B_Homerun, B_RBI, B_Runs, B_StealSuccess,
          B_Balls, P_StrikeOut, P_Hold = 12, P_Save, MAX)

struct ClubBattleClassPointInfo {
  int pointType, userClass, pointValue;
  StringId stringID;
};

/// The club war points that a match against another user earns for each `pointType`. They depend on the class that the
/// user has reached in such matches (`userClass`).
class ClubBattlePointTBL : public ListTable<ClubBattlePointTBL, ClubBattleClassPointInfo> {
 public:
  static auto GetPointList(int userClass) { return FindRows(&ClubBattleClassPointInfo::userClass, userClass); }

 private:
  ClubBattleClassPointInfo ReadRow(const Row& row) override;
};
