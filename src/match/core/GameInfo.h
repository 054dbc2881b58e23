#pragma once

#include "match/core/MatchTypes.h"
#include "match/core/SetInfo.h"

namespace Match {

class GameScore;

/// A pitch, from the moment it is chosen. Places are in the plane of the plate.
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
  /// Where the pick-off throw goes; `Max` for a pitch.
  BaseType holdBase = BaseType::Max;
  bool isPitchStart = false, isThrow = false, isIBB = false;
  /// When the fielding side has ordered an intentional walk, which brings the count to three balls at once.
  std::optional<int> ballsBeforeWalk;
};

/// Which runners go with this pitch, and how many seconds each waits before he does.
struct StealBaseInfo {
  void Reset() { *this = {}; }
  /// False for a role that is no runner's.
  bool IsStealing(E_PLAYER_POSITION runner) const;
  void Set(E_PLAYER_POSITION runner, bool steal, float delay);

  float stealDelayTime1Bto2B = 0, stealDelayTime2Bto3B = 0, stealDelayTime3BtoHome = 0;
  bool steal1Bto2B = false, steal2Bto3B = false, steal3BtoHome = false;
};

/// What the batter makes of the pitch.
struct SwingInfo {
  // What the computer's batter has made up his mind to do.
  bool aiSwing = false, aiBunt = false;
  float aiHitTiming = 0;

  Vec2 hitIndicatorPos{0};
  /// How far along its path the pitch was at the swing.
  float hitRatio = 0;
  bool isSwing = false, isBuntReady = false, isContactMiss = false;
  BuntType buntType = BuntType::Left;
  SwingTiming swingTiming = SwingTiming::VeryFast;
  SwingType swingType = SwingType::None;
};

/// A ball as it leaves the bat.
struct BattedBall {
  Vec3 hitPos{0};
  /// Degrees above the ground, and to the right of centre field.
  float LHValue = 0, LRValue = 0;
  float hitForce = 0;
  bool hitSlice = false;
  float sliceAngle = 0, slicePoint = 0;
};

/// The dice for a fielding error, rolled at the swing so that both phones of a live match see the same.
struct ErrorDice {
  float errorTunnelChance = 0, errorFumbleChance = 0, errorLRDegeree = 0;
  uint8_t errorLHDegeree = 0, errorPower = 0;
};

/// Seconds left to read, to choose, to substitute and to get ready.
struct TimeLimits {
  float playerStatusTime = 0, pitchAndStealTime = 0, changePlayerTime = 0, hrModeStartTime = 0;
};

/// How far the user has come in the tutorial match.
struct UIControlData {
  void Init() { *this = {}; }

  uint8_t tutorialNextStep = 0;
  int tutorialTry = 0;
};

/// The live state of a match, from pitch to pitch. It decides nothing.
class GameInfo {
 public:
  void Reset(const SetInfo& rules);
  /// Forgets what was decided about the last pitch; the batted ball's values stay until the next swing.
  void ResetResult();

  int inning() const;
  InningType inningType() const;
  int inningLimit() const;
  /// The runs of the current half.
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
  /// The plate appearance is over.
  bool IsNextBatter() const { return hitResult >= HitResult::HitByPitch && hitResult != HitResult::Foul; }
  void ProcessTurnEnd();

  /// Whether this motion meets the ball.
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
  /// The latest one.
  BattedBall ball;
  ErrorDice errorDice;

  // What has come of the pitch.
  bool isHit = false, isFoul = false, isHitByPitch = false;
  float impactDistance = 0;
  HitResult hitResult = HitResult::None;
  TurnResult turnResult = TurnResult::Max;
  /// The batting side's part of it is over.
  bool isAttackThrowEnd = false;
  IngameDirectionType nextDirectionType = IngameDirectionType::Max;

  /// Pick-off throws that the pitcher may still make at this batter.
  int holdCount = 0;
  TimeLimits timeLeft;
  bool isMyPause = false, isOtherPause = false, isGameStop = false;

  /// This phone runs the computer's players.
  bool mainClient = false;
  bool checkInput = false;
  UIControlData uiDatas;
  int simulaionSpeed = 0;
  MatchStatus matchStatus = MatchStatus::Max;
};

}  // namespace Match
