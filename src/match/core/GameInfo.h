#pragma once

#include "match/core/MatchTypes.h"

namespace Match {

class GameScore;
struct SetInfo;

/// Which runners go with this pitch, and how many seconds each waits before he does.
struct StealBaseInfo {
  void Reset() { *this = {}; }
  /// False for a role that is no runner's.
  bool IsStealing(E_PLAYER_POSITION runner) const;
  void Set(E_PLAYER_POSITION runner, bool steal, float delay);

  float stealDelayTime1Bto2B = 0, stealDelayTime2Bto3B = 0, stealDelayTime3BtoHome = 0;
  bool steal1Bto2B = false, steal2Bto3B = false, steal3BtoHome = false;
};

/// The dice for a fielding error, rolled at the swing so that both phones of a live match see the same.
struct ErrorDice {
  float errorTunnelChance = 0, errorFumbleChance = 0, errorLRDegeree = 0;
  uint8_t errorLHDegeree = 0, errorPower = 0;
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
  void SetStrikeCount(int value) { strikeCount = gameRule == GameRule::FullCount ? 2 : value; }
  void SetBallCount(int value) { ballCount = gameRule == GameRule::FullCount ? 3 : value; }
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
  float releaseRate() const { return pitchReleaseRate; }
  void SetReleaseRate(float rate) { pitchReleaseRate = rate >= 0 && rate <= 1 ? rate : 0; }

  void ResetHoldCount();
  void DecHoldCount() { holdCount = std::max(holdCount - 1, 0); }
  bool CheckAvailableHold() const { return holdCount > 0; }
  void SetPlayStyle_All() { playStyle = PlayPart::All, passInning = 1; }

  // The rules.
  GameRule gameRule = GameRule::Normal;
  PlayPart playStyle = PlayPart::All;
  int passInning = 0, finishInning = 0;
  InningType finishInningType = InningType::Top;
  bool isWithDH = false, isAllStar = false;

  Ptr<GameScore> gameScore;
  int outCount = 0, ballCount = 0, strikeCount = 0;

  // The pitch. Places are in the plane of the plate.
  int pitchID = 0;
  Vec2 pitchPos{0}, pitchIndicatorPos{0};
  PitchRelease pitchRelease = PitchRelease::Max;
  float pitchReleaseRate = 0;
  /// Seconds from the release to the plate.
  float ballSpeed = 0;
  float ballSpeedRate = 0, ballMovement = 0, throwForce = 0, aimSizeRate = 0;
  bool isPitchStart = false, isThrow = false;
  /// Where the pick-off throw goes; `Max` for a pitch.
  BaseType holdBase = BaseType::Max;
  int holdCount = 0;
  StealBaseInfo stealInfo;

  // What the computer's batter has made up his mind to do.
  bool aiSwing = false, aiBunt = false;
  float aiHitTiming = 0;

  // The swing and the batted ball.
  Vec2 hitIndicatorPos{0};
  /// How far along its path the pitch was at the swing.
  float hitRatio = 0;
  bool isSwing = false, isHit = false, isFoul = false, isHitByPitch = false, isIBB = false;
  bool isBuntReady = false, isContactMiss = false;
  BuntType buntType = BuntType::Left;
  SwingTiming swingTiming = SwingTiming::VeryFast;
  SwingType swingType = SwingType::None;
  Vec3 hitPos{0};
  /// Degrees above the ground, and to the right of centre field.
  float LHValue = 0, LRValue = 0;
  float hitForce = 0, impactDistance = 0;
  bool hitSlice = false;
  float sliceAngle = 0, slicePoint = 0;
  HitResult hitResult = HitResult::None;
  TurnResult turnResult = TurnResult::Max;

  ErrorDice errorDice;

  // Seconds left, and the pauses.
  float playerStatusTime = 0, pitchAndStealTime = 0, changePlayerTime = 0, hrModeStartTime = 0;
  bool isMyPause = false, isOtherPause = false, isGameStop = false;

  /// This phone runs the computer's players.
  bool mainClient = false;
  bool isAttackThrowEnd = false, checkInput = false;
  UIControlData uiDatas;
  int simulaionSpeed = 0;
  MatchStatus matchStatus = MatchStatus::Max;
  IngameDirectionType nextDirectionType = IngameDirectionType::Max;
};

}  // namespace Match
