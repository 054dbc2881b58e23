/*
 * Shows the one ball and moves it along a path that is worked out elsewhere. Changes of state pass
 * through SetBallType, which frees the ball from its holder and sets its size and effects, and the
 * caller then puts it in place. UpdateBallLocation moves a pitch along `splineBall`, while
 * FixedUpdate moves hits and throws to where `ballPhysics` puts them and advances its clock.
 * Trails are only requested on a change of state and appear in the next Update. Initialize has to
 * find the ball object before a pitch, hit or throw can be shown.
 */
#include "match/physics/BallManager.h"

#include "engine/draw/MeshRenderer.h"
#include "engine/draw/SteadyMotion.h"
#include "engine/draw/Struck.h"
#include "engine/scene/World.h"
#include "engine/ui/ClipPlayer.h"
#include "league/tables/GameConfigTBL.h"
#include "match/core/GameInfo.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/physics/tables/BallDataTBL.h"
#include "match/physics/tables/BallMovementTBL.h"

namespace Instance = Match::Instance;

namespace {

/// In metres: the height from which a pitch is aimed at its target.
constexpr float kAimHeight = 0.8f;
// The share of the path at which a released pitch is first placed. `pitchRatio` still starts from
// 0.
constexpr float kReleaseRatio = 0.05f;
/// A ball is never drawn smaller than a least size, so that viewers find it from afar. A held ball needs only this part
/// of that size; with more it would look as large as a head.
constexpr float kLeastSizeHeld = 0.45f;

// An effect that the scene lacks is passed over, so callers need no test of their own.
void Show(const Ref<Object>& object, bool isShown) {
  if (object) object->SetActive(isShown);
}

bool IsAIGame() { return Instance::gameMgr && Instance::gameMgr->isAIGame(); }

bool IsHomerunModeHomerun() {
  return Instance::gameMgr && Instance::gameMgr->isHomerunMode() &&
         Instance::gameMgr->gameInfo.hitResult == Match::HitResult::Homerun;
}

bool IsRelay() { return Instance::gameMgr && Instance::gameMgr->isRelay(); }

/// How much larger than in life the ball is drawn: far from the camera it would be lost, and a batter has only half a
/// second to read a pitch.
float ScaleOf(BallType type) {
  if (type == BallType::PitchBall) return 1.6f;
  if (type == BallType::ThrowBall || type == BallType::HitBall) return 1.3f;
  return type == BallType::CatchBall ? 1.2f : 1;
}

}  // namespace

void BallManager::Initialize() {
  ballObject = World::Inst().Find("BaseBall");
  if (!ballObject) return;
  for (int i = 0; i < Count(ballTrail); ++i) {
    ballTrail[i] = ballObject->Find(Format("Eff_Trail_{0}", i + 1));
    Show(ballTrail[i], false);
  }
  ballTrail_Action = ballObject->Find("Eff_Trail_Action_1");
  ballShadow = ballObject->Find("SHProjector");
  ballMotionBlur = ballObject->Find("MotionBlur");
  ballAnimation = ballObject->GetInChildren<ClipPlayer>();
  ballIndicator = World::Inst().Find("BallPos");
  ballMesh = ballObject->GetInChildren<MeshRenderer>();
  // This must be read before the first SetBallType, which writes a multiple of it back to the
  // mesh.
  if (ballMesh) leastSizeInFlight = ballMesh->leastSize;

  ballPhysics.Initialize();
  // The physics calls this without a test for some reports, so it has to be set before the ball
  // flies. The game manager is looked up at each report and may be absent.
  ballPhysics.SetReportFunction([](ObjectReportType report) {
    if (Instance::gameMgr) Instance::gameMgr->OnBallReport(report);
  });
  SetBallType(BallType::None);
  throwDistance = GameConfigTBL::GetData(GameConfigType::ThrowDistance);
}

void BallManager::FixedUpdate() {
  // While the ball is hidden, its clock stands still and nothing is reported.
  if (!ballObject || !ballObject->activeSelf()) return;
  // The ball moves before it reports, because the listeners look at its place.
  if (ballPhysics.IsActive()) {
    // The place is that of the time which Advance is about to reach: with the clock at 0.50 and a
    // step of 0.02, it is the place at 0.52.
    ballObject->SetPosition(ballPhysics.GetPosition(ballPhysics.GetActionTime() + Time::fixedDelta));
  }
  ballPhysics.Advance(Time::fixedDelta);
}

void BallManager::Update() {
  if (ballType == BallType::HitBall && ballPhysics.GetActionTime() <= ballPhysics.GetLiveTime()) UpdateIndicator();
  // The exchange clears the request, so each one starts a single trail.
  if (std::exchange(ballTrailActivate, false)) {
    curTrail = (curTrail + 1) % Count(ballTrail);
    Show(ballTrail[curTrail], true);
  }
  if (std::exchange(ballTrail_Act_Activate, false)) Show(ballTrail_Action, true);
  // A `DestroyTime` of -1, as MakeThrowBall sets it, means that the throw has no limit.
  if (ballType == BallType::ThrowBall && DestroyTime > 0 && DestroyTime < ballPhysics.GetActionTime()) DestroyBall();
}

void BallManager::UpdateIndicator() {
  if (!ballIndicator || !ballIndicator->activeSelf()) return;
  if (ballPhysics.IsImpacted()) return ballIndicator->SetActive(false);
  Vec3 ball = GetBallPos();
  // The marker grows with the height of the ball: 0.5 on the ground, 4.25 at 25 m and 8 at 50 m.
  // It stays at a height of 5 itself.
  ballIndicator->localScale = Vec3(Lerp(0.5f, 8.f, ball.y / 50));
  ballIndicator->SetPosition({ball.x, 5, ball.z});
}

void BallManager::SetBallType(BallType type) {
  ballType = type;
  // A caught ball needs no path any more. The other states keep theirs, so a hit worked out in
  // advance survives OnHit.
  if (type == BallType::CatchBall) ballPhysics.Initialize();
  if (!ballObject) return;
  // This lets go of the last holder, so a new one must be attached after SetBallType, as
  // CatchTheBall does.
  SetParent({});
  // `Struck` draws a pitch on a path that meets the bat. If the batter misses it, the catcher may already have the ball
  // while it is still drawn on its way to him. `Forget` would make it jump into his mitt.
  if (type != BallType::CatchBall) ballObject->Get<Struck>()->Forget();
  ballObject->localScale = Vec3(ScaleOf(type));
  if (ballMesh) ballMesh->leastSize = leastSizeInFlight * (type == BallType::CatchBall ? kLeastSizeHeld : 1);
  ballObject->SetActive(type != BallType::None);
  ShowEffects(type);
}

void BallManager::ShowEffects(BallType type) {
  bool isHit = type == BallType::HitBall, isFlying = type != BallType::CatchBall && type != BallType::None;
  // A hit gets this trail only for a home run in home run mode, and other flights only in an AI
  // game. The action trail is for hits outside AI games.
  ballTrailActivate = isFlying && (isHit ? IsHomerunModeHomerun() : IsAIGame());
  ballTrail_Act_Activate = isHit && !IsAIGame();
  if (!isHit) {
    Show(ballTrail[curTrail], false);
    Show(ballTrail_Action, false);
  }
  Show(ballIndicator, isHit);
  // The shadow and the blur belong to the ball object and vanish with it, so they need no change
  // here.
  if (type == BallType::None) return;

  Show(ballShadow, isFlying);
  Show(ballMotionBlur, isHit || type == BallType::PitchBall);
  if (!ballAnimation) return;
  if (isFlying) {
    ballAnimation->Play();
  } else {
    ballAnimation->Stop();
  }
}

void BallManager::Reset() {
  SetBallType(BallType::None);
  if (ballObject) ballObject->SetPosition(Vec3(0));
  ballPhysics.Initialize();
}

Vec3 BallManager::GetBallPos() const { return ballObject ? ballObject->position() : Vec3(0); }

const Spline& BallManager::BuildSplinePoint(const BallData& ballData, float fRatio, Vec3 beginPos, Vec3 endPos,
                                            bool bAI, int movementStat) {
  std::vector<Vec3> points = ballData.PointsAt(fRatio);
  // AI pitches keep the plain curve. For others the offsets are added point by point, and points
  // beyond the shorter list stay as they are.
  if (const BallMovementData* movement = bAI ? nullptr : BallMovementTBL::GetData(ballData.uID, movementStat)) {
    std::vector<Vec3> offsets = movement->vec();
    for (size_t i = 0; i < std::min(points.size(), offsets.size()); ++i) points[i] += offsets[i];
  }
  LayPitch(ballData, points, fRatio, beginPos, endPos, throwDistance);
  // The release places the ball on the path, so the path must be laid first.
  ReleasePitch(beginPos);
  return splineBall;
}

// This replaces `splineBall` and sets `pitchRatio` back to 0, so it must not be called while a
// pitch is on its way.
const Spline& BallManager::BuildSplinePoint_Sample(const BallData& ballData, float fRatio, Vec3 beginPos, Vec3 endPos) {
  LayPitch(ballData, ballData.PointsAt(fRatio), fRatio, beginPos, endPos, throwDistance);
  return splineBall;
}

const Spline& BallManager::BuildSplinePoint_Tool(const BallData& ballData, float fRatio, Vec3 beginPos, Vec3 endPos) {
  // Here the path is aimed from depth 0 instead of from the throw distance.
  LayPitch(ballData, ballData.PointsAt(fRatio), fRatio, beginPos, endPos, 0);
  ReleasePitch(beginPos);
  return splineBall;
}

/// Aims the path from the middle of the mound, moves its start into the hand, and aims it again from there.
void BallManager::LayPitch(const BallData& ballData, std::span<const Vec3> points, float fRatio, Vec3 beginPos,
                           Vec3 endPos, float eyeDepth) {
  auto aimFrom = [&](Vec3 shift) {
    splineBall.m_Rotation = LookRotation(endPos - Vec3(shift.x, shift.y + kAimHeight, eyeDepth));
    splineBall.m_StartPos = shift + Vec3(0, 0, beginPos.z);
  };
  // UpdateBallLocation ignores a pitch whose ratio has reached 1, so a new path has to start again
  // from 0.
  pitchRatio = 0;
  splineBall.Initialize(points);
  splineBall.m_fRatio = fRatio;
  aimFrom(Vec3(0));
  // The first aim shows where the path would begin. If that is at x = 0 and the hand is at x =
  // 0.6, the shift is 0.6 sideways, and the direction is then found again from there.
  aimFrom(beginPos - splineBall.FindPosition(0));
  // The crossing is valid only after the second aim, which moves and turns the whole path.
  splineZeroPos = splineBall.FindPosition(ballData.GetZeroPosTime(fRatio));
}

void BallManager::ReleasePitch(Vec3 hand) {
  // This comes before SetOut, because SetBallType makes `Struck` forget what it was told.
  SetBallType(BallType::PitchBall);
  ballObject->localRotation = splineBall.m_Rotation;
  ballObject->SetPosition(splineBall.FindPosition(kReleaseRatio));
  ballObject->Get<Struck>()->SetOut(hand);
}

void BallManager::SetThrowDistance(float dist) {
  throwDistance = dist;
  // The ratio is 1 at the configured distance and 0.5 at half of it.
  splineBall.m_fThrowRatio = dist / GameConfigTBL::GetData(GameConfigType::ThrowDistance);
}

void BallManager::UpdateBallLocation(float time, float ballSpeed) {
  if (ballType != BallType::PitchBall || pitchRatio >= 1) return;
  // After 0.2 of 0.5 seconds the ball is at 0.4 of its path. A duration of zero or less puts it at
  // the end at once.
  pitchRatio = ballSpeed > 0 ? time / ballSpeed : 1;
  ballObject->SetPosition(splineBall.FindPosition(pitchRatio));
}

void BallManager::AwaitBat(const Ref<Animator>& batter, Vec3 place) {
  if (ballObject) ballObject->Get<Struck>()->Await(batter, place);
}

void BallManager::OnHit(Vec3 hitPos, Vec3 place) {
  SetBallType(BallType::HitBall);
  ballObject->SetPosition(hitPos);
  ballObject->Get<SteadyMotion>()->Rest();
  ballObject->Get<Struck>()->SetOut(place);
}

// Only works out the flight and leaves the state of the ball alone, so it can run before OnHit
// shows the hit.
void BallManager::MakeHitBall(const Match::BattedBall& ball) {
  auto slice = ball.hitSlice ? std::optional(BallSlice{ball.sliceAngle, ball.slicePoint}) : std::nullopt;
  if (ballPhysics.Hit(ball.hitPos, ball.LHValue, ball.LRValue, ball.hitForce, slice)) return;
  Log::Error("No flight for a hit at {0} and {1} degrees with force {2}", ball.LHValue, ball.LRValue, ball.hitForce);
}

void BallManager::MakeThrowBall(Vec3 Pos, Vec3 dir, float LHValue, float speed, bool bNoAirResist) {
  // The limit of an earlier throw must not end this one, so SetDestroyTime has to be called after
  // the throw.
  DestroyTime = -1;
  SetBallType(BallType::ThrowBall);
  ballObject->SetPosition(Pos);
  if (ballPhysics.Throw(Pos, dir, LHValue, speed, !bNoAirResist)) return;
  Log::Error("No flight for a throw at {0} degrees with force {1}", LHValue, speed);
}

void BallManager::CatchTheBall(const Ref<Object>& holder) {
  SetBallType(BallType::CatchBall);
  SetParent(holder);
}

// In a relay the ball is not attached to a holder and stays where it is, but its rotation is still
// reset.
void BallManager::SetParent(const Ref<Object>& holder) {
  if (!ballObject) return;
  if (!holder) {
    ballObject->SetParentInPlace({});
  } else if (!IsRelay()) {
    ballObject->SetParentInPlace(holder);
    ballObject->localPosition = Vec3(0);
  }
  ballObject->localRotation = Quat(1, 0, 0, 0);
}
