/*
 * Decides what the computer's batter does with a pitch and computes the numbers for the contact.
 * For a swing, the pitch is first read as a strike or a ball with an error that depends on the
 * release and the batter's eye; that reading then selects the factors of the swing chance. Timing,
 * missed contact, angles, force and penalties are separate calculations, several of which read the
 * current pitch from `Info()`, so its release, speed rate and ID must be set beforehand. Bunts
 * come from a table of conditions. Nothing here writes to the match; results go back to the
 * caller.
 */
#include "cards/PlayerBase.h"
#include "league/GameGlobal.h"
#include "league/tables/GameConfigTBL.h"
#include "match/actors/PlayerManager.h"
#include "match/computer/AIBuntConditionTBL.h"
#include "match/computer/AIPlayerFunction.h"
#include "match/computer/AISituationTBL.h"
#include "match/core/GameForceSystem.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/core/tables/GlobalConstTBL.h"
#include "match/physics/tables/StatCurves.h"
#include "match/running/Running.h"

using namespace Match;
using namespace Running;
using Utility::CalcStatus;
using Utility::CheckRandomPer100;

namespace {

using enum GlobalConstType;

// The two overloads let the templates below take keys from either table.
float Value(GlobalConstType key) { return GlobalConstTBL::GetValue(key); }
float Value(GameConfigType key) { return GameConfigTBL::GetData(key); }

/// The value of the key that belongs to this release; 1 if there is none.
template <class Key>
float ByRelease(PitchRelease release, Key fail, Key normal, Key power, Key best) {
  const std::array keys{fail, normal, power, best};
  return HasIndex(keys, release) ? Value(At(keys, release)) : 1;
}

/// How far the pitch is outside the strike zone, sideways and in height; negative if it is inside.
Vec2 OutsideBy(Vec2 pos) {
  // The distance from the centre minus half the zone. With a zone 0.4 wide, a pitch 0.25 to the
  // side of the centre gives 0.05, and one 0.15 to the side gives -0.05.
  return glm::abs(pos - Vec2(Utility::strikeZoneCenter)) - Utility::strikeZoneSize.size() / 2.f;
}

/// The value of one of five consecutive keys: `nearest` for a pitch in or close to the strike zone, later ones for
/// pitches farther outside.
template <class Key>
float ByDistance(Vec2 pos, Key nearest) {
  using enum GameConfigType;
  Vec2 outside = OutsideBy(pos);
  int ring = 0;
  for (GameConfigType limit : {StrikeZoneDistance1, StrikeZoneDistance2, StrikeZoneDistance3, StrikeZoneDistance4}) {
    // The axis that is farther outside decides. The limits must ascend, since the search stops at
    // the first one that is not reached.
    if (std::max(outside.x, outside.y) < Value(limit)) break;
    ++ring;
  }
  // Relies on the five keys having consecutive numbers in their enum. A pitch past the first two
  // limits but short of the third gives ring 2, hence the key `nearest` + 2.
  return Value(Key{ToInt(nearest) + ring});
}

// The swing factor for this count. Counts without a key of their own, such as 1-1, give 1 and so
// leave the chance as it is.
float ByCount(int balls, int strikes) {
  struct Count {
    int balls, strikes;
    GlobalConstType key;
  };
  for (Count count : {Count{0, 0, Swing_0B0S},
                      {0, 2, Swing_0B2S},
                      {2, 0, Swing_2B0S},
                      {3, 0, Swing_3B0S},
                      {3, 1, Swing_3B1S},
                      {3, 2, Swing_3B2S}}) {
    if (count.balls == balls && count.strikes == strikes) return Value(count.key);
  }
  return 1;
}

float ByLocation(Vec2 pos, bool batsLeft) {
  constexpr std::array forRightHander{Swing_LOCATION_IN_H, Swing_LOCATION_CENTER_H, Swing_LOCATION_OUT_H,
                                      Swing_LOCATION_IN_C, Swing_LOCATION_CENTER_C, Swing_LOCATION_OUT_C,
                                      Swing_LOCATION_IN_L, Swing_LOCATION_CENTER_L, Swing_LOCATION_OUT_L};
  int course = ToInt(Utility::GetPitchCourse(pos)), column = course % 3;
  // The keys are laid out for a right-hander, so the column is mirrored for a left-hander while
  // the row stays. Course 3 has column 0 and becomes 3 - 0 + 2 - 0 = 5; course 5 becomes 3; the
  // middle course 4 stays 4.
  return Value(At(forRightHander, batsLeft ? course - column + 2 - column : course));
}

/// Blends three angles: a `ratio` of -1 gives the low one, 0 the middle one, and 1 the high one.
float AngleOffTheBat(GameConfigType low, GameConfigType middle, GameConfigType high, float ratio) {
  // `ratio` picks the end by its sign and the distance by its size: -0.5 lies halfway between the
  // middle and the low angle.
  return Lerp(Value(middle), Value(ratio < 0 ? low : high), std::abs(ratio));
}

/// Makes an extreme angle smaller. The better the batter's contact, the smaller it gets.
float Straightened(float angle, GameConfigType oneDivisor, GameConfigType otherDivisor, float contact) {
  // The part taken off has the sign of the angle, so with divisors above 1 negative angles move
  // towards zero too. With divisors 4 and 2, an angle of 40 loses 10 to 20 at the best contact and
  // nothing at the worst.
  return angle - Random::Float(CalcStatus(angle / Value(oneDivisor), 0, contact),
                               CalcStatus(angle / Value(otherDivisor), 0, contact));
}

// The lead of the team at bat, negative if it is behind. The away team bats in the top half: at 3
// to 5 for the home team this gives -2 in the top and 2 in the bottom.
int BattingSideLead() {
  int awayLead = Info().awayScore() - Info().homeScore();
  return Info().inningType() == InningType::Top ? awayLead : -awayLead;
}

}  // namespace

bool AIPlayerFunction::IsTrackingSwing() { return Game().isAutoTracking() || Game().attackTeam->isAI(); }

float AIPlayerFunction::ContactAgainst(const Player& pitcher, const Player& batter) {
  return batter.playerStatus->GetStatus(pitcher.isLeftHand ? PlayerStatusType::B_ContactL
                                                           : PlayerStatusType::B_ContactR);
}

// Picks a moment around the middle of the hitting window. `fRange` is the share of the window that
// can be drawn: for a window from 0.4 to 0.6, a range of 0.5 gives 0.45 to 0.55. Above 1, the
// result can fall outside the window.
float AIPlayerFunction::BatterAI_GetHitTiming(float fRange) {
  using enum GameConfigType;
  float begin = Value(StrikeZoneBeginPerone), end = Value(StrikeZoneEndPerone);
  return (begin + end) / 2 + Random::Float(-1, 1) * (end - begin) * fRange / 2;
}

float AIPlayerFunction::CalcAIHitTimming(PitchRelease pitchRelease) {
  return BatterAI_GetHitTiming(
      ByRelease(pitchRelease, Hit_Timming_FAIL, Hit_Timming_NORMAL, Hit_Timming_POWER, Hit_Timming_BEST));
}

AIHitCalc AIPlayerFunction::CalcAISwingCase(PitchRelease pitchRelease, Vec2 zeroPos, float battingEye) {
  // Five keys for four releases, because each release uses its own key for the best eye and the
  // next key for the worst.
  constexpr std::array focus{Hit_Focus_FAIL, Hit_Focus_NORMAL, Hit_Focus_POWER, Hit_Focus_BEST, Hit_Focus_MAX};
  Vec2 seen = zeroPos;
  // Without a valid release no error is added, so the batter reads the pitch correctly and the
  // result is `Case1` or `Case4`.
  if (int grade = ToInt(pitchRelease); grade >= 0 && pitchRelease < PitchRelease::Max) {
    seen += RandomInUnitCircle() * CalcStatus(focus[grade], focus[grade + 1], battingEye);
  }
  bool seesStrike = Utility::CheckStrikeZone(seen);
  if (Utility::CheckStrikeZone(zeroPos)) return seesStrike ? AIHitCalc::Case1 : AIHitCalc::Case2;
  return seesStrike ? AIHitCalc::Case3 : AIHitCalc::Case4;
}

bool AIPlayerFunction::CalcAISwing(PitchRelease pitchRelease, Vec2 pitchPos, float battingEye, int ballCount,
                                   int strikeCount, bool bLeft) {
  AIHitCalc read = CalcAISwingCase(pitchRelease, pitchPos, battingEye);
  constexpr std::array byCase{Swing_CASE1, Swing_CASE2, Swing_CASE3, Swing_CASE4};
  float chance = Value(At(byCase, read));
  // The batter's eye is weighed by what the pitch really is, a strike or a ball. The distance from
  // the zone matters for balls only.
  if (read == AIHitCalc::Case1 || read == AIHitCalc::Case2) {
    chance *= CalcStatus(Swing_STRIKE_SWING_EYE_MAX, Swing_STRIKE_SWING_EYE_MIN, battingEye) +
              SwingSTRIKESWINGEYETBL::GetData(battingEye);
  } else {
    chance *= CalcStatus(Swing_BALL_SWING_EYE_MAX, Swing_BALL_SWING_EYE_MIN, battingEye) +
              SwingBALLSWINGEYETBL::GetData(battingEye);
    chance *= ByDistance(pitchPos, Swing_BALL_DISTANCE_AREA1);
  }
  // The release, in contrast, is weighed by what the batter believes he sees, so `Case3` uses the
  // keys for strikes although the pitch is a ball.
  if (read == AIHitCalc::Case1 || read == AIHitCalc::Case3) {
    chance *=
        ByRelease(pitchRelease, Swing_PITCHING_FAIL, Swing_PITCHING_NORMAL, Swing_PITCHING_POWER, Swing_PITCHING_BEST);
  } else {
    chance *= ByRelease(pitchRelease, Swing_PITCHING_FAIL_BALL, Swing_PITCHING_NORMAL_BALL, Swing_PITCHING_POWER_BALL,
                        Swing_PITCHING_BEST_BALL);
  }
  chance *= ByCount(ballCount, strikeCount) * ByLocation(pitchPos, bLeft);
  return CheckRandomPer100(chance * 100) || Game().gameForce.isActive;
}

// Adds up one term each for the pitch's speed, power, control and movement, then scales the sum by
// the release. The sum is already in per cent, unlike the chance in `CalcAISwing`. If no pitch is
// selected or the pitcher has no data for it, the batter does not miss.
bool AIPlayerFunction::CalcAIContactMiss(const Player& pitcher) {
  const PlayerPitchStat* pitch =
      Info().pitch.pitchID > 0 ? pitcher.playerStatus->GetPitch(Info().pitch.pitchID) : nullptr;
  if (!pitch) return false;
  // The stat is measured here on a range that starts at `MissSwing_Default_Stat`, not on the
  // default range of `CalcStatus`.
  auto term = [](GlobalConstType best, GlobalConstType worst, float (*curve)(float), float stat) {
    return CalcStatus(best, worst, stat, Value(MissSwing_Default_Stat), GameGlobal::maxStatusLimit()) + curve(stat);
  };
  float chance = term(MissSwing_SPD_MAX, MissSwing_SPD_MIN, MissSwingSPDTBL::GetData, pitch->speed()) +
                 term(MissSwing_POW_MAX, MissSwing_POW_MIN, MissSwingPOWTBL::GetData, pitch->power()) +
                 term(MissSwing_CON_MAX, MissSwing_CON_MIN, MissSwingCONTBL::GetData, pitch->control()) +
                 term(MissSwing_MOV_MAX, MissSwing_MOV_MIN, MissSwingMOVTBL::GetData, pitch->move());
  return CheckRandomPer100(chance * ByRelease(Info().pitch.pitchRelease, AIPitchControl_FAIL, AIPitchControl_Normal,
                                              AIPitchControl_Power, AIPitchControl_Best));
}

bool AIPlayerFunction::CheckBoxInside(Vec2 checkPos, Vec2 boxCenterPos, float fBoxSize) {
  Vec2 off = glm::abs(checkPos - boxCenterPos);
  // `fBoxSize` is the full width, so half of it counts on each side, and a ball exactly on the
  // edge is inside.
  return off.x <= fBoxSize / 2 && off.y <= fBoxSize / 2;
}

float AIPlayerFunction::ContactBoxSize(float contact) {
  using enum GameConfigType;
  return CalcStatus(ContactBoxExtMax, ContactBoxExtMin, contact) + ContactBaxEXTMaxCorrectionTBL::GetData(contact);
}

bool AIPlayerFunction::CheckContactBoxExtInside(float contact, Vec2 HitPos, Vec2 centerPos) {
  return CheckBoxInside(HitPos, centerPos, ContactBoxSize(contact));
}

// With a tracking swing the angle is drawn at random from a range set by contact, and `ratio` has
// no effect. Otherwise `ratio`, the place where the bat meets the ball, sets the angle, which
// contact then reduces.
float AIPlayerFunction::CalcContactZoneOutLHHitAngle(float battingEye, float contact, float ratio) {
  using enum GameConfigType;
  float angle;
  if (IsTrackingSwing()) {
    float lowest = CalcStatus(Hit_Zone_Contect_Degree_L_Min, Hit_Zone_Contect_Degree_L_Max, contact);
    float highest = CalcStatus(Hit_Zone_Contect_Degree_H_Min, Hit_Zone_Contect_Degree_H_Max, contact);
    angle =
        Random::Float(lowest + Value(Hit_Zone_Contect_Degree_Ran_L), highest + Value(Hit_Zone_Contect_Degree_Ran_H));
  } else {
    angle = AngleOffTheBat(Hit_Positon_LH_Degree_Min, Hit_Positon_LH_Degree_Mid, Hit_Positon_LH_Degree_Max, ratio);
    angle = Straightened(angle, Hit_Manual_Contect_Degree_LH_Min, Hit_Manual_Contect_Degree_LH_Max, contact);
  }
  // Only angles strictly between the two limits get the bonus for the eye. With a divisor of 20,
  // an eye of 80 adds 4 degrees.
  bool eyeLiftsIt =
      Value(Hit_Zone_BattingEye_Degree_LH_Min) < angle && angle < Value(Hit_Zone_BattingEye_Degree_LH_Max);
  return eyeLiftsIt ? angle + battingEye / Value(Hit_Zone_BattingEye_Degree_LH_Correct) : angle;
}

float AIPlayerFunction::CalcContactZoneOutLRHitAngle(float hitTiming, float contact, float ratio, bool isLeftHand) {
  using enum GameConfigType;
  float angle = AngleOffTheBat(Hit_Positon_LR_Degree_Min, Hit_Positon_LR_Degree_Mid, Hit_Positon_LR_Degree_Max, ratio);
  angle = IsTrackingSwing()
              ? Straightened(angle, Hit_Zone_Contect_Degree_LR_Min, Hit_Zone_Contect_Degree_LR_Max, contact)
              : Straightened(angle, Hit_Manual_Contect_Degree_LR_Min, Hit_Manual_Contect_Degree_LR_Max, contact);
  // `abs` drops the sign of the timing, so whether early and late swings turn the ball different
  // ways depends on the signs of the two tuning values. The turn is mirrored for a left-hander
  // below.
  float byTiming = std::abs(hitTiming) * Value(hitTiming > 0 ? Hit_Timing_Degree_Slow_Max : Hit_Timing_Degree_Fast_Max);
  return isLeftHand ? angle - byTiming : angle + byTiming;
}

float AIPlayerFunction::CalcHitPower(float pitchPower, float hitPower) {
  using enum GameConfigType;
  float rebound = Lerp(Value(Hit_Pitcher_Speed_Min), Value(Hit_Pitcher_Speed_Max), Info().pitch.ballSpeedRate);
  // Pitch power above `Variable2` takes force away, and power below it adds some. With variables
  // 2, 50 and 10, a power of 70 costs 2 * 20 / 10 = 4, while 40 adds 2.
  float heaviness = Value(Hit_Pitcher_Power_Variable1) * (pitchPower - Value(Hit_Pitcher_Power_Variable2)) /
                    Value(Hit_Pitcher_Power_Variable3);
  return rebound + hitPower - heaviness;
}

AIPlayerFunction::Penalty AIPlayerFunction::HitPenalty(const PlayerPitchStat& pitchStat, Vec2 splineZeroPos,
                                                       float battingEye) {
  using enum GameConfigType;
  const float best = GameGlobal::maxStatusLimit();
  float grade = ByRelease(Info().pitch.pitchRelease, Pitching_Control_Fail, Pitching_Control_Normal,
                          Pitching_Control_Power, Pitching_Control_Best);
  float degrees = grade * Value(PenaltyPowerConstMove) *
                  (1 - (pitchStat.move() / best + BallMoveStatRateTBL::GetData(pitchStat.move())));
  Vec2 outside = OutsideBy(splineZeroPos);

  // A distance value of 1 means no loss of force. With grade 1, half the highest pitch power and a
  // distance value of 0.8, the loss is 0.5 * 0.2 = 0.1.
  Penalty penalty{.power = grade * (pitchStat.power() / best) * (1 - ByDistance(splineZeroPos, PenaltyPower1))};
  // Each angle changes only if the pitch is outside the zone on that axis, and the sign follows
  // the side it missed on. The eye softens or strengthens only the vertical part.
  if (outside.x > 0) penalty.LRValue = splineZeroPos.x < Utility::strikeZoneCenter.x ? -degrees : degrees;
  if (outside.y > 0) {
    float fooled = CalcStatus(Ball_Penalty_Decreas_Eye_Max, Ball_Penalty_Decreas_Eye_Min, battingEye) +
                   BallPenaltyDecreasEyeCorrectionTBL::GetData(battingEye);
    penalty.LHValue = fooled * (splineZeroPos.y < Utility::strikeZoneCenter.y ? -degrees : degrees);
  }
  return penalty;
}

bool AIPlayerFunction::CalcActiveBunt(const Player& pitcher, const Player& batter) {
  float contact = ContactAgainst(pitcher, batter);
  int power = batter.playerBase->GetStat(PlayerAddStat::B_Power),
      speed = batter.playerBase->GetStat(PlayerAddStat::B_Speed);
  int lead = BattingSideLead();
  // Contact is the value against this pitcher's throwing hand, whereas power and speed come from
  // the player's base stats.
  const AIBuntConditionData* rule = AIBuntConditionTBL::FindRow([&](const AIBuntConditionData& row) {
    return Info().inning() <= row.inning && row.contectMin <= contact && contact <= row.contectMax &&
           power <= row.power && speed >= row.speed &&
           Game().IsEqualSituation(row.situationID, ToInt(AISituationTBL::ScoreTypeOf(lead)), lead);
  });
  // The row is final: if its roll fails, no later row is tried. With contact limits 40 and 80,
  // `tryMax` 30 and `tryMin` 10, a contact of 60 lies halfway and gives 20 per cent.
  return rule &&
         CheckRandomPer100(Lerp(rule->tryMax, rule->tryMin, InverseLerp(rule->contectMin, rule->contectMax, contact)));
}

BuntType AIPlayerFunction::CalcAIBuntLR() {
  // Third base is not looked at, so loaded bases also give `Right`.
  const PlayerManager& players = Game().playerMgr;
  return players.GetPlayer(ePP_RUNNER_1B) && players.GetPlayer(ePP_RUNNER_2B) ? BuntType::Right : BuntType::Left;
}
