// The batter's swing, and the runners' steals.

#include <ranges>

#include "league/GameGlobal.h"
#include "league/tables/GameConfigTBL.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/actors/PlayerManager.h"
#include "match/computer/AIPlayerFunction.h"
#include "match/core/GameForceSystem.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/physics/BallManager.h"

namespace Match {
namespace {

float Tuning(GameConfigType key) { return GameConfigTBL::GetData(key); }
SwingType EitherOf(SwingType one, SwingType other) { return Random::Int(0, 2) == 0 ? one : other; }

/// Seconds from the start of the swing until the bat crosses the plate, and how far in front of the middle of the plate
/// it does so, in metres.
struct Blow {
  float seconds, depth;
};

/// Returns where the pitch will be in that many seconds. It goes no farther than the catcher's mitt.
Vec3 PitchIn(const GameManager& match, float seconds) {
  constexpr float kMittDepth = -0.6f;
  const BallManager& ball = match.ballMgr;
  // `ballSpeed` serves as the duration of the flight in seconds. If half the flight is over and
  // the whole takes 0.4 seconds, the ball 0.1 seconds from now is at 0.5 + 0.25 = 0.75 of its
  // path. The result is limited to 1, the end of the path.
  float ratio = ball.pitchRatio + seconds / match.gameInfo.pitch.ballSpeed;
  Vec3 place = ball.splineBall.FindPosition(std::min(ratio, 1.f));
  return {place.x, place.y, std::max(place.z, kMittDepth)};
}

/// Returns the point through which the bat goes: the ball if it is hit, else where the batter aims, but clear of the
/// ball.
Vec2 WayOfBat(const GameInfo& info, Vec2 pitch) {
  // Metres between the ball and a bat that misses it.
  constexpr float kMissesBy = 0.2f;
  if (info.isHit) return pitch;
  Vec2 way = info.swing.hitIndicatorPos;
  // A miss passes above a low pitch and below a high one, which keeps the bat nearer to the middle
  // of the zone. With a low pitch at height 0.7 and an aim at 0.75, the bat goes through 0.9; an
  // aim at 1.0 is already clear and stays. Only the height is changed.
  float over = pitch.y < Utility::strikeZoneCenter.y ? kMissesBy : -kMissesBy;
  return std::abs(way.y - pitch.y) < kMissesBy ? Vec2(way.x, pitch.y + over) : way;
}

// Converts a place into half sizes of the strike zone: 0 is the middle and 1 or -1 an edge.
// `Utility::CalcStrikeZone` must have run before.
Vec2 FromMiddleOfZone(Vec2 place) {
  return (place - Vec2(Utility::strikeZoneCenter)) / (Utility::strikeZoneSize.size() / 2.f);
}

/// Seconds that a runner waits before he steals; more if the catcher's defence is better than the runner's speed.
float StealDelay(const Player& runner, const Ref<Player>& catcher, bool isAI) {
  using enum GameConfigType;
  float speed = runner.playerStatus->GetStatus(PlayerStatusType::C_Speed);
  float delay = Utility::GetRandomStealDelayTime(isAI, speed);
  if (!catcher) return delay;
  float edge = catcher->playerStatus->GetStatus(PlayerStatusType::C_Defense) - speed;
  // A catcher whose lead is no larger than `StatCompareMin` costs the runner nothing, and the
  // limit below is not applied to that delay.
  if (edge <= Tuning(StatCompareMin)) return delay;
  delay += Lerp(Tuning(StatCompareOffsetMin), Tuning(StatCompareOffsetMax), edge / Tuning(StatCompareMax));
  // Despite its name, the tuned start time is an upper limit here: it keeps a strong catcher from
  // delaying the runner without end.
  return std::min(delay, Tuning(isAI ? StealStartTimeMinAI : StealStartTimeMin));
}

}  // namespace

void GameManager::SetStealToggle(E_PLAYER_POSITION position, bool steal) {
  Ref<Player> runner = playerMgr.GetPlayer(position);
  float delay = steal && runner ? StealDelay(*runner, defenseTeam->catcher(), attackTeam->isAI()) : 0;
  // An active force replaces the computed delay, even if the base is empty. A cancelled steal
  // keeps a delay of 0.
  if (steal && gameForce.isActive) delay = gameForce.runForce.StealDelayTime;
  EditInfo().stealInfo.Set(position, steal, delay);
}

// Goes from the foremost runner backwards, because a runner may go only if the one ahead leaves
// too. If the runner on second stays, the steal from first is cancelled; if both steal, both go.
// The runner on third has nobody ahead.
void GameManager::CheckStealToggle() {
  StealBaseInfo& steals = EditInfo().stealInfo;
  bool isBaseAheadFree = true;
  for (E_PLAYER_POSITION role : std::views::reverse(kRunnerRoles)) {
    bool isOnBase = static_cast<bool>(playerMgr.GetPlayer(role));
    if (!isOnBase || !isBaseAheadFree) steals.Set(role, false, 0);
    // Read after the cancellation above, so one runner who stays also stops everyone stealing
    // directly behind him.
    isBaseAheadFree = !isOnBase || steals.IsStealing(role);
  }
}

// Needs a pitcher on the defending team and a pitch whose release and path are already set, since
// the swing is judged by where the ball crosses the plate.
void GameManager::DecideAISwing(const Player& batter) {
  EditInfo().swing.aiBunt = AIPlayerFunction::CalcActiveBunt(*defenseTeam->pitcher(), batter);
  EditInfo().swing.buntType = AIPlayerFunction::CalcAIBuntLR();
  float eye = batter.playerStatus->GetStatus(PlayerStatusType::B_BattingEye);
  // A bunt rules out a swing, so the two flags are never both true.
  EditInfo().swing.aiSwing = !gameInfo.swing.aiBunt &&
                             AIPlayerFunction::CalcAISwing(gameInfo.pitch.pitchRelease, ballMgr.splineZeroPos, eye,
                                                           gameInfo.ballCount, gameInfo.strikeCount, batter.isLeftHand);
}

// The result of the pitch must be settled before this is called, and there must be a batter. A hit
// or foul picks its motion by the result; only a miss looks at where the batter aimed.
SwingType GameManager::GetHitSwingMotion(bool isBunt) {
  using enum GameConfigType;
  Player& batter = *playerMgr.batter();
  Vec2 blend = FromMiddleOfZone(gameInfo.swing.hitIndicatorPos);
  if (gameInfo.isHit) return gameInfo.isFoul ? GetFoulSwingType(isBunt) : GetHitSwingType(isBunt);
  if (gameInfo.isHitByPitch) return SwingType::Normal;
  // Key 0 means the middle, like key 5. The limits belong to the middle here, whereas
  // `GetHitBlendXYIndex` already counts a value equal to the positive limit as outside.
  bool isCentred = std::abs(blend.x) <= Tuning(HitBlendDeadZone_X) && std::abs(blend.y) <= Tuning(HitBlendDeadZone_Y);
  return GetHutSwingType(isCentred ? 0 : GetHitBlendXYIndex(blend.x, blend.y, batter.isLeftHand), isBunt);
}

int GameManager::GetHitBlendXYIndex(float blendX, float blendY, bool bLeft) {
  using enum GameConfigType;
  auto side = [](float blend, float deadZone) { return blend < -deadZone ? -1 : blend >= deadZone ? 1 : 0; };
  constexpr int kMiddleKey = 5, kKeysInRow = 3;
  // For a right-hander, high and at negative x gives 5 - 1 - 3 = 1, and low at positive x gives 5
  // + 1 + 3 = 9. A left-hander has x mirrored, so that 1 stays near the batter. The result lies
  // between 1 and 9.
  return kMiddleKey + side(blendX, Tuning(HitBlendDeadZone_X)) * (bLeft ? -1 : 1) -
         side(blendY, Tuning(HitBlendDeadZone_Y)) * kKeysInRow;
}

SwingType GameManager::GetHitSwingType(bool isBunt) const {
  bool isGone = gameInfo.hitResult == HitResult::Homerun;
  if (isHomerun()) return isGone ? SwingType::HitMode_HR : SwingType::HitMode;
  if (isBunt) return SwingType::BuntSwing;
  // A home run that is not longer than this distance goes on to the test below and gets the power
  // or normal swing.
  if (isGone && gameInfo.impactDistance > GameGlobal::bigHomerunDistance) {
    return EitherOf(SwingType::Homerun, SwingType::Homerun2);
  }
  return gameInfo.impactDistance >= GameGlobal::bigHitDistance ? SwingType::Power : SwingType::Normal;
}

SwingType GameManager::GetHutSwingType(int index, bool isBunt) const {
  using enum SwingType;
  constexpr float kFallingChance = 30;
  // Indexed by the key from `GetHitBlendXYIndex`, with an extra entry 0 for the centred aim. The
  // order must therefore match the telephone's keys.
  constexpr std::array kByKey{Hut_Center_1, Hut_TL,    Hut_Top, Hut_TR,     Hut_Left,
                              Hut_Center_1, Hut_Right, Hut_BL,  Hut_Bottom, Hut_BR};
  if (isHomerun()) return Utility::CheckRandomPer100(kFallingChance) ? Hut_HR_2 : Hut_HR_1;
  // With two strikes a miss ends the at-bat, so the motion for an out replaces the one chosen by
  // the key.
  if (gameInfo.strikeCount >= 2) return isBunt ? BuntOut : EitherOf(OutRight, OutLeft);
  if (isBunt) return BuntHut;
  return HasIndex(kByKey, index) ? kByKey[index] : Hut_Center_1;
}

// Sets everything that the motion reads, but does not start it: the caller does so last, so that
// the animator does not begin with the values of the previous swing. `swingType` must be chosen
// before. Returns null if there is no batter to animate.
static PlayerAnimatorParameterManager* PrepareSwing(GameManager& match, Blow blow) {
  Ref<Player> batter = match.playerMgr.batter();
  if (!batter || !batter->parameter) return nullptr;
  const GameInfo& info = match.gameInfo;
  const Vec2 pitch = match.ballMgr.splineZeroPos, way = FromMiddleOfZone(WayOfBat(info, pitch));
  // A ball that is no longer a pitch, or that has struck the batter, does not wait for the bat.
  // Otherwise a hit meets the bat at the fixed depth, and a miss uses the place that the pitch
  // reaches in the meantime.
  if (match.ballMgr.ballType == BallType::PitchBall && !info.isHitByPitch) {
    match.ballMgr.AwaitBat(batter->animator, info.isHit ? Vec3(pitch, blow.depth) : PitchIn(match, blow.seconds));
  }
  batter->parameter->SetParameterFLOAT("HIT Blend X", way.x);
  batter->parameter->SetParameterFLOAT("HIT Blend Y", way.y);
  batter->parameter->SetParameterINT(E_PARAMETER_ATTACKER::nSwingType, ToInt(info.swing.swingType));
  batter->parameter->SetParameterBOOL(E_PARAMETER_ATTACKER::bHit, info.isHit);
  return batter->parameter.get();
}

void GameManager::PlaySwingMotion() {
  if (auto* batter = PrepareSwing(*this, {.seconds = GameGlobal::hitMotionTime, .depth = 0.27f})) {
    batter->SetParameterBOOL(E_PARAMETER_ATTACKER::bSwing, true);
  }
}

void GameManager::PlayBuntMotion() {
  // The bunt meets the ball 0.6 metres in front of the middle of the plate, farther out than the
  // 0.27 of a full swing.
  if (auto* batter = PrepareSwing(*this, {.seconds = GameGlobal::buntTiming, .depth = 0.6f}))
    batter->SetParameterTRIGGER(E_PARAMETER_ATTACKER::tBuntHit);
}

}  // namespace Match
