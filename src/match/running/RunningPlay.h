#pragma once

#include "match/core/MatchTypes.h"

enum class HITBALL_CATCH_TYPE : int;

/// What one runner knows and intends. He changes it himself, by the orders that he is given; all others read it. Bases
/// count 0 (the batter's box) to 4 (home).
struct RunningPlay {
  /// Where he stood when the play began.
  int startBase = 0;
  /// The last base that he has touched.
  int currentBase = 0;
  /// Where this leg of his run ends, and where he means to stop.
  int targetBase = 0, nextBase = 0;
  /// Where his arrival was last judged, and when, on the fielding clock.
  int safeBase = 0;
  float safeTime = 0;
  /// Where a forced runner has to go; -1 for none.
  int mustBase = -1;
  /// The leg of this run, from 0.
  int overrunDataIndex = 0;

  bool isOut = false;
  bool isScore = false;
  /// He stands on a base.
  bool isBaseReach = false;
  bool isBack = false;
  bool isHalfWay = false;
  /// The throw to his base comes when he does.
  bool isCompete = false;

  /// The men behind push him on.
  bool isForce = false;
  /// He has to touch his base again, for a fly has been caught or may be.
  bool isMustReturnBase = false;
  bool isTagUpReady = false;
  /// His base counts only once the catch has been judged.
  bool isJudgeResultWait = false;
  /// He watches the ball and may not advance.
  bool isCatchRunHold = false;
  bool isEnableRun = true;
  /// He may go past the base that he is running to.
  bool isEnableOverRun = true;
  /// A throw or a tag keeps him at his base for the rest of the play.
  bool isLimitRun = false;
  /// He has not yet decided on this leg whether to go on.
  bool isCheckRun = true;

  float leadEndPosition = 0;
  bool isSteal = false;
  /// He will start a little after the pitcher.
  bool bStealDelay = false;
  /// He returns on a pick-off throw.
  bool isHoldreturn = false;

  /// When his turn-around ends, on the fielding clock.
  float turnEndTimeForDefenseAI = 0;
};

/// What all runners know of a play.
struct RunningScene {
  /// How the batted ball is being fielded.
  HITBALL_CATCH_TYPE hitBallType{};
  /// The outs when the ball was hit.
  int currOutCount = 0;
  /// A fielder has the ball.
  bool isCatch = false;
  bool bStealScene = false;
  /// A fly ball with fewer than two outs.
  bool bTagupScene = false;
  /// Runners who have crossed the plate while the batter may still be put out.
  std::vector<E_PLAYER_POSITION> workRunner;
};
