#pragma once

#include "app/tables/Table.h"

/// The constants of turn versus, in one line.
class TurnVersusDefineTBL : public CustomTable<TurnVersusDefineTBL> {
 public:
  /// `ExtentionInningCount` is the last inning that can be played. From `Push_Activation_Time` seconds before the end
  /// of a turn, the waiting user can remind the other one.
  NESTED_ENUM(Type, int, ExtentionInningCount, ActivePoint_start, Max_MyTurn, Max_History_Num, Max_History_Day,
              Delete_Game_Day, Start_Match_Inning, MatchingPool_User_ActivePoint, Push_Activation_Time,
              Start_Tie_Breaker, Min_Play_Turn)

  /// 0 if the line is too short.
  static int GetData(Type uID) { return AtOrEmpty(Inst().values, ToInt(uID)); }

  void Destroy() override { values.clear(); }

 private:
  bool Load() override;

  std::vector<int> values;
};
