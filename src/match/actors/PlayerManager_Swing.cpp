#include "league/GameGlobal.h"
#include "match/actors/BatContact.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameForceSystem.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/fielding/tables/AIDefenseConstTBL.h"
#include "match/physics/BallManager.h"

using namespace Match;

namespace {

/// In metres from the middle of the plate, towards the batter: a pitch between these two hits his body.
constexpr float kBodyNear = 0.48f, kBodyFar = 0.98f;

BallPhysics& Ball() { return Game().ballMgr.ballPhysics; }

void Store(const BattedBall& ball) {
  GameInfo& info = Game().EditInfo();
  info.ball = ball;
  info.isHit = info.isAttackThrowEnd = true;
}

void FlyTrialBall() {
  Game().ballMgr.MakeHitBall(Info().ball);
  Game().EditInfo().impactDistance = Magnitude(Ball().GetImpactPosition(0));
  Game().EditInfo().isFoul = Ball().IsFoul();
}

/// A ball whose angle upwards (LH) is above 90 degrees flies backwards. With the same LR it would also change sides,
/// and come down to the left of the plate instead of the right. Returns the LR that keeps it on its side.
float BackwardDirection(float LR) { return LR > 90 ? LR - 180 : LR < -90 ? LR + 180 : -LR; }

/// A home run that an outfielder tries for: how high it is at the fence, and how often this team has had such a play.
struct FencePlay {
  float height;
  int& count;
};

/// Decides at random whether an outfielder can rob the batter, jumps in vain or watches the ball go; nothing for an
/// ordinary home run.
std::optional<FencePlay> DrawFencePlay(PlayerManager::FencePlayCounts& counts) {
  using enum AIDefenseConstantsType;
  struct Kind {
    AIDefenseConstantsType rate, limit, height;
    int &home, &away;
  };
  for (const Kind& kind : {Kind{FENCE_CATCH_DIRECTION_RATE, FENCE_CATCH_DIRECTION_COUNT, FENCE_CATCH_HEIGHT_MIN,
                                counts.HomeHomerunFenceTryCount, counts.AwayHomerunFenceTryCount},
                           Kind{FENCE_CATCH_TRY_DIRECTION_RATE, FENCE_CATCH_TRY_DIRECTION_COUNT, FENCE_CATCH_HEIGHT_MAX,
                                counts.HomeHomerunFenceFailCount, counts.AwayHomerunFenceFailCount},
                           Kind{FENCE_CATCH_GIVEUP_DIRECTION_RATE, FENCE_CATCH_GIVEUP_DIRECTION_COUNT, FENCE_CATCH_TRY,
                                counts.HomeHomerunFenceGiveupCount, counts.AwayHomerunFenceGiveupCount}}) {
    int& count = Game().gameInfo.inningType() == InningType::Top ? kind.home : kind.away;
    if (Random::Float(0, 100) < AIDefenseConstTBL::GetData(kind.rate) &&
        count < AIDefenseConstTBL::GetData(kind.limit)) {
      return FencePlay{AIDefenseConstTBL::GetData(kind.height), count};
    }
  }
  return {};
}

float FirstOutfielderAt(Vec3 point) {
  float first = kNever;
  for (DefenseAI* fielder : Game().defenseAIMgr.Fielders(E_PLAYER_POSITION::ePP_LF, E_PLAYER_POSITION::ePP_RF)) {
    first = std::min(first, fielder->Calc_ReachTime_WithAccelerate(Distance(fielder->FootPosition(), point)));
  }
  return first;
}

/// Now and then redirects a home run, so that it just clears the fence as an outfielder gets there.
void CaclForceHomerunFencePlay(PlayerManager::FencePlayCounts& counts) {
  constexpr float kClearance = 0.2f, kTimeToJump = 0.5f;
  const GameInfo& info = Game().gameInfo;
  if (Game().isHomerun() || Game().gameForce.isActive || info.isFoul || !Ball().IsHomerun()) return;
  std::optional<FencePlay> play = DrawFencePlay(counts);
  Vec3 fence;
  float distance = play ? PhysicsUtil::GetFenceImpactDistance(info.ball.hitPos, info.ball.LRValue, fence) : 0;
  if (distance <= 0) return;

  BattedBall staged{.hitPos = info.ball.hitPos, .LRValue = info.ball.LRValue};
  PhysicsUtil::CalcDegreeAndVel_ByTime_HitBall(play->height - info.ball.hitPos.y + kClearance, distance,
                                               FirstOutfielderAt(fence) + kTimeToJump, staged.hitForce, staged.LHValue);
  if (Ball().Hit(staged.hitPos, staged.LHValue, staged.LRValue, staged.hitForce) && Ball().IsHomerun()) {
    Store(staged);
    ++play->count;
  }
  FlyTrialBall();
}

}  // namespace

void PlayerManager::DecideSwing(Vec2 indicatorPos) {
  if (Game().ballMgr.ballType != BallType::PitchBall) return;
  GameInfo& info = Game().EditInfo();
  const GameForceSystem& script = Game().gameForce;
  info.isHit = false;
  info.swing.isSwing = true;
  info.isHitByPitch = script.isActive ? script.pitchForce.isHitByPitch : CheckHitByPitch();
  if (info.isHitByPitch) return SetHitReport();
  std::optional<BattedBall> ball = BatContact(Game(), GameGlobal::hitMotionTime).Swing(indicatorPos);
  if (!ball) return;

  ball->hitSlice = true;
  if (!script.isActive) {
    ball->sliceAngle =
        PhysicsUtil::CalculateHitBallSliceValue(ball->LHValue, ball->LRValue, ball->hitForce, batter()->isLeftHand);
    ball->slicePoint = PhysicsUtil::CalculateHitBallSliceTimeRate(ball->hitForce);
  }
  if (ball->LHValue > 90) ball->LRValue = BackwardDirection(ball->LRValue);
  Store(*ball);
  FlyTrialBall();
  CaclForceHomerunFencePlay(fencePlays);
  SetHitReport();
  Game().ballMgr.ResetPhysics();
}

void PlayerManager::DecideBunt() {
  if (Game().ballMgr.ballType != BallType::PitchBall) return;
  GameInfo& info = Game().EditInfo();
  info.isHit = false;
  info.swing.isSwing = true;
  info.isHitByPitch = CheckHitByPitch();
  if (info.isHitByPitch) return SetHitReport();
  std::optional<BattedBall> ball = BatContact(Game(), GameGlobal::buntTiming).Bunt();
  if (!ball) return;

  Store(*ball);
  FlyTrialBall();
  SetHitReport();
  Game().ballMgr.ResetPhysics();
}

bool PlayerManager::CheckHitByPitch() {
  float towardsBatter = Game().ballMgr.splineZeroPos.x * (batter()->GetPosition().x > 0 ? 1 : -1);
  return towardsBatter >= kBodyNear && towardsBatter <= kBodyFar;
}

bool PlayerManager::CheckFoulBall(int checkBoundIdx) { return Ball().IsFoul(checkBoundIdx); }

void PlayerManager::SetHitReport() {
  GameInfo& info = Game().EditInfo();
  int flight;
  if (Ball().IsOverFence(flight)) {
    info.hitResult = flight == 0 ? HitResult::Homerun : HitResult::GroundDouble;
  } else if (Ball().IsOutSideFenceAfterFair(flight)) {
    info.hitResult = HitResult::GroundDouble;
  } else if (info.isFoul) {
    info.hitResult = info.swing.isBuntReady && info.strikeCount >= 2 ? HitResult::BuntOut : HitResult::Foul;
  } else if (info.isHitByPitch) {
    info.hitResult = HitResult::HitByPitch;
  } else if (info.isHit) {
    info.hitResult = HitResult::GroundBall;
  }
}

void PlayerManager::Pre_Calculate_Defense(bool bBuntDefense) {
  const GameInfo& info = Game().gameInfo;
  if (!info.isHit || Game().isHomerun()) return;
  Game().ballMgr.MakeHitBall(info.ball);
  // Catching a deep foul would let the runner on third tag up and score.
  bool letsItDrop = GetPlayer(Role::ePP_RUNNER_3B) && info.isFoul &&
                    info.impactDistance >= GameGlobal::inFieldDistance && info.outCount < 2;
  if (!letsItDrop) Game().defenseAIMgr.MakeDefenseSenario_HitBall(bBuntDefense);
  Game().ballMgr.ResetPhysics();
}
