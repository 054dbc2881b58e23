#pragma once

#include "match/physics/BallPhysics.h"
#include "match/physics/Spline.h"

class Animator;
class ClipPlayer;
class MeshRenderer;
struct BallData;

namespace Match {
struct BattedBall;
}

/// What the ball is doing. A pitch follows a given curve (`splineBall`), a throw and a hit fly as `ballPhysics` has
/// worked out, a caught ball is held, and with `None` no ball is shown.
GAME_ENUM(BallType, int, PitchBall, ThrowBall, HitBall, CatchBall, None)

/// The one ball of a match: what it is doing, where it is, and its effects.
class BallManager {
 public:
  /// Finds the objects "BaseBall" and "BallPos" in the scene.
  void Initialize();
  /// Moves the ball. This comes before the players' step, so that ball and fielders agree on the time.
  void FixedUpdate();
  void Update();

  void SetBallType(BallType type);
  void DestroyBall() { SetBallType(BallType::None); }
  void Reset();
  /// Forgets a flight that was only worked out in advance, before the ball is really hit.
  void ResetPhysics() { ballPhysics.Initialize(); }
  Vec3 GetBallPos() const;

  /// Lays the path of the pitch that leaves the hand now.
  const Spline& BuildSplinePoint(const BallData& ballData, float fRatio, Vec3 beginPos, Vec3 endPos, bool bAI,
                                 int movementStat);
  /// Lays the path before the release, to find `splineZeroPos`; the ball stays in the hand.
  const Spline& BuildSplinePoint_Sample(const BallData& ballData, float fRatio, Vec3 beginPos, Vec3 endPos);
  const Spline& BuildSplinePoint_Tool(const BallData& ballData, float fRatio, Vec3 beginPos, Vec3 endPos);
  void SetThrowDistance(float dist);
  /// `ballSpeed` is how many seconds the whole pitch takes.
  void UpdateBallLocation(float time, float ballSpeed);

  /// Called when the swing has begun; the bat will meet the ball at about `place`.
  void AwaitBat(const Ref<Animator>& batter, Vec3 place);
  /// The ball flies from `hitPos`, but is first drawn at `place`, where the bat is.
  void OnHit(Vec3 hitPos, Vec3 place);
  void MakeHitBall(const Match::BattedBall& ball);
  /// `speed` is in metres a second, times the ball's mass.
  void MakeThrowBall(Vec3 Pos, Vec3 dir, float LHValue, float speed, bool bNoAirResist);
  /// Lets the ball that was just thrown disappear after this many seconds.
  void SetDestroyTime(float fTime) { DestroyTime = fTime; }
  void CatchTheBall(const Ref<Object>& holder);
  void SetParent(const Ref<Object>& holder);

  Ref<Object> ballObject;
  BallType ballType = BallType::None;
  BallPhysics ballPhysics;
  Spline splineBall;
  /// Where the pitch crosses the plate.
  Vec2 splineZeroPos{0};
  /// From 0 at the release to 1 in the catcher's mitt.
  float pitchRatio = 0;

 private:
  void ShowEffects(BallType type);
  void UpdateIndicator();
  void LayPitch(const BallData& ballData, std::span<const Vec3> points, float fRatio, Vec3 beginPos, Vec3 endPos,
                float eyeDepth);
  void ReleasePitch(Vec3 hand);

  Ref<Object> ballShadow, ballMotionBlur, ballIndicator, ballTrail_Action;
  /// The trails that the ball leaves. They are used in turn, so that the previous one can fade.
  std::array<Ref<Object>, 3> ballTrail;
  int curTrail = 0;
  /// A trail starts a frame late, when the ball has jumped to its new place.
  bool ballTrailActivate = false, ballTrail_Act_Activate = false;
  Ref<ClipPlayer> ballAnimation;
  Ref<MeshRenderer> ballMesh;
  /// In flight the ball is drawn at least this large, as a share of the view, so that it can be found.
  float leastSizeInFlight = 0;
  float throwDistance = 0, DestroyTime = 0;
};
