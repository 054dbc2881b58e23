#include "match/camera/GameCamera.h"

#include "app/frame/GameSetting.h"
#include "engine/draw/SceneCamera.h"
#include "engine/scene/World.h"
#include "engine/services/Preferences.h"
#include "league/GameGlobal.h"
#include "match/actors/PlayerManager.h"
#include "match/camera/SmoothLookAt.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/PictureDice.h"
#include "match/physics/BallManager.h"

namespace Match {
namespace {

constexpr std::string_view kViewKey = "ViewCameraNumber", kBatterKey = "BatterCameraNumber",
                           kPitcherKey = "PitcherCameraNumber";

/// In seconds: no shot is shorter than this.
constexpr float kFlash = 0.5f;

struct Smoothing {
  int samples, anisotropy;
};
/// By graphic quality.
constexpr Smoothing kSmoothing[] = {{4, 16}, {4, 8}, {1, 1}};

CameraType Stored(std::string_view key, CameraType fallback) {
  return static_cast<CameraType>(Preferences::GetInt(key, ToInt(fallback)));
}

CameraType Next(CameraType type) { return static_cast<CameraType>(ToInt(type) + 1); }

void RefreshCatcher() {
  if (Instance::gameMgr) Instance::gameMgr->playerMgr.ExceptActiveParts(E_PLAYER_POSITION::ePP_C);
}

}  // namespace

bool GameCamera::Initialize() {
  Ref<Object> found = World::Inst().Find("InFieldCamera");
  if (!found || !found->Get<SceneCamera>()) {
    Log::Error(found ? "[CAMERA] camera find failed!" : "[CAMERA] object find failed!");
    return false;
  }
  *this = {};
  goCamera = found;
  cameraSetter.Initialize(*camera(), CameraLevel::_02);
  const Smoothing& smoothing = At(kSmoothing, GameSetting::gQuality);
  camera()->samples = smoothing.samples;
  camera()->anisotropy = smoothing.anisotropy;
  curViewCamera = Stored(kViewKey, curViewCamera);
  curBatterCamera = Stored(kBatterKey, curBatterCamera);
  curPitcherCamera = Stored(kPitcherKey, curPitcherCamera);
  return true;
}

void GameCamera::Destroy() {
  goCamera = goTarget = nullptr;
  cameraSetter = {};
}

Ref<SceneCamera> GameCamera::camera() const { return goCamera ? goCamera->Get<SceneCamera>() : nullptr; }

Ref<SmoothLookAt> GameCamera::camLookAt() const { return goCamera->GetOrAdd<SmoothLookAt>(); }

bool GameCamera::isActiveName() const {
  return cameraSetter.isActiveName && Instance::gameMgr->ballMgr.ballType != BallType::HitBall;
}

void GameCamera::ActiveCamera(CameraType type, bool mirror, const Ref<Object>& target) {
  if (isLock || type == cameraType) return;
  if (Instance::gameMgr) Instance::gameMgr->EditInfo().nextDirectionType = IngameDirectionType::Max;
  cameraType = type;
  curCamTime = 0;
  if (!goCamera) return;

  if (heroShot.isOn()) heroShot.End(*camera());
  actionType = cameraSetter.ApplyCamera(*camera(), type, mirror);
  // Ends a shake, because it would go on with the previous set-up's field of view.
  shakeTime = widening = runnerShare = callTime = plateTime = ballTime = restTime = 0;
  isAtPlate = false;
  bool followsSoftly = actionType == CameraActionType::TraceTarget && type != CameraType::TraceCamera_02;
  SetLookAt(followsSoftly ? target : nullptr);
  SetTarget(followsSoftly ? nullptr : target, false);
  movePos = Vec3(0);
  RefreshCatcher();
}

void GameCamera::ActiveChoice(CameraType choice, CameraType first, bool mirror, std::string_view preference) {
  ActiveCamera(choice, mirror);
  curCameraNO = ToInt(choice) - ToInt(first);
  if (Stored(preference, CameraType::None) != choice) Preferences::SetInt(preference, ToInt(choice));
}

void GameCamera::ActiveViewCamera() {
  constexpr CameraType first = CameraType::AutoPlayCamera_01;
  if (curViewCamera < first) {
    curViewCamera = first;
  } else if (ToInt(curViewCamera) - ToInt(first) >= Count(cameraSetter.autoCamData) - 1) {
    curViewCamera = CameraType::AutoPlayCamera_End;
  }
  ActiveChoice(curViewCamera, first, false, kViewKey);
}

void GameCamera::ActiveBatterCamera(bool mirror) {
  constexpr CameraType first = CameraType::Batter_View_01;
  if (curBatterCamera < first || curBatterCamera > CameraType::Batter_View_04) curBatterCamera = first;
  ActiveChoice(curBatterCamera, first, mirror, kBatterKey);
}

void GameCamera::ActivePitcherCamera() {
  constexpr CameraType first = CameraType::Pitcher_View_01;
  if (curPitcherCamera < first || curPitcherCamera > CameraType::Pitcher_View_04) curPitcherCamera = first;
  ActiveChoice(curPitcherCamera, first, false, kPitcherKey);
}

CameraType GameCamera::NextViewCamera() {
  curViewCamera = curViewCamera == CameraType::AutoPlayCamera_End ? CameraType::AutoPlayCamera_01 : Next(curViewCamera);
  ActiveViewCamera();
  return curViewCamera;
}

CameraType GameCamera::NextBatterCamera(bool mirror) {
  curBatterCamera = Next(curBatterCamera);
  ActiveBatterCamera(mirror);
  return curBatterCamera;
}

CameraType GameCamera::NextPitcherCamera() {
  curPitcherCamera = Next(curPitcherCamera);
  ActivePitcherCamera();
  return curPitcherCamera;
}

void GameCamera::OnHitCamera(CameraType type) {
  const CameraData* data = cameraSetter.GetCameraData(type);
  if (!data) return;
  cameraType = type;
  actionType = data->action;
  cameraSetter.curCameraData = *data;
  cameraSetter.isActiveName = cameraSetter.isActiveCatcherArm = true;
  RefreshCatcher();
}

void GameCamera::CheckDefenderCamera(bool overrun) {
  if (cameraType == CameraType::TraceCamera_01 || cameraType == CameraType::TraceCamera_02) return;
  if (!overrun && actionType == CameraActionType::BatterLink) return;
  // A shot that has only just begun goes on, and so does the shot of a steal in a game that the user only watches. Both
  // show this throw, too.
  bool showsSteal = cameraType >= CameraType::Steal_Att_02 && cameraType <= CameraType::Steal_Def_03;
  if (curCamTime < kFlash || (showsSteal && Game().isViewGame())) return;
  ActiveCamera(CameraType::TraceCamera_02);
  SetTarget(Instance::gameMgr->ballMgr.ballObject, false);
  SetTargetPos();
  OpenToReceiver();
  TakeInRunner();
}

void GameCamera::SetTarget(const Ref<Object>& go, bool trace) {
  goTarget = go;
  SetTraceBall(trace);
  isAfterError = false;
}

void GameCamera::SetTraceBall(bool trace) {
  traceTime = 0;
  isTraceBall = trace;
  fovSpeed = PictureDice::Between(GameGlobal::fovSpeedMin, GameGlobal::fovSpeedMax);
}

void GameCamera::SetAfterError(bool afterError) {
  isAfterError = afterError;
  if (afterError) targetAfterError = targetPos;
}

void GameCamera::SetLookAt(const Ref<Object>& go) {
  if (!goCamera || !cameraSetter.curCameraData) return;
  Ref<SmoothLookAt> lookAt = camLookAt();
  lookAt->target = go;
  lookAt->offset = cameraSetter.curCameraData->offset;
  lookAt->damping = cameraSetter.curCameraData->damping;
}

void GameCamera::SetMove() {
  if (!goCamera || !cameraSetter.curCameraData) return;
  movePos = cameraSetter.curCameraData->position;
  movePos.x = goCamera->position().x;
}

}  // namespace Match
