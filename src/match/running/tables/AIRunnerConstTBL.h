#pragma once

#include "app/tables/LineTable.h"

GAME_ENUM(AIRunnerConstType, int, BestBaseRun100MeterTime, WorstBaseRun100MeterTime, NextBaseRunJudgment,
          BestNextBaseRunJudgmentRange, WorstNextBaseRunJudgmentRange, HeadFirstSliding, RunnerSpeedRevision1_B,
          RunnerSpeedRevision2_B, RunnerSpeedRevision3_B, RunnerSpeedRevision4_B, RunnerSpeedRevision1,
          RunnerSpeedRevision2, RunnerSpeedRevision3, RunnerSpeedRevision4, LeadOff_Repeat_Max,
          Best_LeadOff_Step_Length, Worst_LeadOff_Step_Length, Best_LeadOff_Return_Speed, Worst_LeadOff_Return_Speed,
          LeadOff_Return_Delay_Time_Min, LeadOff_Return_Delay_Time_Max, TAGUP_2_3_OFFSET, TAGUP_3_H_OFFSET,
          Halfway_FlyBall_Range_Min, Halfway_FlyBall_Range_Max, Halfway_Distance_near, Halfway_Distance_normal,
          Halfway_Distance_far, Advance_Input_Length, Return_Input_Length, Non_Force_Run_Max, Non_Force_Run_Min,
          ADVANCE_Run_Max, ADVANCE_Run_Min, BACK_Run_Max, BACK_Run_Min, STEAL_SUCCESS_PROTAGE, LEAD_DEFAULT_DISTANCE,
          LEAD_DECREASE_BEST_MAX, LEAD_DECREASE_BEST_MIN, LEAD_DECREASE_WORST_MAX, LEAD_DECREASE_WORST_MIN,
          LEAD_RETURN_RATE_BEST, LEAD_RETURN_RATE_WORST, LEAD_TAGMOTION_TIME, LEAD_MAXIMUM_DISTANCE,
          USE_OVERRUN_PATH_OFFSET, Max)

/// Values that tune base running, all in one line of the table.
class AIRunnerConstTBL : public LineTable<AIRunnerConstTBL, AIRunnerConstType> {};
