#pragma once

#include "match/physics/CameraSetter.h"
#include "match/physics/HeroShot.h"

class SmoothLookAt;

namespace Match {

/// The one camera of a match: puts it into a set-up, and moves, aims and zooms it in those that follow something.
/// Without a camera in the scene it only remembers what it is told.
class GameCamera {
 public:
  /// Binds "InFieldCamera" and restores the user's choices of view; false, and logged, without it.
  bool Initialize();
  void Destroy();
  void UpdateFixedStep();

  /// Does nothing while locked, or for the set-up that is on.
  void ActiveCamera(CameraType type, bool mirror = false, const Ref<Object>& target = {});

  // The three families of views through which the user cycles.
  void ActiveViewCamera();
  void ActiveBatterCamera(bool mirror);
  void ActivePitcherCamera();
  CameraType NextViewCamera();
  CameraType NextBatterCamera(bool mirror);
  CameraType NextPitcherCamera();

  /// Takes the set-up for a batted ball from where the camera stands.
  void OnHitCamera(CameraType type);
  /// A fielder throws; `overrun` when the batter is heading beyond first base.
  void CheckDefenderCamera(bool overrun);

  void SetLock(bool bLock) { isLock = bLock; }
  void SetTarget(const Ref<Object>& go, bool trace);
  /// With `trace` it looks at the ball itself, else at where the ball will be fielded.
  void SetTraceBall(bool trace);
  /// After an error the look follows the ball softly.
  void SetAfterError(bool afterError);
  /// Aims at the target at once.
  void SetTargetPos();
  void SetLookAt(const Ref<Object>& go);
  /// Starts to glide to the set-up's height and depth.
  void SetMove();
  void Shake();
  /// Whoever the umpire has called is shown until the call has been read.
  void OnCall() { callAge = 0; }
  float secondsSinceCall() const { return callAge; }
  /// An umpire is about to call a runner, or has just done so.
  bool staysForCall() const { return callTime > 0; }

  Ref<SceneCamera> camera() const;
  Ref<Object> GetCameraObj() const { return goCamera; }
  bool isActiveName() const;
  bool isActiveCatcherArm() const { return cameraSetter.isActiveCatcherArm; }

  Ref<Object> goCamera, goTarget;
  CameraType cameraType = CameraType::None;
  CameraActionType actionType = CameraActionType::None;
  CameraSetter cameraSetter;
  bool isLock = false, isTraceBall = false, isAfterError = false;
  /// Seconds since the set-up was applied.
  float curCamTime = 0;
  Vec3 targetPos{0};

  CameraType curViewCamera = CameraType::AutoPlayCamera_01, curBatterCamera = CameraType::Batter_View_01,
             curPitcherCamera = CameraType::Pitcher_View_01;
  /// The place of the last choice in its family, from 0.
  int curCameraNO = 0;

 private:
  void ActiveChoice(CameraType choice, CameraType first, bool mirror, std::string_view preference);
  Ref<SmoothLookAt> camLookAt() const;

  static Vec3 AtHeight(Vec3 point, float height);
  void UpdateTrace();
  Vec3 NextLookPoint() const;
  Vec3 LookPointOnBall() const;
  Vec3 LookPointOfBattedBall() const;
  void OrbitBatter();
  void UpdateZoom();
  /// Opens the shot, for this step, until it also holds what is left of a batted ball's flight.
  void TakeInFlight();
  /// The same for a runner on his way home, and for the man of the moment when the play is over.
  void TakeInRunner();
  /// Where a runner on his way home belongs into the shot.
  std::optional<Vec3> PlaceOfRunner() const;
  /// After a cut the shot need not open slowly.
  void OpenToReceiver();
  /// Who plays the batted ball, for the end of the play.
  void RememberFielder();
  /// Whoever has erred, else a man who has scored out of the shot, the batter who is safe, or the man whom he brought
  /// in, or else the fielder.
  Ref<Player> HeroOfPlay() const;
  /// A while after a watched play it cuts to whoever made it; true while it shows him.
  bool ShowHero();
  /// In a watched game a run that scores out of the shot is worth a cut to the plate, as long as the ball only rolls.
  void CutToPlate();
  bool isRaceElsewhere() const { return staysForCall() && !isCallAtPlate; }
  /// With the next runner who comes home, if he is not there yet.
  void LookAtPlate(Vec3 next);
  /// Looks up until the near plane does not cut the ground at the lower edge of the shot.
  void KeepGroundWhole();
  /// At a cut to a ball that will be fielded in a corner.
  void LookAlongFoulLine();
  /// Turns and widens the shot until these points are inside it, with `room` degrees round them. With an `overreach` of
  /// more than 1 they stay clear of its edges.
  void TakeIn(std::span<const Vec3> points, float room, float overreach = 1);
  /// How far it may glide, or zoom, in this step.
  float StepAllowance() const;
  void UpdateShake();

  /// Zero while it does not glide.
  Vec3 movePos{0};
  Vec3 targetAfterError{0};
  /// Degrees that `TakeIn` has added to the lens.
  float widening = 0;
  /// The shot reaches `runnerShare` of the way from the look point to `runnerSpot`.
  Vec3 runnerSpot{0};
  float runnerShare = 0;
  Ref<Player> fielder;
  HeroShot heroShot;
  /// Seconds for which it still stays with a call, at the plate, and with the ball, and for which the play has been at
  /// rest.
  float callTime = 0, plateTime = 0, ballTime = 0, restTime = 0;
  /// Seconds since the last call.
  float callAge = 0;
  /// The last call was, or will be, at the plate; the camera is there.
  bool isCallAtPlate = false, isAtPlate = false;
  Vec3 plateLook{0};
  float plateHeight = 0;
  /// Of the runs of this play, those that were seen.
  int runsSeen = 0;
  float fovSpeed = 5, traceTime = 0, shakeTime = 0, originFov = 0;
};

}  // namespace Match
