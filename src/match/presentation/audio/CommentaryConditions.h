#pragma once

GAME_ENUM(CommentatorCheckType, int, Random, RivalMatch, PreInningScored, OverTime, GameResult, OutCount, Runner,
          BatterAdmission, ThreeBA_OrMore, HomerunBefore, RunnerExist, FirstBall, BallCount, BallJudge, HoldBase,
          FoulDirection, BuntDirection, InFieldHitDirection, OutFieldHitDirection, DefenderCatch, Hit, Homerun,
          FoulCall, Error, HustlePlay, DefenderThrow, DefenderThrowResult, HoldJudge, Steal, StealSuccess, StealFail,
          Max)

class CommentaryManager;

/// True if the commentator may say a line that has this condition, because it is true of the running match. What
/// `param` means depends on `func`.
bool IsConditionMet(const CommentaryManager& commentary, CommentatorCheckType func, int param);
