/*
 * Completes the pitch in `GameInfo` once its ID has been chosen: where it goes, how well it is
 * released, how much it moves and how long it flies. For the computer the release, the course and
 * the side of the zone's edge are drawn; for a user the chosen aim is scattered. A failed release
 * and then a script may replace the results. Movement and flight time come last, because they must
 * match the final pitch.
 */
#include <glm/gtc/constants.hpp>

#include "league/GameGlobal.h"
#include "league/tables/GameConfigTBL.h"
#include "match/actors/Player.h"
#include "match/computer/AIPlayerFunction.h"
#include "match/core/GameForceSystem.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/core/tables/GameRuleTBL.h"
#include "match/core/tables/GlobalConstTBL.h"
#include "match/physics/tables/BallDataTBL.h"
#include "match/physics/tables/BallSpeedTBL.h"
#include "match/physics/tables/StatCurves.h"
#include "match/running/Running.h"

using namespace Match;
using namespace Running;
using Utility::CalcStatus;
using Utility::CheckRandomPer100;

namespace {

float PitchStat(const Player& pitcher, int pitchID, PlayerStatPitcherPitch kind) {
  return pitcher.playerStatus->GetPitchStat(pitchID, kind);
}

/// Rolls the quality of the release, and the speed, which is lower for a tired or nervous pitcher.
PitchRelease DrawRelease(const Player& pitcher, float control) {
  // Returns before anything is drawn, so the speed rate and release rate keep their earlier
  // values.
  if (control == 0) return PitchRelease::Fail;
  float strength = pitcher.StaminaRate();
  if (Utility::IsTense()) {
    float spirit = pitcher.playerStatus->GetStatus(PlayerStatusType::P_Spirit);
    // In a tense situation the pitcher loses up to `Mental_Tension_Const` per cent of strength;
    // the higher his spirit, the less he loses.
    strength -= CalcStatus(0, Rule(GameRuleData::Mental_Tension_Const) * 0.01f, spirit);
  }
  PitchInfo& pitch = EditInfo().pitch;
  pitch.ballSpeedRate = Random::Float(0, strength);
  pitch.SetReleaseRate(Random::Float(0, 1));
  return AIPlayerFunction::CalcAIPitchRelease(control, pitch.releaseRate());
}

/// Decides at random whether the pitch is a strike. The chance depends on what the pitcher wants at this count, and on
/// his control.
AIPitchSideType DrawSide(float control) {
  using enum GlobalConstType;
  using Side = AIPitchSideType;
  // First comes the side he wants, then a roll for missing it. A miss turns a planned strike into
  // a ball, and a planned ball into a strike.
  if (AIPlayerFunction::CalcAIPitcherThrowSideType() == Side::Inside) {
    float misses = CalcStatus(AIPitchingInside_STRIKE_MAX, AIPitchingInside_STRIKE_MIN, control);
    return CheckRandomPer100(misses + AIPitchingInsideSTRIKETBL::GetData(control)) ? Side::Outside : Side::Inside;
  }
  float misses = CalcStatus(AIPitchingInside_BALL_MAX, AIPitchingInside_BALL_MIN, control);
  return CheckRandomPer100(misses + AIPitchingInsideBALLTBL::GetData(control)) ? Side::Inside : Side::Outside;
}

void ChoosePitch(const Player& pitcher) {
  using enum GlobalConstType;
  PitchInfo& pitch = EditInfo().pitch;
  float control = PitchStat(pitcher, pitch.pitchID, PlayerStatPitcherPitch::Control);
  // The release must be set before the width is computed, since a power pitch scatters
  // differently.
  pitch.pitchRelease = DrawRelease(pitcher, control);
  PitchCourse course = pitcher.playerStatus->GetRandomPitchCourse();
  if (!Game().defenseTeam->isMyTeam() && CheckRandomPer100(GlobalConstTBL::GetValue(CenterPitchingRatio))) {
    course = PitchCourse::Center;
  }
  float width = AIPlayerFunction::CalcAIPitcherControlWidth(pitch.pitchID, pitcher, pitch.pitchRelease);
  // The middle course has no edge to work with, so it is always a strike and skips the roll.
  AIPitchSideType side = course == PitchCourse::Center ? AIPitchSideType::Inside : DrawSide(control);
  pitch.pitchPos = AIPlayerFunction::CalcAIPitchingPositionByConner(course, width, side);
}

// Moves a user's aim by a random offset within a circle of radius `width`. His release must
// already be set, as it affects the width.
void ScatterAim(const Player& pitcher) {
  PitchInfo& pitch = EditInfo().pitch;
  float width = AIPlayerFunction::CalcAIPitcherControlWidth(pitch.pitchID, pitcher, pitch.pitchRelease);
  float leastPowerMiss = Rule(GameRuleData::PowerPitching_Miss_Min) * 0.01f;
  Vec2 draw = AIPlayerFunction::RandomInUnitCircle();
  bool isTooExact = pitch.pitchRelease == PitchRelease::Power && width < leastPowerMiss;
  // A power pitch by a pitcher with fine control still misses by the minimum: with a width of 0.02
  // and a minimum of 0.05, the offset has a random direction and a length of exactly 0.05.
  pitch.pitchIndicatorPos += isTooExact ? Vec2(Normalized(Vec3(draw, 0))) * leastPowerMiss : draw * width;
  pitch.pitchPos = pitch.pitchIndicatorPos;
}

void FollowScript(const PlayerStatus& status, const PitchForceData& script) {
  PitchInfo& pitch = EditInfo().pitch;
  // Release and pitch are scripted independently. `min` keeps a scripted release from going beyond
  // `Best`.
  if (script.isForceRelease) pitch.pitchRelease = std::min(script.pitchRelease, PitchRelease::Best);
  if (!script.isForcePitch) return;
  int pitchID = status.GetPitchID(script.pitchType);
  // A pitch that this pitcher does not have is replaced by his first one.
  pitch.pitchID = pitchID < 1 ? status.GetFirstPitchID() : pitchID;
  pitch.pitchPos = pitch.pitchIndicatorPos = script.pitchPosition;
}

}  // namespace

Vec2 AIPlayerFunction::RandomInUnitCircle() {
  // The root spreads the points evenly over the area; without it they would crowd at the centre. A
  // draw of 0.25 gives radius 0.5, and the circle within that radius holds a quarter of the area.
  float radius = std::sqrt(Random::Float(0, 1)), angle = Random::Float(0, glm::two_pi<float>());
  return radius * Vec2(std::cos(angle), std::sin(angle));
}

void AIPlayerFunction::CalcPitching(Player& pitcher, bool bAI) {
  PitchInfo& pitch = EditInfo().pitch;
  // Without a chosen pitch, everything in `GameInfo` stays as it was.
  if (pitch.pitchID < 1) return;
  if (bAI) {
    ChoosePitch(pitcher);
  } else {
    ScatterAim(pitcher);
  }
  // A failed release becomes the pitcher's first pitch, down the middle. The script runs
  // afterwards, so it overrides this, and a `Fail` that it sets itself does not lead here.
  if (pitch.pitchRelease == PitchRelease::Fail) {
    pitch.pitchPos = Utility::strikeZoneCenter;
    pitch.pitchID = pitcher.playerStatus->GetFirstPitchID();
  }
  if (Game().gameForce.isActive) FollowScript(*pitcher.playerStatus, Game().gameForce.pitchForce);
  // Must follow the steps above, which may have changed `pitchID`.
  pitch.ballMovement = Utility::Ratio(GameGlobal::minStatusLimit(), GameGlobal::maxStatusLimit(),
                                      PitchStat(pitcher, pitch.pitchID, PlayerStatPitcherPitch::Movement));
  pitch.ballSpeed = CalcBallSpeed(pitcher, pitch.pitchID, pitch.ballSpeedRate, bAI);
}

PitchRelease AIPlayerFunction::CalcAIPitchRelease(float pitchControl, float releaseRate) {
  using enum GlobalConstType;
  float best = CalcStatus(AIPitcherControl_MAX_BEST, AIPitcherControl_MIN_BEST, pitchControl) +
               AIPitcherControlBESTTBL::GetData(pitchControl);
  float power = CalcStatus(AIPitcherControl_MAX_POWER, AIPitcherControl_MIN_POWER, pitchControl) +
                AIPitcherControlPOWERTBL::GetData(pitchControl);
  float normal = CalcStatus(AIPitcherControl_MAX_NORMAL, AIPitcherControl_MIN_NORMAL, pitchControl) +
                 AIPitcherControlNORMALTBL::GetData(pitchControl);
  // The three chances are stacked from `Best` downwards, so a lower rate is better. With chances
  // of 10, 20 and 50, a rate of 0.25 gives `Power` (25 < 30), and 0.85 gives `Fail` (85 >= 80).
  float draw = releaseRate * 100;
  if (draw < best) return PitchRelease::Best;
  if (draw < best + power) return PitchRelease::Power;
  return draw < best + power + normal ? PitchRelease::Normal : PitchRelease::Fail;
}

float AIPlayerFunction::CalcAIPitcherControlWidth(int ballID, const Player& pitcher, PitchRelease pitchRelease) {
  constexpr float kBallWidth = 0.072f;
  float control = PitchStat(pitcher, ballID, PlayerStatPitcherPitch::Control);
  // The rule counts in ball widths: a value of 2 means 0.144 at the worst control, falling to 0 at
  // the best, before the correction is added.
  float width = CalcStatus(0, Rule(GameRuleData::Normal_Control_Miss) * kBallWidth, control) +
                NormalControlMISCorrectionTBL::GetData(control);
  return pitchRelease == PitchRelease::Power ? width * Rule(GameRuleData::PowerPitching_Miss) : width;
}

AIPitchSideType AIPlayerFunction::CalcAIPitcherThrowSideType() {
  using enum GlobalConstType;
  constexpr GlobalConstType usual = AIPitchingInside_def;
  // Indexed by strikes, then balls: no strikes and three balls use `AIPitchingInside_0S3B`. Counts
  // without their own key, or outside the table, use the usual chance.
  constexpr std::array<std::array<GlobalConstType, 4>, 3> byStrikesAndBalls{
      {{AIPitchingInside_First, usual, AIPitchingInside_0S2B, AIPitchingInside_0S3B},
       {usual, usual, usual, AIPitchingInside_1S3B},
       {AIPitchingInside_2S0B, usual, usual, AIPitchingInside_2S3B}}};
  int strikes = Info().strikeCount, balls = Info().ballCount;
  bool isListed = HasIndex(byStrikesAndBalls, strikes) && HasIndex(byStrikesAndBalls[0], balls);
  float chance = GlobalConstTBL::GetValue(isListed ? byStrikesAndBalls[strikes][balls] : usual);
  return CheckRandomPer100(chance) ? AIPitchSideType::Inside : AIPitchSideType::Outside;
}

Vec3 AIPlayerFunction::CalcAIPitchingPositionByConner(PitchCourse selectedCourse, float fControlWidth,
                                                      AIPitchSideType sideType) {
  const Rect& zone = Utility::strikeZoneSize;
  if (selectedCourse < PitchCourse::LeftUp || selectedCourse >= PitchCourse::Max) return {zone.min, -1};
  // Columns go from -1 on the left to 1, rows from -1 at the bottom to 1.
  int column = ToInt(selectedCourse) % 3 - 1, row = 1 - ToInt(selectedCourse) / 3;
  // `from` and `to` span one of nine equal cells. Course 2 has column 1 and row 1, the top right
  // cell.
  Vec2 cell = zone.size() / 3.f, from = zone.min + cell * Vec2(column + 1, row + 1), to = from + cell;
  // Narrows one axis to a band along the cell's outer edge. With the right edge at 0.2 and a width
  // of 0.05, a strike lands between 0.15 and 0.2, a ball between 0.2 and 0.25. `from` must be set
  // first, because `to` is measured from it, and it may end up the larger of the two.
  auto hugEdge = [&](int axis, int outwards) {
    from[axis] = outwards > 0 ? to[axis] : from[axis];
    to[axis] = from[axis] + fControlWidth * (sideType == AIPitchSideType::Inside ? -outwards : outwards);
  };

  // A strike at `Up` uses the whole cell except a strip at the top. Corners hug their side or
  // their top or bottom edge with equal chance, and the centre keeps its full cell.
  if (selectedCourse == PitchCourse::Up && sideType == AIPitchSideType::Inside) {
    to.y -= fControlWidth;
  } else if (column != 0 && (row == 0 || CheckRandomPer100(50))) {
    hugEdge(0, column);
  } else if (row != 0) {
    hugEdge(1, row);
  }
  return Vec3{Random::Float(from.x, to.x), Random::Float(from.y, to.y), -1};
}

float AIPlayerFunction::CalcBallSpeed(const Player& pitcher, int ballID, float speedRate, bool bAI) {
  constexpr float kMetresPerKilometre = 1000, kSecondsPerHour = 3600;
  const BallData* ball = BallDataTBL::GetBallData(ballID, bAI);
  if (!ball) throw GameError(Format("there is no pitch {0}", ballID));
  float stat = PitchStat(pitcher, ballID, PlayerStatPitcherPitch::Speed);
  float speed = CalcStatus(ball->maxSpeed, ball->minSpeed, stat);
  // Speeds are in metres per hour, hence the factor for rules given in kilometres. A rate of 0
  // costs the full `Gauge_Charging_Speed`, a rate of 1 nothing. The bonus added next cannot lift
  // the speed above the pitch's maximum.
  speed = Lerp(speed - Rule(GameRuleData::Gauge_Charging_Speed) * kMetresPerKilometre, speed, speedRate);
  speed =
      std::min(speed + BallSpeedTBL::GetAddBallSpeed(ballID, TruncToInt(stat)) * kMetresPerKilometre, ball->maxSpeed);
  // At 144000 metres per hour and a ratio of 1, the ball covers 40 metres per second, so 18 metres
  // take 0.45 seconds. A ratio of 2 doubles the time.
  return GameConfigTBL::GetData(GameConfigType::ThrowDistance) / (speed / ball->throwViewThrowRatio / kSecondsPerHour);
}
