#pragma once

/// How the camera moves in a set-up.
GAME_ENUM(CameraActionType, int, None, TraceTarget, TraceHit, TraceHomerun, BatterLink, Max)
GAME_ENUM(CameraLevel, int, _00, _01, _02, _All = 2)

/// The camera's set-ups: a place and a lens for each kind of scene. The preferences store the numbers of the views that
/// users choose.
GAME_ENUM(CameraType, int, None, BatterCameraL, BatterCameraR, TurnEndCamera, SingleAIPlayCamera, GameStart_Wait_01,
          GameStart_Wait_02, GameStart_Wait_03, GameStart, GameStart_Att, GameStart_Def, Pitcher_come_R, Pitcher_come_L,
          Batter_come_R, Batter_come_L, Pitcher_come_equip_R, Pitcher_come_equip_L, Batter_come_equip_R,
          Batter_come_equip_L, Batter_View_01, Batter_View_02, Batter_View_03, Batter_View_04, Pitcher_View_01,
          Pitcher_View_02, Pitcher_View_03, Pitcher_View_04, ChangeInning_01, ChangeInning_02, ChangeInning_03,
          ChangeInning_04, ChangeInning, Foul_Att_01, Foul_Att_02, Foul_Att_03, BigHomeRun_R_01, BigHomeRun_R_02,
          BigHomeRun_R_03, BigHomeRun_L_01, BigHomeRun_L_02, BigHomeRun_L_03, HomeRun_R, HomeRun_L, HomeRun_base1,
          HomeRun_base2, HomeRun_base3, HomeRun_Score1, HomeRun_Score2, HomeRun_Score3, HomeRun_Score4,
          HomeRun_Out_Batter, HomeRun_Out_Pitcher, HomeRun_P, TraceCamera_01, TraceCamera_02, TraceCamera_03,
          TraceCamera_04, TraceCamera_05, BatterLinkCamera_R, BatterLinkCamera_L, Contend_base1, Contend_home,
          HitbyPitch, BaseonBall, Check_base1, Check_base2_Att, Check_base2_Def, Check_base3, Steal_Att_02,
          Steal_Att_03, Steal_Def_02, Steal_Def_03, GameEnd_Draw_R, GameEnd_Draw_L, GameEnd_Win_Normal,
          GameEnd_Win_Normal_L, GameEnd_Win_Normal_R, GameEnd_Win_Important, GameEnd, B_Looking_SO_R, B_Looking_SO_L,
          B_Swing_SO_R, B_Swing_SO_L, P_SO_R, P_SO_L, P_SO_Change_R, P_SO_Change_L, P_warning, Batter_score_01,
          Batter_score_02, Batter_score_03, Change_Pitcher_R, Change_Pitcher_L, Change_Defence, Change_Batter,
          Change_Runner, BehindCatch_Catcher, IntentionalWalk, AutoPlayCamera_01, AutoPlayCamera_02, AutoPlayCamera_03,
          AutoPlayCamera_04, AutoPlayCamera_05, AutoPlayCamera_06, AutoPlayCamera_07, AutoPlayCamera_08,
          AutoPlayCamera_09, AutoPlayCamera_10, AutoPlayCamera_End, GameEnd_Good_Bye_Hit_Runer,
          GameEnd_Good_Bye_Hit_Ceremony, GameEnd_Good_Bye_homerun_Runer, GameEnd_Good_Bye_homerun_Ceremony,
          Pitcher_come_R_01, Pitcher_come_R_02, Pitcher_come_R_03, Pitcher_come_R_04, Pitcher_come_R_05,
          Pitcher_come_R_06, Pitcher_come_R_07, Pitcher_come_R_08, Pitcher_come_R_09, Pitcher_come_L_01,
          Pitcher_come_L_02, Pitcher_come_L_03, Pitcher_come_L_04, Pitcher_come_L_05, Pitcher_come_L_06,
          Pitcher_come_L_07, Pitcher_come_L_08, Pitcher_come_L_09, Batter_come_R_01, Batter_come_R_02, Batter_come_R_03,
          Batter_come_R_04, Batter_come_R_05, Batter_come_R_06, Batter_come_R_07, Batter_come_R_08, Batter_come_R_09,
          Batter_come_R_10, Batter_come_R_11, Batter_come_R_12, Batter_come_R_13, Batter_come_R_14, Batter_come_R_15,
          Batter_come_L_01, Batter_come_L_02, Batter_come_L_03, Batter_come_L_04, Batter_come_L_05, Batter_come_L_06,
          Batter_come_L_07, Batter_come_L_08, Batter_come_L_09, Batter_come_L_10, Batter_come_L_11, Batter_come_L_12,
          Batter_come_L_13, Batter_come_L_14, Batter_come_L_15, Max)
