#pragma once

GAME_ENUM(EffectSoundType, int, CallBall = 1, CallBall2, CallBall3, CallBaseOnBalls, CallFair, CallFoul, CallHitByPitch,
          CallHomeRun, CallOut, CallHomeOut, CallSafe, CallHomeSafe, CallStrike, CallStrike2, CallStrikeOut, CallTime,
          CatcherCatch, DefenseCatch, CatchMiss, Hit1, Hit2, Hit3, Bunt, FenceHit, HitMiss1, Score, CrowdCheerHit_Home,
          CrowdCheerHomerun_Home, CrowdIdle, CrowdIdleFullcount, CrowdJeer_Home, DefenseThrow, RunnerSliding,
          DefenderSliding, PitchBall, HitByPitch, HitBump, BallAppear, BurningCrowd, CrowdCheerHit_Away,
          CrowdCheerHomerun_Away, CrowdJeer_Away, Get_Reward, Refresh_Reward, Max)

GAME_ENUM(CheerSoundType, int, Charge_01 = 301, Charge_02, Charge_03, Charge_04, Charge_05, Charge_06, Max)

/// The moments that the commentator speaks about.
GAME_ENUM(CommentatorSoundType, int, Openning = 1, InningChange, Closing, BatterAdmission, BatterChange, PitcherChange,
          Pitching, Ball, Strike, SwingOut, BaseOnBalls, HitByPitch, WildPitch, Hold, FoulBall, Bunt, InField, OutField,
          BallCatchByDefender, Hit, Homerun, Error, Hustle, DefenderThrow, DefenderThrowResult, DoublePlay, SwingStrike,
          StrikeOut, Foul, FoulFlyOut, HoldJudge, Steal, StealSuccess, StealFail, GainPoint, LostPoint, Max)

/// The commentator's recordings have no names here, because they are played by their paths. All of them use `Max`, so
/// only one plays at a time.
GAME_ENUM(CommentarySoundType, int, Max)
