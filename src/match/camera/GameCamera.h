#pragma once

#include "match/camera/CameraSetter.h"
#include "match/camera/HeroShot.h"

class SmoothLookAt;

namespace Match {

/// The one camera of a match. It is put into set-ups, each of which is a place and a lens for one kind of scene. In
/// some of them it also moves, turns and zooms to follow the ball or a player. Without a camera in the scene, this
/// class only stores what it is told.
class GameCamera {
 public:
  /// Finds the camera "InFieldCamera" and restores the user's choices of view. Returns false, and logs that, if there
  /// is no such camera.
  bool Initialize();
  void Destroy();
  void UpdateFixedStep();

  /// Puts the camera into a set-up; does nothing if the camera is locked or already in it.
  void ActiveCamera(CameraType type, bool mirror = false, const Ref<Object>& target = {});

  // The three families of views through which the user cycles.
  void ActiveViewCamera();
  void ActiveBatterCamera(bool mirror);
  void ActivePitcherCamera();
  CameraType NextViewCamera();
  CameraType NextBatterCamera(bool mirror);
  CameraType NextPitcherCamera();

  /// Begins a set-up for a batted ball without moving the camera from where it stands.
  void OnHitCamera(CameraType type);
  /// Called when a fielder throws; `overrun` is true if the batter is heading beyond first base.
  void CheckDefenderCamera(bool overrun);

  void SetLock(bool bLock) { isLock = bLock; }
  void SetTarget(const Ref<Object>& go, bool trace);
  /// With `trace`, the camera looks at the ball itself, else at where the ball will be fielded.
  void SetTraceBall(bool trace);
  /// After an error the camera follows the ball more softly.
  void SetAfterError(bool afterError);
  /// Aims at the target at once.
  void SetTargetPos();
  void SetLookAt(const Ref<Object>& go);
  /// Starts to move the camera slowly to the set-up's height and depth.
  void SetMove();
  void Shake();
  /// Called when an umpire has called a runner: the picture stays with the runner until viewers have read the call.
  void OnCall() { callAge = 0; }
  float secondsSinceCall() const { return callAge; }
  /// True if an umpire is about to call a runner, or has just done so.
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
  /// The view that was chosen last, counted from 0 within its family.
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
  /// Called in every step: widens the picture to show the rest of a batted ball's flight, too.
  void TakeInFlight();
  /// Widens the picture to a runner on his way home, to the hero of a hit, or to the receiver of a long throw.
  void TakeInRunner();
  /// The place of a runner on his way home, if the picture should show him.
  std::optional<Vec3> PlaceOfRunner() const;
  /// Called after a cut: shows the receiver of a throw at once, instead of widening the picture slowly.
  void OpenToReceiver();
  /// Remembers who plays the batted ball, to show him at the end of the play.
  void RememberFielder();
  /// The player to show at the end of a play: the one who made an error. If there is none, a runner whose run was not
  /// seen; else the hero of a hit, the hero of a steal or, last, the fielder.
  Ref<Player> HeroOfPlay() const;
  /// In a game that the user only watches, shows the hero soon after the end of a play. Returns true while he is shown.
  bool ShowHero();
  /// In a game that the user only watches: while the ball rolls free, shows home plate for a run that would not be seen
  /// otherwise.
  void CutToPlate();
  bool isRaceElsewhere() const { return staysForCall() && !isCallAtPlate; }
  /// Looks at home plate, and at the next runner on his way there; `next` is his place.
  void LookAtPlate(Vec3 next);
  /// Turns the camera up if the lower edge of the picture would otherwise show a hole in the ground, where the camera's
  /// near plane cuts it.
  void KeepGroundWhole();
  /// After a cut, moves the camera if the side stands would hide a ball that will be fielded in a corner of the
  /// outfield.
  void LookAlongFoulLine();
  /// Turns and widens the shot until these points are inside it, with a margin of `room` degrees. With an `overreach`
  /// above 1, the points count as that many times farther from the middle, so that they stay clear of the edges.
  void TakeIn(std::span<const Vec3> points, float room, float overreach = 1);
  /// How far the camera may move, or zoom, in this step.
  float StepAllowance() const;
  void UpdateShake();

  /// Where the camera is slowly moving; zero if it stands.
  Vec3 movePos{0};
  Vec3 targetAfterError{0};
  /// Degrees that `TakeIn` has added to the lens.
  float widening = 0;
  /// The picture widens to `runnerSpot` gradually: `runnerShare` says how far it has come, from 0 to 1.
  Vec3 runnerSpot{0};
  float runnerShare = 0;
  /// Where the picture shows the fielder who runs after a batted ball.
  Vec3 fielderSpot{0};
  Ref<Player> fielder;
  HeroShot heroShot;
  /// In seconds. How long the camera still has to stay: where an umpire calls a runner (`callTime`), at home plate
  /// (`plateTime`), with the ball (`ballTime`). `restTime` says how long the play has been at rest.
  float callTime = 0, plateTime = 0, ballTime = 0, restTime = 0;
  /// Seconds since the last call.
  float callAge = 0;
  /// Whether the umpire's latest or coming call is at home plate, and whether the camera shows the plate.
  bool isCallAtPlate = false, isAtPlate = false;
  Vec3 plateLook{0};
  float plateHeight = 0;
  /// How many runs of this play the viewer has seen.
  int runsSeen = 0;
  float fovSpeed = 5, traceTime = 0, shakeTime = 0, originFov = 0;
};

}  // namespace Match
