/*
 * Works out where the bat meets the pitch and turns that into launch angles and a force. The
 * constructor fixes the meeting point, the timing and the stats, and `Swing` or `Bunt` then builds
 * on them. A swing first decides on a miss, then takes its ball from the beginner care or from
 * `Drive`, which needs the launch angle before the force because the one changes the other.
 * Outside home run contests, an active script has the last word on a ball that gets this far.
 */
#include "match/actors/BatContact.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "league/GameGlobal.h"
#include "league/tables/GameConfigTBL.h"
#include "match/actors/PlayerManager.h"
#include "match/actors/tables/BeginnerCareTBL.h"
#include "match/actors/tables/UppercutTBL.h"
#include "match/computer/AIPlayerFunction.h"
#include "match/core/GameForceSystem.h"
#include "match/core/GameManager.h"
#include "match/core/GameUtil.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/core/tables/GameRuleTBL.h"
#include "match/core/tables/GlobalConstTBL.h"
#include "match/physics/BallManager.h"
#include "match/physics/tables/StatCurves.h"

namespace Match {
namespace {

using enum GameConfigType;
using Utility::CalcStatus;
using Utility::CheckRandomPer100;
using Utility::Ratio;

float Config(GameConfigType key) { return GameConfigTBL::GetData(key); }
float Between(GameConfigType from, GameConfigType to) { return Random::Float(Config(from), Config(to)); }

/// A range of launch angles in which a hit gains or loses force. How much of this change counts depends on the angle:
/// from `lowWeight` at the lowest to `highWeight` at the highest.
struct AngleZone {
  // Empty outside the zone and exactly on its ends. Halfway through a zone with weights 0.2 and 1,
  // the result is 0.6.
  std::optional<float> WeightAt(float LH) const {
    if (LH <= Config(low) || LH >= Config(high)) return {};
    return Lerp(Config(lowWeight), Config(highWeight), Ratio(Config(low), Config(high), LH));
  }

  GameConfigType low, high, lowWeight, highWeight;
};

// Swings that track the ball and swings aimed by hand have their own pairs of zones.
// `ForceChangeAt` picks the pair and tries the minus zone first.
constexpr AngleZone kTrackingMinus{Hit_Zone_Minus_Power_LH_Degree_Min, Hit_Zone_Minus_Power_LH_Degree_Max,
                                   Hit_Zone_Minus_Power_LH_Modify_Min, Hit_Zone_Minus_Power_LH_Modify_Max},
    kTrackingPlus{Hit_Zone_Plus_Power_LH_Degree_Min, Hit_Zone_Plus_Power_LH_Degree_Max,
                  Hit_Zone_Plus_Power_LH_Modify_Min, Hit_Zone_Plus_Power_LH_Modify_Max},
    kManualMinus{Hit_Manual_Power_LH_Degree_Min, Hit_Manual_Power_LH_Degree_Max, Hit_Manual_Power_LH_Modify_Min,
                 Hit_Manual_Power_LH_Modify_Max},
    kManualPlus{Hit_Manual_Plus_Power_LH_Degree_Min, Hit_Manual_Plus_Power_LH_Degree_Max,
                Hit_Manual_Plus_Power_LH_Modify_Min, Hit_Manual_Plus_Power_LH_Modify_Max};

/// How much of the pitch's power stat counts, in per cent. It depends on how well the pitch was released.
float ReleasePower(const GameInfo& info) {
  using enum GameRuleData;
  constexpr std::array<std::array<GameRuleData, 2>, 4> byRelease{{{Fail_Piching_Power_Min, Fail_Piching_Power_Max},
                                                                  {Normal_Piching_Power_Min, Normal_Piching_Power_Max},
                                                                  {Power_Piching_Power_Min, Power_Piching_Power_Max},
                                                                  {Max_Piching_Power_Min, Max_Piching_Power_Max}}};
  // The release is used as an index into the rows above. For one without a row, the pitch's power
  // stat does not count at all.
  if (!HasIndex(byRelease, info.pitch.pitchRelease)) return 0;
  auto [least, most] = At(byRelease, info.pitch.pitchRelease);
  return Lerp(GameRuleTBL::GetData(least), GameRuleTBL::GetData(most), info.pitch.releaseRate());
}

}  // namespace

BatContact::BatContact(GameManager& game, float motionTime) : game_(game) {
  const GameInfo& info = game.gameInfo;
  // The ball flies on while the bat comes round, so the meeting point lies later on its path than
  // the swing. `ballSpeed` acts as a duration here: a hit ratio of 0.8 with a motion of 0.05 and a
  // `ballSpeed` of 0.5 gives 0.9.
  point_ = game.ballMgr.splineBall.FindPosition(info.swing.hitRatio + motionTime / info.pitch.ballSpeed);
  float travelled = std::abs(point_.z - (Config(ThrowDistance) - 1));
  // This needs `point_` from above. A result below 0 or above 1 is a swing outside the hitting
  // window, which `isInTime` turns into a miss.
  timing_ = Ratio(Config(StrikeZoneBeginPerone), Config(StrikeZoneEndPerone), travelled);
  isTracking_ = AIPlayerFunction::IsTrackingSwing();

  const Player& batter = *game.playerMgr.batter();
  // The contact value depends on the pitcher as well, while the other two stats are the batter's
  // own.
  contact_ = AIPlayerFunction::ContactAgainst(*game.playerMgr.pitcher(), batter);
  power_ = batter.playerStatus->GetStatus(PlayerStatusType::B_Power);
  eye_ = batter.playerStatus->GetStatus(PlayerStatusType::B_BattingEye);
}

std::optional<BattedBall> BatContact::Swing(Vec2 indicatorPos) {
  GameInfo& info = game_.EditInfo();
  // A tracking bat covers the area round the middle of the strike zone with the greatest possible
  // reach, so neither the indicator nor the contact stat decides whether it touches the ball.
  Vec2 aim = isTracking_ ? Vec2(Utility::strikeZoneCenter) : indicatorPos;
  float reach = isTracking_ ? GameGlobal::maxStatusLimit() : contact_;
  info.swing.swingTiming = GameUtil::ConvertTiming(timing_);
  // This must be stored before `Misses` is called, which reads it back from `GameInfo`.
  info.swing.isContactMiss = !AIPlayerFunction::CheckContactBoxExtInside(reach, point_, aim);
  if (isTracking_) info.swing.hitIndicatorPos = info.pitch.pitchPos;
  if (Misses()) return {};

  // The contest leaves out both the beginner care and the script.
  if (game_.isHomerun()) return Uppercut(Drive(aim));
  std::optional<BattedBall> gift = BeginnerCare();
  // The script comes last, so it also overrides a gift. `Drive` is only called if there is no
  // gift.
  std::optional<BattedBall> ball = Scripted(gift ? *gift : Drive(aim));
  if (ball && game_.gameForce.isActive && game_.gameForce.hitForce.isForceHit) info.swing.aiBunt = false;
  return ball;
}

bool BatContact::Misses() const {
  bool isComputer = game_.attackTeam->isAI();
  // With an active script the computer's batter does not miss here, and `Scripted` alone decides.
  // A user can still miss by timing or aim.
  if (isComputer && game_.gameForce.isActive) return false;
  return !isInTime() || game_.gameInfo.swing.isContactMiss ||
         (isComputer && AIPlayerFunction::CalcAIContactMiss(*game_.playerMgr.pitcher()));
}

std::optional<BattedBall> BatContact::BeginnerCare() const {
  using enum GameCommonData;
  int games = GameCommonTBL::GetData(BeginnerCareGameNumber);
  // Passing this check also means that `games` is at least 1, so the division below cannot be by
  // zero.
  if (game_.playCount < 1 || game_.playCount > games) return {};
  auto chance = [&](GameCommonData first, GameCommonData last) {
    // The chance moves from the first value to the last as games are played: in game 5 of 10 it is
    // halfway. The last value is reached exactly in the last of these games.
    return Lerp(GameCommonTBL::GetData(first) * 1.f, GameCommonTBL::GetData(last) * 1.f, game_.playCount * 1.f / games);
  };

  const BeginnerCareData* gift = nullptr;
  if (game_.attackTeam->isMyTeam()) {
    int awayLead = game_.gameInfo.awayScore() - game_.gameInfo.homeScore();
    // The lead is turned to the user's side. At 3 to 5 for the home team, `awayLead` is -2, so a
    // user at home is ahead by 2 and gets no gift. A tie does not count as ahead.
    bool isAhead = (game_.awayTeam->isMyTeam() ? awayLead : -awayLead) > 0;
    if (!isAhead && CheckRandomPer100(chance(ForcedHitGameNumber1st, ForcedHitGameNumberEnd))) {
      gift = BeginnerCareTBL::GetRandomData(ForcedType::Hit);
    }
  } else if (CheckRandomPer100(chance(ForcedOutGameNumber1st, ForcedOutGameNumberEnd))) {
    gift = BeginnerCareTBL::GetRandomData(ForcedType::Out);
  }
  // This covers a failed roll as well as a table that returned no row.
  if (!gift) return {};
  return BattedBall{point_, gift->degreeY, gift->degreeX, gift->hitForce};
}

BattedBall BatContact::Drive(Vec2 aim) const {
  const GameInfo& info = game_.gameInfo;
  Vec2 offCentre = OffCentre(aim);
  // Maps the timing to -1 for the earliest swing, 0 for the middle and 1 for the latest, so 0.75
  // becomes 0.5.
  float lateness = 2 * timing_ - 1;
  bool batsLeft = game_.playerMgr.batter()->isLeftHand;
  float LR = AIPlayerFunction::CalcContactZoneOutLRHitAngle(lateness, contact_, offCentre.x, batsLeft);
  float LH = FoulTip(AIPlayerFunction::CalcContactZoneOutLHHitAngle(eye_, contact_, offCentre.y));
  // The angle used here already includes a foul tip, but not the penalty for chasing, which is
  // added only at the end. The change is in per cent: 20 multiplies the force by 1.2.
  float force = BatterForce(offCentre) * (1 + ForceChangeAt(LH) / 100);

  const PlayerPitchStat* known = game_.playerMgr.pitcher()->playerStatus->GetPitch(info.pitch.pitchID);
  // A pitch that the pitcher has no stat for counts with the default values.
  PlayerPitchStat pitch = known ? *known : PlayerPitchStat();
  AIPlayerFunction::Penalty chase;
  // Only a pitch that crosses outside the strike zone brings a penalty. It lowers the force and
  // shifts both angles.
  if (Vec2 crossing = game_.ballMgr.splineZeroPos; !GameUtil::IsStrike({crossing, 0})) {
    chase = AIPlayerFunction::HitPenalty(pitch, crossing, eye_);
  }
  // Late swings lose force and early ones gain it: with a setting of 10, a lateness of 0.5 gives a
  // factor of 0.95, and -0.5 gives 1.05.
  force *= (1 - chase.power) * (1 - lateness / Config(Hit_Timing_Power_Variable));
  // The release power is in per cent, so 80 of a pitch power of 50 passes on 40.
  force = AIPlayerFunction::CalcHitPower(ReleasePower(info) * 0.01f * pitch.power(), force);
  return {point_, LH + chase.LHValue, LR + chase.LRValue, force};
}

/// In a home run contest the batter swings for the fences: the better his timing, the harder the hit and the nearer to
/// the best angle.
BattedBall BatContact::Uppercut(BattedBall ball) const {
  using enum UppercutType;
  constexpr auto Tuned = UppercutTBL::GetData;
  // 1 for a timing of 0.5, falling to 0 at both ends of the window; 0.75 gives 0.5.
  float sweetness = 1 - std::abs(2 * timing_ - 1);
  // The timing also scales the weight, so at the ends of the window the angle stays as it was
  // driven. The force below is blended with a fixed weight instead.
  ball.LHValue = Lerp(ball.LHValue, Tuned(LH_Degree), sweetness * Tuned(LH_Weight));
  ball.LRValue *= Tuned(LR_Scale);
  float force = Lerp(Tuned(Power_Min), Tuned(Power_Max), sweetness);
  ball.hitForce = Lerp(ball.hitForce, force, Tuned(Power_Weight));
  return ball;
}

Vec2 BatContact::OffCentre(Vec2 aim) const {
  // The miss is measured from the middle but divided by the full size, hence the factor 2: 0.2 off
  // in a box 0.4 wide gives 1, the edge.
  Vec2 miss = Vec2(point_) - aim;
  if (!isTracking_) return 2.f * miss / AIPlayerFunction::ContactBoxSize(contact_);

  Vec2 box = Utility::strikeZoneSize.size() * GlobalConstTBL::GetValue(GlobalConstType::BattingZone_Size);
  Vec2 offCentre = 2.f * miss / box;
  float tracking = CalcStatus(GlobalConstType::ContactBallTrackingMax, GlobalConstType::ContactBallTrackingMin, eye_);
  // Pulls the height towards 0.5, halfway from the middle to the upper edge, by a share that
  // depends on the batting eye. With a share of 0.4, a height of 1 becomes 0.8.
  offCentre.y -= (offCentre.y - 0.5f) * (tracking + ContactBallTrackingTBL::GetData(eye_));
  return offCentre;
}

/// Returns the launch angle. Now and then it is raised for a ball that is barely touched, so that the ball flies up and
/// back to the net behind home plate.
float BatContact::FoulTip(float LH) const {
  // Steep angles count both upwards and downwards, and the chance is rolled only for them.
  bool isTipped = std::abs(LH) > Config(Hit_Foul_Backnet_Default_Angle) &&
                  CheckRandomPer100(
                      CalcStatus(Hit_Foul_Backnet_Protage_Contact_Max, Hit_Foul_Backnet_Protage_Contact_Min, contact_));
  return isTipped ? LH + Between(Hit_Foul_Backnet_Plus_Angle_Min, Hit_Foul_Backnet_Plus_Angle_Max) : LH;
}

/// Rolls the force of a hit. The batter's contact stat raises the minimum, his power stat the maximum.
float BatContact::BatterForce(Vec2 offCentre) const {
  float weakest = Config(Hit_Batter_Power_Base), hardest = weakest;
  if (isTracking_) {
    // The table's correction is taken off the deduction, so a larger correction raises the
    // minimum.
    weakest -=
        CalcStatus(0, Config(Hit_Zone_Contect_Variable), contact_) - HitZoneContectCorrectionTBL::GetData(contact_);
    hardest += CalcStatus(Config(Hit_Zone_Power_Variable), 0, power_) + HitZonePowerCorrectionTBL::GetData(power_);
    return Random::Float(weakest, hardest);
  }
  weakest -=
      CalcStatus(0, Config(Hit_Manual_Contect_Variable), contact_) - HitManualContectCorrectionTBL::GetData(contact_);
  hardest += CalcStatus(Config(Hit_Manual_Power_Variable), 0, power_) + HitManualPowerCorrectionTBL::GetData(power_);
  // The mean of both offsets picks the factor between the middle and the edge: 0.6 and 0.2 give
  // 0.4. A tracking swing has returned before this and does not lose force this way.
  float offTheBarrel = (std::abs(offCentre.x) + std::abs(offCentre.y)) / 2;
  return Random::Float(weakest, hardest) *
         Lerp(Config(Hit_Batter_Power_Center), Config(Hit_Batter_Power_Outskirt), offTheBarrel);
}

float BatContact::ForceChangeAt(float LH) const {
  // Where the two zones overlap, the minus zone wins. Its change depends on the power stat, that
  // of the plus zone on contact.
  if (auto weight = (isTracking_ ? kTrackingMinus : kManualMinus).WeightAt(LH)) {
    return *weight * (CalcStatus(Hit_Zone_Minus_Power_LH_Per_Power_Max, Hit_Zone_Minus_Power_LH_Per_Power_Min, power_) +
                      HitZoneMinusPowerLHPerPowerTBL::GetData(power_));
  }
  // Outside both zones the weight is 0, so the force stays as it is.
  float weight = (isTracking_ ? kTrackingPlus : kManualPlus).WeightAt(LH).value_or(0);
  return weight *
         (CalcStatus(Hit_Zone_Plus_Power_LH_Per_Contact_Max, Hit_Zone_Plus_Power_LH_Per_Contact_Min, contact_) +
          HitZonePlusPowerLHPerContactTBL::GetData(contact_));
}

std::optional<BattedBall> BatContact::Bunt() {
  float halfWidth = Config(CatcherMotionZone_Width) / 2, bottom = Config(CatcherMotionZone_PosY);
  float height = Config(CatcherMotionZone_Height);
  // A bunt has no aim. The ball only has to pass through the catcher's zone, which is centred on x
  // = 0 and excludes its right and upper ends.
  bool isInReach = point_.x >= -halfWidth && point_.x < halfWidth && point_.y >= bottom && point_.y < bottom + height;
  if (!isInTime() || !isInReach) return {};

  BattedBall ball{.hitPos = point_, .LRValue = BuntDirection()};
  ball.LHValue =
      Lerp(Config(BuntZone_Height_Degree_LO), Config(BuntZone_Height_Degree_HI), Ratio(bottom, height, point_.y)) +
      Random::Float(0, Config(BuntZone_Height_Degree_OFFSET));
  ball.hitForce = Between(Bunt_Power_Min, Bunt_Power_Max);
  // The script is asked only now, so it cannot turn a bunt that is out of time or reach into a
  // hit.
  return Scripted(ball);
}

float BatContact::BuntDirection() const {
  // One draw decides between all three directions. With 20 for foul and 30 for the line, a draw
  // below 20 goes foul, one from 20 to below 50 goes along the line, and the rest go to the
  // infield.
  float draw = Random::Float(0, 100);
  float foul = CalcStatus(BuntFoulDegreeRatioMax, BuntFoulDegreeRatioMin, contact_) +
               BuntFoulDegreeRatioCorrectionTBL::GetData(contact_);
  float line = CalcStatus(BuntLineDegreeRatioMax, BuntLineDegreeRatioMin, contact_) +
               BuntLineDegreeRatioCorrectionTBL::GetData(contact_);
  if (game_.gameInfo.swing.buntType == BuntType::Left) {
    if (draw < foul) return Between(LeftBuntLFoulDegree, LeftBuntRFoulDegree);
    if (draw < foul + line) return Between(LeftBuntLLineDegree, LeftBuntRLineDegree);
    return Between(LeftBuntLInfieldDegree, LeftBuntRInfieldDegree);
  }
  if (draw < foul) return Between(RightBuntLFoulDegree, RightBuntRFoulDegree);
  if (draw < foul + line) return Between(RightBuntLLineDegree, RightBuntRLineDegree);
  return Between(RightBuntLInfieldDegree, RightBuntRInfieldDegree);
}

std::optional<BattedBall> BatContact::Scripted(const BattedBall& ball) const {
  if (!game_.gameForce.isActive) return ball;
  const HitForceData& script = game_.gameForce.hitForce;
  // The miss is tested first, so it wins if the script also forces a hit. A script with neither
  // leaves the ball unchanged.
  if (script.isHitMiss) return {};
  return script.isForceHit ? BattedBall{script.hitPosition, script.LHValue, script.LRValue, script.hitForce} : ball;
}

}  // namespace Match
