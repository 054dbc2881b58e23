#pragma once

#include "league/MatchTypes.h"
#include "match/core/SetInfo.h"

namespace Match {

class GameScore;

/// One pitch. Positions are in the plane of home plate, in metres.
struct PitchInfo {
  float releaseRate() const { return pitchReleaseRate; }
  void SetReleaseRate(float rate) { pitchReleaseRate = rate >= 0 && rate <= 1 ? rate : 0; }

  int pitchID = 0;
  Vec2 pitchPos{0}, pitchIndicatorPos{0};
  PitchRelease pitchRelease = PitchRelease::Max;
  float pitchReleaseRate = 0;
  /// Seconds from the release to the plate.
  float ballSpeed = 0;
  float ballSpeedRate = 0, ballMovement = 0, throwForce = 0;
  /// The base to which the pitcher makes a pick-off throw; `Max` if he pitches.
  BaseType holdBase = BaseType::Max;
  bool isPitchStart = false, isThrow = false, isIBB = false;
  /// How many balls the count had before an intentional walk was ordered. The order raises them to three; if it comes
  /// too late, this number counts again.
  std::optional<int> ballsBeforeWalk;
};

/// Which runners steal on this pitch, and how many seconds each waits before he sets off.
struct StealBaseInfo {
  void Reset() { *this = {}; }
  /// False if `runner` is not the role of a runner.
  bool IsStealing(E_PLAYER_POSITION runner) const;
  void Set(E_PLAYER_POSITION runner, bool steal, float delay);

  float stealDelayTime1Bto2B = 0, stealDelayTime2Bto3B = 0, stealDelayTime3BtoHome = 0;
  bool steal1Bto2B = false, steal2Bto3B = false, steal3BtoHome = false;
};

/// How the batter responds to the pitch.
struct SwingInfo {
  // What the computer's batter has decided to do.
  bool aiSwing = false, aiBunt = false;
  float aiHitTiming = 0;

  Vec2 hitIndicatorPos{0};
  /// How far along its path the pitch was at the swing, from 0 to 1.
  float hitRatio = 0;
  bool isSwing = false, isBuntReady = false, isContactMiss = false;
  BuntType buntType = BuntType::Left;
  SwingTiming swingTiming = SwingTiming::VeryFast;
  SwingType swingType = SwingType::None;
};

/// A ball as it leaves the bat.
struct BattedBall {
  Vec3 hitPos{0};
  /// Degrees above the ground, and degrees from centre field towards first base.
  float LHValue = 0, LRValue = 0;
  float hitForce = 0;
  bool hitSlice = false;
  float sliceAngle = 0, slicePoint = 0;
};

/// Random numbers that decide on a fielding error. They are chosen at the swing, so that two phones that share a match
/// show the same error.
struct ErrorDice {
  float errorTunnelChance = 0, errorFumbleChance = 0, errorLRDegeree = 0;
  uint8_t errorLHDegeree = 0, errorPower = 0;
};

/// Seconds that the user has left to read the players' status, choose a pitch, substitute, and get ready.
struct TimeLimits {
  float playerStatusTime = 0, pitchAndStealTime = 0, changePlayerTime = 0, hrModeStartTime = 0;
};

/// How far the user has come in the tutorial match.
struct UIControlData {
  void Init() { *this = {}; }

  uint8_t tutorialNextStep = 0;
  int tutorialTry = 0;
};

/// The current state of a match: score, count, pitch, swing and batted ball. It decides nothing.
class GameInfo {
 public:
  void Reset(const SetInfo& rules);
  /// Forgets what was decided about the last pitch; the batted ball's values stay until the next swing.
  void ResetResult();

  int inning() const;
  InningType inningType() const;
  int inningLimit() const;
  /// The runs scored in the current half-inning.
  int inningScore() const;
  int awayScore() const;
  int homeScore() const;
  void SetInning(int value);
  void SetInningType(InningType value);
  void AddScore(int runs);
  void ChangeInning();
  bool IsGameEnd() const;

  void SetOutCount(int value) { outCount = value; }
  void SetStrikeCount(int value) { strikeCount = rules.gameRule == GameRule::FullCount ? 2 : value; }
  void SetBallCount(int value) { ballCount = rules.gameRule == GameRule::FullCount ? 3 : value; }
  void IncOutCount() { outCount += outCount < kOutsPerHalf; }
  void IncStrikeCount() { strikeCount += strikeCount < 3; }
  void IncBallCount() { ballCount += ballCount < 4; }
  void DecOutCount() { outCount -= outCount > 0; }
  void DecStrikeCount() { strikeCount -= strikeCount > 0; }
  void DecBallCount() { ballCount -= ballCount > 0; }
  bool isThreeOuts() const { return outCount >= kOutsPerHalf; }
  /// True if the plate appearance is over, so that the next batter comes up.
  bool IsNextBatter() const { return hitResult >= HitResult::HitByPitch && hitResult != HitResult::Foul; }
  void ProcessTurnEnd();

  /// True if the bat meets the ball in this motion.
  static bool IsHit(SwingType type);
  bool isSteal() const { return stealInfo.steal1Bto2B || stealInfo.steal2Bto3B || stealInfo.steal3BtoHome; }

  void ResetHoldCount();
  void DecHoldCount() { holdCount = std::max(holdCount - 1, 0); }
  bool CheckAvailableHold() const { return holdCount > 0; }
  void SetPlayStyle_All() { rules.playStyle = PlayPart::All, rules.passInning = 1; }

  SetInfo rules;

  Ptr<GameScore> gameScore;
  int outCount = 0, ballCount = 0, strikeCount = 0;

  PitchInfo pitch;
  StealBaseInfo stealInfo;
  SwingInfo swing;
  /// The latest batted ball.
  BattedBall ball;
  ErrorDice errorDice;

  // The outcome of the pitch.
  bool isHit = false, isFoul = false, isHitByPitch = false;
  float impactDistance = 0;
  HitResult hitResult = HitResult::None;
  TurnResult turnResult = TurnResult::Max;
  /// True once the batter has hit the pitch, missed it or let it pass. If two phones share the match, the batting
  /// side's phone reports this to the other.
  bool isAttackThrowEnd = false;
  IngameDirectionType nextDirectionType = IngameDirectionType::Max;

  /// Pick-off throws that the pitcher may still make while this batter is up; only a match between two phones limits
  /// them.
  int holdCount = 0;
  TimeLimits timeLeft;
  bool isMyPause = false, isOtherPause = false, isGameStop = false;

  /// True if this phone controls the computer's players; if two phones share the match, only one of them does.
  bool mainClient = false;
  bool checkInput = false;
  UIControlData uiDatas;
  int simulaionSpeed = 0;
  MatchStatus matchStatus = MatchStatus::Max;
};

}  // namespace Match
