#pragma once

#include "league/tables/LevelTable.h"

GAME_ENUM(GameRuleData, int, HoldStaminaMinus, StaminaWarning, StaminaWarningSection, ButtonDisableTime,
          PickOffLimitCount, ChangePitcherStamina, Normal_Control_Miss, PowerPitching_Miss, PowerPitching_Miss_Min,
          FailPitching_Miss, Gauge_Charging_Speed, Normal_Piching_Power_Min, Normal_Piching_Power_Max,
          Max_Piching_Power_Min, Max_Piching_Power_Max, Power_Piching_Power_Min, Power_Piching_Power_Max,
          Fail_Piching_Power_Min, Fail_Piching_Power_Max, Best_Gauge_Const, Power_Gauge_Const, Normal_Decrease_Con_Min,
          Normal_Decrease_Con_Max, Best_Decrease_Con_Min, Best_Decrease_Con_Max, Power_Decrease_Con_Min,
          Power_Decrease_Con_Max, Fail_Decrease_Con_Min, Fail_Decrease_Con_Max, Hit_Decrease_Con, HR_Decrease_Con,
          Mental_Tension_Const, Mental_Tension_Runner_Speed, Fullcount_StaminaMinus_Protage, RECOVERY_INN_PROTAGE_MAX,
          RECOVERY_INN_PROTAGE_MIN, RECOVERY_INN_VARIABLE_BASIC, RECOVERY_INN_VARIABLE_DECREASE_CON, RECOVERY_INN_BASIC,
          RECOVERY_INN_LIMIT, PITCH_DECREASE_STAMINA_SP, PITCH_DECREASE_STAMINA_RP, PITCH_DECREASE_STAMINA_CP,
          PITCH_RELEASE_SELECT, Max)

/// Values that tune pitching, stamina and recovery, for the difficulty of the current match.
class GameRuleTBL : public LevelTable<GameRuleTBL, GameRuleData> {};

inline float Rule(GameRuleData key) { return GameRuleTBL::GetData(key); }
