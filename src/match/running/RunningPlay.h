#pragma once

#include "league/MatchTypes.h"

enum class HITBALL_CATCH_TYPE : int;

/// What one runner knows and intends in a play. Only he changes it, by the orders that he gets; everybody else reads
/// it. Bases count from 0, the batter's box, to 4, home plate.
struct RunningPlay {
  /// The base on which the runner was when the play began.
  int startBase = 0;
  /// The last base that the runner has touched.
  int currentBase = 0;
  /// The base at the end of the current leg. Despite its name, `nextBase` is the one at which the runner means to stop.
  int targetBase = 0, nextBase = 0;
  /// The last base at which the runner was judged safe, and when, in seconds since the play began.
  int safeBase = 0;
  float safeTime = 0;
  /// The base to which a forced runner has to go, or -1.
  int mustBase = -1;
  /// The number of the current leg of the run, from 0.
  int overrunDataIndex = 0;

  bool isOut = false;
  bool isScore = false;
  /// True if the runner stands on a base.
  bool isBaseReach = false;
  bool isBack = false;
  bool isHalfWay = false;
  /// True if the throw arrives at the base at about the same time as the runner.
  bool isCompete = false;

  /// True if the runner is forced to advance by the ones behind him.
  bool isForce = false;
  /// True if the runner has to touch his base again, because a fly was caught or may be caught.
  bool isMustReturnBase = false;
  bool isTagUpReady = false;
  /// Only for the batter: true until it is known whether his ball was caught. Before that, his arrival at a base is not
  /// judged.
  bool isJudgeResultWait = false;
  /// True if the runner has to hold and watch the ball.
  bool isCatchRunHold = false;
  /// The farthest base to which the user has sent the runner since the hit, or 0. If he can't go at once, he does so
  /// when the ball is caught or has fallen.
  int orderedBase = 0;
  bool isEnableRun = true;
  /// True if the runner may go on past the base to which he is running.
  bool isEnableOverRun = true;
  /// True if a throw or a tag keeps the runner at his base for the rest of the play.
  bool isLimitRun = false;
  /// True until the runner has decided on this leg whether to run on past the next base.
  bool isCheckRun = true;

  float leadEndPosition = 0;
  bool isSteal = false;
  /// True if the runner will steal, but has not set off yet.
  bool bStealDelay = false;
  /// True if the runner is returning because of a pick-off throw.
  bool isHoldreturn = false;

  /// When the runner has finished turning round, in seconds since the play began.
  float turnEndTimeForDefenseAI = 0;
};

/// What all runners know about a play.
struct RunningScene {
  /// The kind of batted ball, by how it can be fielded.
  HITBALL_CATCH_TYPE hitBallType{};
  /// The number of outs when the ball was hit.
  int currOutCount = 0;
  /// True if a fielder has the ball.
  bool isCatch = false;
  bool bStealScene = false;
  /// True for a fly ball with fewer than two outs, on which runners may tag up.
  bool bTagupScene = false;
  /// Runners who have crossed the plate, but whose run does not count until the batter is safe.
  std::vector<E_PLAYER_POSITION> workRunner;
};
