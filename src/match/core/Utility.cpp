/*
 * Works out where people stand, tests pitches against the strike zone, and turns stats and table
 * values into times, limits and chances. The only state kept here is the strike zone:
 * `CalcStrikeZone` overwrites it, and `CheckStrikeZone` and `GetPitchCourse` read whatever it
 * holds. The `CalcStatus` overloads fetch their two ends from a table if need be and finish in the
 * one that takes five floats. The functions about pitchers, runners, errors and clips read the
 * match through `Instance::gameMgr` without testing it, so they need a match to exist.
 */
#include "match/core/Utility.h"

#include "engine/anim/Animator.h"
#include "league/GameGlobal.h"
#include "league/tables/GameConfigTBL.h"
#include "league/tables/StadiumTBL.h"
#include "match/actors/PlayerManager.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/GameScore.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/core/tables/GameRuleTBL.h"
#include "match/core/tables/GlobalConstTBL.h"
#include "match/fielding/tables/AIDefenseConstTBL.h"
#include "match/fielding/tables/DefenseConst_No_TBL.h"
#include "match/fielding/tables/DefenseFormationTBL.h"
#include "match/physics/PhysicsUtil.h"
#include "match/physics/tables/StatCurves.h"
#include "match/running/tables/AIRunnerConstTBL.h"

namespace Match::Utility {
namespace {

using enum E_PLAYER_POSITION;
namespace Fielding = DefenseConst_No_TBL;

constexpr float kLimitedStat = 150;
// Gravity in metres per second squared, and the height in metres used for both the release and the
// catch of a throw.
constexpr float kGravity = 9.81f, kHandHeight = 1.8f;
/// By how much a thrown ball slows down, in metres per second, every second.
constexpr float kThrowDrag = 3;

// Without a data manager the answer is stadium 0, so that positions can be asked for before a
// match is set up.
int StadiumID() { return Instance::dataMgr ? Instance::dataMgr->setInfo.stadiumID : 0; }

Vec3 FormationSpot(E_PLAYER_POSITION role) {
  int group = TruncToInt(AIDefenseConstTBL::GetData(AIDefenseConstantsType::Default_Formation_ID));
  const FormationData* formation = DefenseFormationTBL::GetFormationData_ByGroupID(StadiumID(), group);
  // There is no spot to fall back on, so a missing formation throws instead of placing fielders at
  // the origin.
  if (!formation) throw GameError(Format("stadium {0} has no formation", StadiumID()));
  // The table lists the spots in the order of the roles, starting with the pitcher at index 0.
  Vec3 spot = At(formation->position, ToInt(role) - ToInt(ePP_P));
  // The pitcher's height comes from the mound, whatever the table says; the other fielders keep
  // the table's height.
  return role == ePP_P ? Vec3(spot.x, kMound.y, spot.z) : spot;
}

/// The angle, in radians, at which a throw of this speed covers the distance. Gravity pulls a throw only half as hard
/// as other balls (`cfGravity_ThrowBall`).
float LaunchAngle(float distance, float speed) { return std::asin(distance * kGravity / (4 * speed * speed)); }

}  // namespace

Vec3 GetDefaultPosition(E_PLAYER_POSITION role, bool bLeft) {
  if (Contains(kFielderRoles, role)) return FormationSpot(role);
  // The base number is the distance between the runner's role and the batter's in the enum, so the
  // order of those enumerators matters.
  if (Contains(kRunnerRoles, role)) return GetBasePos(ToInt(role) - ToInt(ePP_BATTER));
  switch (role) {
    case ePP_BATTER:
      // First base lies towards positive x, so a left-handed batter stands on that side of the
      // plate.
      return {bLeft ? 0.75f : -0.75f, 0, 0};
    case ePP_JUDGE_H:
      return {0, 0, -2.6f};
    case ePP_JUDGE_1B:
      return {23.5f, 0, 20.5f};
    case ePP_JUDGE_2B:
      return {6, 0, 42};
    case ePP_JUDGE_3B:
      return {-23.5f, 0, 20.5f};
    case ePP_COACH_1B:
      return {20, 0, 15};
    case ePP_COACH_3B:
      return {-20, 0, 15};
    default:
      return Vec3(0);
  }
}

bool IsHomeDugOut1B() {
  const StadiumData* stadium = StadiumTBL::GetData(StadiumID());
  // A stadium that is not in the table counts as one with the home team on the first base side.
  return !stadium || stadium->home == 0;
}

Vec3 GetDugOutPos(bool bHome) { return {Is1BDugOut(bHome) ? 22 : -22, 0.3f, -3}; }

void Move_PlayerPos_Check_Outside(Vec3 pos, Player& player) {
  Vec3 here = player.GetPosition();
  // The point tested lies `Out_Side_Check_Range` beyond the target, so a fielder is stopped before
  // he gets right to the edge. If he is stopped, he keeps his place; otherwise he moves but keeps
  // his own height.
  bool isClear = IsFloor(ExtendVector(here, pos, Fielding::Out_Side_Check_Range));
  player.SetPosition(isClear ? Vec3(pos.x, here.y, pos.z) : here, true);
}

// The zone is centred on x = 0 and its height is measured up from its lower edge. A width of 0.55,
// a height of 0.6 and a lower edge at 0.42 give x from -0.275 to 0.275, y from 0.42 to 1.02 and a
// centre at 0.72.
void CalcStrikeZone() {
  float width = GameConfigTBL::GetData(GameConfigType::StrikeZoneWidth);
  float height = GameConfigTBL::GetData(GameConfigType::StrikeZoneHeight);
  float bottom = GameConfigTBL::GetData(GameConfigType::StrikeZonePosY);
  strikeZoneSize = {{-width / 2, bottom}, {width / 2, bottom + height}};
  strikeZoneCenter = {0, bottom + height / 2, 0};
}

bool CheckStrikeZone(Vec2 hitPos) {
  const auto& [min, max] = strikeZoneSize;
  return hitPos.x > min.x && hitPos.x < max.x && hitPos.y > min.y && hitPos.y < max.y;
}

// Cells are numbered row by row from the top, and within a row from low x to high x. Only the two
// inner lines of each axis are tested, so a pitch outside the zone falls into an outer cell. In a
// zone of x ±0.275 and y 0.42 to 1.02, the pitch (0.2, 0.5) is in column 2 and row 2, which is
// cell 8.
PitchCourse GetPitchCourse(Vec2 pos) {
  Vec2 third = strikeZoneSize.size() / 3.f, low = strikeZoneSize.min + third, high = strikeZoneSize.max - third;
  int column = pos.x < low.x ? 0 : pos.x >= high.x ? 2 : 1;
  int row = pos.y > high.y ? 0 : pos.y > low.y ? 1 : 2;
  return PitchCourse{row * 3 + column};
}

// Heights are dropped before the direction is taken, so a difference in height does not shorten
// the step. From (0, 0, 0) to (0, 0, 10) with a distance of 2, the result is (0, 0, 12).
Vec3 ExtendVector(Vec3 from, Vec3 to, float fExtendDist) {
  return Flat(to) + Normalized(Flat(to - from)) * fExtendDist;
}

// The distance counts from `from`, so the result lies beyond `to` if `fDist` is longer than the
// gap.
Vec3 SetVectorDist(Vec3 from, Vec3 to, float fDist) { return Flat(from) + Normalized(Flat(to - from)) * fDist; }

// Stats outside `min` to `max` are clamped, so the result never leaves the range between `worst`
// and `best`. `best` may be the smaller number, as for a delay: with best 0.2, worst 1.0 and a
// stat of 75 between 0 and 150, the result is 0.6. `min` and `max` must differ, because `Ratio`
// divides by their difference.
float CalcStatus(float best, float worst, float statValue, float min, float max) {
  return worst + (best - worst) * Clamp01(Ratio(min, max, statValue));
}

float CalcStatus(float best, float worst, float statValue, bool isLimited) {
  return CalcStatus(best, worst, statValue, GameGlobal::minStatusLimit(),
                    isLimited ? kLimitedStat : GameGlobal::maxStatusLimit());
}

float CalcStatus(GlobalConstType best, GlobalConstType worst, float statValue, bool isLimited) {
  return CalcStatus(GlobalConstTBL::GetValue(best), GlobalConstTBL::GetValue(worst), statValue, isLimited);
}

float CalcStatus(GameConfigType best, GameConfigType worst, float statValue, bool isLimited) {
  return CalcStatus(GameConfigTBL::GetData(best), GameConfigTBL::GetData(worst), statValue, isLimited);
}

float CalcStatus(GameRuleData best, GameRuleData worst, float statValue, bool isLimited) {
  return CalcStatus(GameRuleTBL::GetData(best), GameRuleTBL::GetData(worst), statValue, isLimited);
}

float CalcStatus(GlobalConstType best, GlobalConstType worst, float statValue, float min, float max) {
  return CalcStatus(GlobalConstTBL::GetValue(best), GlobalConstTBL::GetValue(worst), statValue, min, max);
}

float GetExpectedThrowTime(Vec3 startPos, Vec3 targetPos, float fThrowSpeed, float fThrowDelay) {
  if (fThrowDelay < 0) {
    fThrowDelay =
        Fielding::Normal_Throw_Action_Time + Fielding::Default_Throw_Delay - Fielding::Normal_Throw_Delay_Diff;
  }
  // The throw counts as caught this far short of the target. `LaunchAngle` takes an arcsine, which
  // has no value once the distance exceeds 4 * speed² / 9.81, about 163 m at 20 m/s.
  float distance = Magnitude(Flat(targetPos - startPos)) - Fielding::Base_Catch_Dist_for_Calculate;
  return fThrowDelay + PhysicsUtil::CalcImpactTime(fThrowSpeed, glm::degrees(LaunchAngle(distance, fThrowSpeed)),
                                                   kHandHeight, kHandHeight);
}

float GetExpectedThrowTimeNew(Vec3 startPos, Vec3 targetPos, float fThrowSpeed, float fThrowDelay,
                              bool bNoMotionTimeCheck) {
  float distance = Magnitude(Flat(targetPos - startPos)) - Fielding::Base_Catch_Dist;
  // The usual delay leaves out the throwing motion, because the next step adds it. That step also
  // adds it to a delay given by the caller, unlike in `GetExpectedThrowTime`.
  if (fThrowDelay < 0) fThrowDelay = Fielding::Default_Catch_Delay_Motion - Fielding::Normal_Throw_Delay_Diff;
  if (!bNoMotionTimeCheck) {
    fThrowDelay += distance >= Fielding::Long_Throw_Dist ? Fielding::Long_Dist_Throw_Action_Time
                                                         : Fielding::Normal_Throw_Action_Time;
  }
  float speed = std::cos(LaunchAngle(distance, fThrowSpeed)) * fThrowSpeed;
  // Solves distance = speed * t - kThrowDrag * t² / 2 for the earlier time. With a horizontal
  // speed of 30 and a distance of 54, the root is 24 and the flight takes 2 seconds, against 1.8
  // without drag.
  float flight = (speed - std::sqrt(speed * speed - 2 * kThrowDrag * distance)) / kThrowDrag;
  // If drag would stop the ball before the target, the root is taken of a negative number; the
  // time at constant speed is used then.
  return fThrowDelay + (std::isfinite(flight) && flight >= 0 ? flight : distance / speed);
}

// The stat sets both ends of the range from which the delay is drawn, and each end is shifted by
// its own correction table. The AI and the user have separate tables throughout.
float GetRandomStealDelayTime(bool bAI, float stat) {
  using enum GameConfigType;
  if (bAI) {
    return Random::Float(CalcStatus(STEAL_STARTTIME_BEST_MIN_AI, STEAL_STARTTIME_WORST_MIN_AI, stat) +
                             StealStartTimeMinAICorrectionTBL::GetData(stat),
                         CalcStatus(STEAL_STARTTIME_BEST_MAX_AI, STEAL_STARTTIME_WORST_MAX_AI, stat) +
                             StealStartTimeMaxAICorrectionTBL::GetData(stat));
  }
  return Random::Float(CalcStatus(STEAL_STARTTIME_BEST_MIN, STEAL_STARTTIME_WORST_MIN, stat) +
                           StealStartTimeMinUserCorrectionTBL::GetData(stat),
                       CalcStatus(STEAL_STARTTIME_BEST_MAX, STEAL_STARTTIME_WORST_MAX, stat) +
                           StealStartTimeMaxUserCorrectionTBL::GetData(stat));
}

bool CalcCatcherLead(PitchType& pitchType, Vec3& pitchPos) {
  const PlayerStatus& pitcher = *Instance::gameMgr->defenseTeam->pitcher()->playerStatus;
  pitchType = pitcher.GetRandomPitchType();
  pitchPos = Vec3(pitcher.GetRandomPitchPos(), 0);
  // `PitchType::Max` stands for no pitch. Both outputs have been written even then, so callers
  // must look at the result first.
  return pitchType != PitchType::Max;
}

float GetPlayerAnimationPlayTime(E_PLAYER_POSITION position, std::string_view aniclip) {
  Ref<Player> player = Instance::gameMgr->playerMgr.GetPlayer(position);
  return player && player->animator ? player->animator->ClipLength(aniclip) : -1;
}

bool IsTense() {
  const GameManager& game = *Instance::gameMgr;
  // Only runners recorded against the pitcher now on the mound count; those left by his
  // predecessor do not make him tense.
  auto hisRunner = [&](E_PLAYER_POSITION role) {
    Ref<Player> runner = game.playerMgr.GetPlayer(role);
    return runner && runner->recorder->opponentPitcher == game.defenseTeam->pitcher()->recorder.get() ? runner
                                                                                                      : nullptr;
  };
  if (hisRunner(ePP_RUNNER_2B) || hisRunner(ePP_RUNNER_3B)) return true;
  Ref<Player> onFirst = hisRunner(ePP_RUNNER_1B);
  // Anyone on second blocks the runner on first, even a runner whom an earlier pitcher let on, so
  // this asks the player manager directly.
  return onFirst && !game.playerMgr.GetPlayer(ePP_RUNNER_2B) &&
         onFirst->playerStatus->GetStatus(PlayerStatusType::C_Speed) >=
             GameRuleTBL::GetData(GameRuleData::Mental_Tension_Runner_Speed);
}

bool IsErrorMaxCount(bool isHomeTeam) {
  using enum AIDefenseConstantsType;
  const GameManager& game = *Instance::gameMgr;
  float defense = 0;
  for (const auto& player :
       std::span((isHomeTeam ? game.homeTeam : game.awayTeam)->batters).first(kBattingOrderLength)) {
    // An empty place adds nothing but still counts in the division below, so it lowers the
    // average.
    if (player) defense += player->playerStatus->GetStatus(PlayerStatusType::C_Defense);
  }
  defense /= kBattingOrderLength;

  // The lower limit takes the place of `best`, so a better defence is allowed fewer errors. Only
  // the away team's scale ends at a stat of 150; the home team uses the full scale and gets a
  // correction.
  float limit = CalcStatus(AIDefenseConstTBL::GetData(ERR_TEAMOVERROLE_LIMIT_MIN),
                           AIDefenseConstTBL::GetData(ERR_TEAMOVERROLE_LIMIT_MAX), defense, !isHomeTeam);
  if (isHomeTeam) limit += ERRTeamOverallLimitCorrectionTBL::GetData(defense);
  const GameScore& score = *game.gameInfo.gameScore;
  // The limit can be a fraction: 2.4 is not reached with two errors, but with three.
  return limit <= (isHomeTeam ? score.homeRecord : score.awayRecord).errors;
}

}  // namespace Match::Utility
