#pragma once

#include "league/PlayType.h"

/// The role of a person on the field; `PlayerPosition` is a player's place in the lineup.
GAME_ENUM(E_PLAYER_POSITION, int, ePP_NONE, ePP_P, ePP_C, ePP_1B, ePP_2B, ePP_3B, ePP_SS, ePP_LF, ePP_CF, ePP_RF,
          ePP_DEF_MAX = ePP_RF, ePP_BATTER, ePP_RUNNER_1B, ePP_RUNNER_2B, ePP_RUNNER_3B, ePP_JUDGE_H, ePP_JUDGE_1B,
          ePP_JUDGE_2B, ePP_JUDGE_3B, ePP_COACH_1B, ePP_COACH_3B, ePP_RUNNER_TOTAL, TOTAL)

/// The batter's swing motions; those named `Hut` miss the ball.
GAME_ENUM(SwingType, int, None, Normal, Power, Foul, Homerun, HitMode, HitMode_HR, Hut_HR_1, Hut_HR_2, UnUsed_1,
          Hut_Center_1, Hut_Center_2, Hut_Center_3, Hut_Top, Hut_Left, Hut_Right, Hut_Bottom, OutRight, OutLeft,
          BuntOut = 20, BuntHut, BuntSwing, BuntFoul, Homerun2, Hut_TL = 30, Hut_TR, Hut_BL, Hut_BR)

/// What is reported to `GameManager`: by motions, by the ball, and by the fielders and runners.
GAME_ENUM(AnimatorEventType, int, Throw, Hit, Max)
GAME_ENUM(ObjectReportType, int, BallImpact, BallEnd, BallDead, BallInfieldFlyJudgeTiming, Max)
GAME_ENUM(AI_REPORT, int, eAR_NONE, eAR_FLY_CATCH, eAR_DEFENDER_BASE_CATCH, eAR_ATTACKER_BASE_REACH,
          eAR_DEFENDER_BASE_REACH, eAR_DEFENDER_BASE_TAG, eAR_ERRORBALL_CATCH)

/// The staged moments of a match: a camera shot and the motions that go with it.
GAME_ENUM(IngameDirectionType, int, Default, Wait_01, Wait_02, Wait_03, Start, Lineup_Att, Lineup_Def,
          PitcherAdmission_L, PitcherAdmission_R, BatterAdmission_L, BatterAdmission_R, PitcherAdmissionEquip_L,
          PitcherAdmissionEquip_R, BatterAdmissionEquip_L, BatterAdmissionEquip_R, IntentionalBaseOnBalls_L_Def,
          IntentionalBaseOnBalls_R_Def, IntentionalBaseOnBalls_L_Att, IntentionalBaseOnBalls_R_Att, Homerun_L,
          Homerun_R, HomerunTrace_L_01, HomerunTrace_L_02, HomerunTrace_L_03, HomerunTrace_R_01, HomerunTrace_R_02,
          HomerunTrace_R_03, HitByPitch, Balls, ThrowEnd_Steal3B_Att, ThrowEnd_Steal3B_Def, ThrowEnd_Steal2B_Att,
          ThrowEnd_Steal2B_Def, Looking_StrikeOut_L, Looking_StrikeOut_R, StrikeOut_L, StrikeOut_R, StrikeOut_Change_L,
          StrikeOut_Change_R, StrikeOut_Pitcher_L, StrikeOut_Pitcher_R, Hold_1B, Hold_2B_Att, Hold_2B_Def, Hold_3B,
          ChangeInning, ChangePitcher_L, ChangePitcher_R, ChangeCatcher, ChangeDefender, ChangeBatter_L, ChangeBatter_R,
          ChangeRunner, ChangePitcherEquip_L, ChangePitcherEquip_R, ChangeBatterEquip_L, ChangeBatterEquip_R, GameEnd,
          HomeRun_base1, HomeRun_base2, HomeRun_base3, HomeRun_Score1, HomeRun_Score2, HomeRun_Score3, HomeRun_Score4,
          BehindCatch, BatterLink_L, BatterLink_R, Contend_base1, Contend_home, Max)

namespace Match {

inline constexpr std::array kFielderRoles{
    E_PLAYER_POSITION::ePP_P,  E_PLAYER_POSITION::ePP_C,  E_PLAYER_POSITION::ePP_1B,
    E_PLAYER_POSITION::ePP_2B, E_PLAYER_POSITION::ePP_3B, E_PLAYER_POSITION::ePP_SS,
    E_PLAYER_POSITION::ePP_LF, E_PLAYER_POSITION::ePP_CF, E_PLAYER_POSITION::ePP_RF};
/// The runners on first, second and third.
inline constexpr std::array kRunnerRoles{E_PLAYER_POSITION::ePP_RUNNER_1B, E_PLAYER_POSITION::ePP_RUNNER_2B,
                                         E_PLAYER_POSITION::ePP_RUNNER_3B};
/// Everybody who may run the bases: the batter and the runners.
inline constexpr std::array kAttackerRoles{E_PLAYER_POSITION::ePP_BATTER, E_PLAYER_POSITION::ePP_RUNNER_1B,
                                           E_PLAYER_POSITION::ePP_RUNNER_2B, E_PLAYER_POSITION::ePP_RUNNER_3B};
inline constexpr std::array kUmpireRoles{E_PLAYER_POSITION::ePP_JUDGE_H, E_PLAYER_POSITION::ePP_JUDGE_1B,
                                         E_PLAYER_POSITION::ePP_JUDGE_2B, E_PLAYER_POSITION::ePP_JUDGE_3B};

constexpr int kRegulationInnings = 9, kOutsPerHalf = 3, kBattingOrderLength = 9;

/// Identifies a player in his team: the unique id of a user-created one, else the player id; 0 is nobody.
struct MatchId {
  int id = 0;
  bool isMyPlayer = false;

  bool operator==(const MatchId&) const = default;
};

GAME_ENUM(GameMode, int, None, Season, Versus, TurnVersus, Challenge, Tutorial, HomerunMode, ClubOccupy, Editor, Max)
GAME_ENUM(GameLevel, int, VeryEasy, Easy, Normal, Hard, VeryHard, Idiot)
GAME_ENUM(PlayModuleType, int, Single, SingleAI, SingleView, Network, NetworkAI, NetworkView, TurnVersus, Tutorial,
          HomerunDerby, HomerunMode, Challenge, ChallengeAI, Max)

GAME_ENUM(FieldType, int, Away, Home, Max)
GAME_ENUM(InningType, int, Top, Bottom, Max)
GAME_ENUM(ControlType, int, Player, AI, Server)
GAME_ENUM(BaseType, int, Base_1, Base_2, Base_3, Base_H, Max)

GAME_ENUM(StateType, int, None, StartWait, Wait, MatchInfo, AttackLineupInfo, DefenseLineupInfo, PitcherAdmission,
          BatterAdmission, PlayerStatusView, PitchAndSteal, ThrowWait, ThrowStart, Throw, Hit, ThrowEnd, Hold, Control,
          ControlEnd, TurnEnd, HomeRun, Score, ChangeInning, ChangeInningEnd, ChangePlayer, Pause, GameEnd, GameExit,
          WalkOff, Max)

GAME_ENUM(PitchRelease, int, Fail, Normal, Power, Best, Max)
GAME_ENUM(PitchCourse, int, LeftUp, Up, RightUp, Left, Center, Right, LeftDown, Down, RightDown, Max)
GAME_ENUM(DecreaseStaminaType, int, Throw, Hit, Homerun, Hold, Max)
GAME_ENUM(SwingTiming, int, VeryFast, Fast, Normal, Slow, VerySlow)
GAME_ENUM(BuntType, int, Left, Right)

/// How a pitch or a batted ball ended; `Balls` is a walk and `GroundDouble` a ground-rule double. `GroundBall` is every
/// fair ball that is not caught in the air, and `BuntOut` a third strike that was bunted foul. In a match that is only
/// reported in text, `GroundBall` is a hit and `BuntOut` an out on the ground.
GAME_ENUM(HitResult, int, None, Strike, Ball, HitByPitch, Balls, StrikeOut, FlyOut, BuntOut, SacrificeFly,
          SacrificeBunt, GroundBall, GroundDouble, Homerun, Foul)
/// The result that the umpire and the screens announce.
GAME_ENUM(TurnResult, int, Strike, StrikeOut, Out, Safe, Foul, Ball, BaseOnBalls, HitByPitch, GroundRuleDouble, Homerun,
          Grandslam, InFieldFly, Max)

/// For a match between two phones: the phase that both are in, and the state of each user.
GAME_ENUM(MatchStatus, int, Init, Buff, Ready, Start, Load, LoadComplete, Intro, IntroComplete, BatterAdmission,
          BatterAdmissionComplete, PlayerStatusView, Prepare2Throw, Prepare2ThrowComplete, Throw, ThrowEnd, TurnEnd,
          TurnEndComplete, Swing, InPlay, InPlayEnd, Score, ScoreComplete, Pause, ChangePlayerComplete, ChangeInning,
          ChangeInningComplete, Wait, End, Exit, Max)
GAME_ENUM(MatchPlayerStatus, int, Disconnect, Init, Ready, Loading, Wait, Play, View, Max)

}  // namespace Match
