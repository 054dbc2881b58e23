#pragma once

/// The condition under which a skill or an ability applies.
GAME_ENUM(SkillTermsType, int, eTerms_FirstStageInning = 1, eTerms_MiddleStageInning, eTerms_LastStageInning,
          eTerms_OverStageInning, eTerms_NowInningCheck, eTerms_Lose, eTerms_Draw, eTerms_Win, eTerms_LoseRunCountCheck,
          eTerms_WinRunCountCheck, eTerms_NoRunner, eTerms_ScoringRunner, eTerms_1BaseRunner, eTerms_2BaseRunner,
          eTerms_3BaseRunner, eTerms_FullBaseRunner, eTerms_Infielder, eTerms_Outfielder, eTerms_StartingPitcher,
          eTerms_MiddleRelief, eTerms_Closer, eTerms_0Out, eTerms_1Out, eTerms_2Out, eTerms_NoCount, eTerms_2Strike,
          eTerms_3Ball, eTerms_FullCount, eTerms_PAInStrikeOut, eTerms_PAInHBB, eTerms_PAInHit, eTerms_PAIn2BaseHit,
          eTerms_PAIn3BaseHit, eTerms_PAInHomeRun, eTerms_Before3PAOut, eTerms_Before3PAHit, eTerms_NoRecord,
          eTerms_VsRightPitcher, eTerms_VsLeftPitcher, eTerms_BeforePAPSO, eTerms_SOUpCountCheck,
          eTerms_BeforePABB_PHBB, eTerms_BB_HBPDownCountCheck, eTerms_BeforePAPHit, eTerms_HitDownCountCheck,
          eTerms_BeforePAPHomeRun, eTerms_HomeRunDownCountCheck, eTerms_PitchingUPCountCheck, eTerms_VsRightBatter,
          eTerms_VsLeftBatter, eTerms_VsSubBatter, eTerms_BattingOrderNumberCheck, eTerms_VsBattingOrderNumberCheck,
          eTerms_BeforePAHit, eTerms_BeforePAHomeRun, eTerms_BeforeBatterHit, eTerms_BeforeBatterHomeRun,
          eTerms_BaseRunner, eTerms_DefensePosSame, eTerms_InningStartBatter, eTerms_InGameSubBatter, eTerms_FirstER,
          eTerms_InPennantRace, eTerms_InPostSeason, eTerms_VsPitcherYearCheck, eTerms_VsTeamCheck,
          eTerms_UseTeamDeckCheck, eSituation_RosterPos, eSituation_TrainingPoint, eSituation_SeasonReward,
          eSituation_LiveBattleReward, eSituation_TurnBattleReward, eSituation_VsLeague, eSituation_VsDivision,
          eSituation_VsTeam, eSituation_VsPlayerKind, eSituation_PlayStadium, eSituation_VsEnchant, eMax)
