/*
 * Names the modes, sides, states and play modules of a match. The order of the states carries
 * meaning: `IsDecided` compares them with `>`, `>=` and `<=`, so moving or inserting one around
 * `PitchAndSteal`, `Hit` or `ControlEnd` changes its answer.
 */
#pragma once

namespace Match {

GAME_ENUM(GameMode, int, None, Season, Versus, TurnVersus, Challenge, Tutorial, HomerunMode, ClubOccupy, Editor, Max)
GAME_ENUM(FieldType, int, Away, Home, Max)

GAME_ENUM(StateType, int, None, StartWait, Wait, MatchInfo, AttackLineupInfo, DefenseLineupInfo, PitcherAdmission,
          BatterAdmission, PlayerStatusView, PitchAndSteal, ThrowWait, ThrowStart, Throw, Hit, ThrowEnd, Hold, Control,
          ControlEnd, TurnEnd, HomeRun, Score, ChangeInning, ChangeInningEnd, ChangePlayer, Pause, GameEnd, GameExit,
          WalkOff, Max)

GAME_ENUM(PlayModuleType, int, Single, SingleAI, SingleView, Network, NetworkAI, NetworkView, TurnVersus, Tutorial,
          HomerunDerby, HomerunMode, Challenge, ChallengeAI, Max)

}  // namespace Match
