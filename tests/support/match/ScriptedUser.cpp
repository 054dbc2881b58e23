/*
 * Drives a match frame by frame through its controls, with normally distributed errors around the
 * ideal moment and place. Play picks batting or pitching by the side that attacks, or ends the
 * half if that skill has no value, and then answers the rings while the match is in Control. Bat
 * draws its errors when the throw starts and uses them while the ball flies. Pitch waits a moment,
 * chooses a type and a place, and turns its timing error into a position on the gauge.
 */
#include "tests/support/match/ScriptedUser.h"

#include "engine/Frame.h"
#include "league/GameGlobal.h"
#include "league/tables/GameConfigTBL.h"
#include "match/core/GameManager.h"
#include "match/core/GameUtil.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/core/tables/GlobalConstTBL.h"
#include "match/fielding/DefenseAIUtility.h"
#include "match/physics/BallManager.h"
#include "match/physics/tables/BallDataTBL.h"
#include "match/presentation/controls/pitching/GaugeZones.h"
#include "match/running/BaseCoach.h"
#include "match/running/RunningTypes.h"

using namespace Match;

namespace {

/// In metres: how far the user misses the point at which they aim, as with a thumb on the screen.
constexpr float kAimError = 0.05f;

GameManager& match() { return *Instance::gameMgr; }

// The Box-Muller method: two uniform numbers make one normal value around 0. The lower bound of
// 1e-6 keeps the logarithm finite and limits the result to about 5.3 deviations.
float Normal(float deviation) {
  return deviation * std::sqrt(-2 * std::log(Random::Float(1e-6f, 1))) *
         std::cos(Random::Float(0, glm::radians(360.f)));
}
Vec2 Around(Vec2 point, float deviation) { return point + Vec2(Normal(deviation), Normal(deviation)); }

void PassHalf() {
  if (match().GetGameState() != StateType::PitchAndSteal) return;
  match().EditInfo().SetOutCount(kOutsPerHalf);
  match().SetGameState(StateType::TurnEnd, true);
}

// A slot with an ID above 0 holds a pitch. The pitcher needs at least one, or there is nothing to
// draw from.
PitchType AnyPitch(const PlayerStatus& pitcher) {
  std::vector<PitchType> known;
  for (int slot = 0; slot < ToInt(PitchType::Max); ++slot) {
    if (pitcher.GetPitchID(PitchType(slot)) > 0) known.push_back(PitchType(slot));
  }
  return At(known, Random::Int(0, Count(known)));
}

/// Returns how far a pitch ends from the point at which it was aimed.
Vec2 Break(int pitchID) {
  // The gap between the ends of the two curves, with its sideways part mirrored. Pitch subtracts
  // it from the wanted place, so that the ball ends there.
  Vec3 drift =
      BallDataTBL::GetBallData(pitchID, false)->SPMax.back() - BallDataTBL::GetBallData(pitchID, true)->SPMax.back();
  return {-drift.x, drift.y};
}

}  // namespace

// A counter added to Swings has to join this list too, or the sums will leave it out.
ScriptedUser::Swings& ScriptedUser::Swings::operator+=(const Swings& other) {
  for (auto count : {&Swings::all, &Swings::missed, &Swings::fouls}) this->*count += other.*count;
  return *this;
}

// Bisects the flight, from 0 to 1, for the point where the ball reaches the best depth; this
// relies on z falling along the way. Twelve halvings leave an interval of 1/4096. With the point
// at 0.9, the ball at 0.4 and a `ballSpeed` of 0.5, 0.25 seconds remain before the last two terms
// correct them. The result turns negative once the moment has passed.
float ScriptedUser::SecondsToBestSwing() {
  using enum GameConfigType;
  auto config = &GameConfigTBL::GetData;
  float bestDepth = config(ThrowDistance) - 1 - (config(StrikeZoneBeginPerone) + config(StrikeZoneEndPerone)) / 2;
  float before = 0, after = 1;
  for (int i = 0; i < 12; ++i) {
    float middle = (before + after) / 2;
    (match().ballMgr.splineBall.FindPosition(middle).z > bestDepth ? before : after) = middle;
  }
  return (before - match().ballMgr.pitchRatio) * match().gameInfo.pitch.ballSpeed - GameGlobal::hitMotionTime +
         SecondsSinceSeen();
}

void ScriptedUser::Play() {
  if (match().GetGameState() == StateType::PlayerStatusView) match().gameInterface.OnSkip();
  bool bats = match().attackTeam->isMyTeam();
  // This asks whether the skill has a value, so a deviation of 0 still plays, without timing
  // errors.
  if (!(bats ? skill.batting : skill.pitching)) return PassHalf();
  bats ? Bat() : Pitch();
  if (match().GetGameState() == StateType::Control) FollowRings();
}

void ScriptedUser::FollowRings() {
  constexpr float kReactionTime = 0.7f;
  std::vector<int> bases;
  bool bats = match().attackTeam->isMyTeam();
  if (!bats && DefenseAIUtility::AwaitsThrowOrder()) {
    for (DEFENSE_ACTION_BASE base : DefenseAIUtility::BasesWorthAThrow()) bases.push_back(ToInt(base));
    // In the field only the first base counts, whereas runners are sent to every base that the
    // coach waves to.
    bases.resize(std::min(Count(bases), 1));
  }
  for (int base = kHomeBase; bats && base > 1; --base) {
    if (BaseCoach::WavesTo(base)) bases.push_back(base);
  }
  // Once the reaction time is over, the buttons are pressed again in each frame until no base is
  // left.
  reaction = bases.empty() ? 0 : reaction + Time::delta;
  if (reaction < kReactionTime) return;
  for (int base : bases) {
    auto button = BaseType(base - 1);
    bats ? match().gameInterface.OnRun(button, true) : match().gameInterface.OnThrow(button);
  }
}

void ScriptedUser::Bat() {
  constexpr float kHalfStep = 0.01f;
  StateType state = match().GetGameState();
  // The last draw of this state holds for the whole flight, so the user's judgement doesn't waver
  // from frame to frame.
  if (state == StateType::ThrowStart) {
    late = Normal(*skill.batting);
    misjudged = Around({0, 0}, skill.eye);
  }
  const GameInfo& info = match().gameInfo;
  Vec2 crossing = match().ballMgr.splineZeroPos;
  // The misjudgement affects only the decision to swing; the bat goes towards the true crossing. A
  // pitch 0.02 outside the zone passes for a strike if it is misjudged by 0.03 inwards.
  if (state != StateType::Throw || info.swing.isSwing || !GameUtil::IsStrike({crossing + misjudged, 0})) return;
  // A positive `late` delays the swing: with 0.03, it comes when the best moment is at least 0.02
  // seconds past.
  if (SecondsToBestSwing() + late > kHalfStep) return;
  match().gameInterface.OnSwing(Around(crossing, kAimError), false);
  // Only a swing that the match has accepted is counted. `info` is a reference, so it already
  // shows what OnSwing did.
  if (!info.swing.isSwing) return;
  ++swings.all;
  swings.missed += !info.isHit;
  swings.fouls += info.isHit && info.isFoul;
}

void ScriptedUser::Pitch() {
  constexpr float kTimeToChoose = 0.5f;
  // Other states keep the timer near 0, so the time to choose starts with PitchAndSteal.
  if (match().GetGameState() != StateType::PitchAndSteal) thinking = 0;
  if ((thinking += Time::delta) < kTimeToChoose) return;
  thinking = 0;
  const Player& pitcher = *match().defenseTeam->pitcher();
  PitchType type = AnyPitch(*pitcher.playerStatus);
  Vec2 aim = Utility::strikeZoneCenter;
  if (skill.aims) aim = Around(PickPlace() - Break(pitcher.playerStatus->GetPitchID(type)), kAimError);

  GaugeZones zones = GaugeZones::Of(pitcher, Utility::IsTense());
  // Divided by the charging time, seconds become a share of the gauge: 0.1 seconds of 2 move the
  // needle by 0.05. Its target is the middle of the best zone, which lies below the power and fail
  // zones; if these take 0.2, 0.1 and 0.1, that is 0.7.
  float late = Normal(*skill.pitching) / GlobalConstTBL::GetValue(GlobalConstType::PitchingGage_Charging_Time);
  // The gauge releases the pitch by itself if the needle goes too far.
  float needle = std::clamp(1 - zones.fail - zones.power - zones.best / 2 + late, 0.f, std::max(1 - zones.fail, 0.f));
  match().gameInterface.OnPitch(aim, type, zones.Judge(needle), zones.Rate(needle), needle);
}

Vec2 ScriptedUser::PickPlace() const {
  constexpr float kInside = 0.04f, kOutside = 0.1f;
  const GameInfo& info = match().gameInfo;
  bool wastesOne = info.strikeCount == 2 && info.ballCount < 2;
  Vec2 edge = Utility::strikeZoneSize.size() / 2.f + (wastesOne ? kOutside : -kInside);
  Vec2 place{Random::Float(-edge.x, edge.x), Random::Float(-edge.y, edge.y)};
  // One axis is moved to the edge on the side where it already was, and the other keeps its random
  // value, so the place lies on the border of a rectangle.
  int axis = Random::Int(0, 2);
  place[axis] = std::copysign(edge[axis], place[axis]);
  return Vec2(Utility::strikeZoneCenter) + place;
}
