#include "match/camera/CameraSetting.h"

#include "engine/draw/SceneCamera.h"
#include "engine/ui/ClipPlayer.h"
#include "match/camera/CameraSetter.h"

void CameraSetting::Import(const CameraData& camData) {
  cameraValue = camData;
  Ref<SceneCamera> main = SceneCamera::Main(), camera = object().GetOrAdd<SceneCamera>();
  if (main) {
    camera->cullingMask = main->cullingMask;
    camera->background = main->background;
    camera->samples = main->samples;
    camera->anisotropy = main->anisotropy;
    camera->contrast = main->contrast;
  }
  Match::CameraSetter::Place(*camera, camData, false);
}

CameraData CameraSetting::Export() const {
  CameraData data = cameraValue;
  data.position = object().localPosition;
  data.rotation = object().localAngles();
  if (Ref<SceneCamera> camera = object().Get<SceneCamera>()) {
    data.fov = camera->fieldOfView;
    data.near = camera->nearClip;
    data.far = camera->farClip;
  }
  return data;
}

void CameraSetting::Replay(bool isAnimActive) {
  if (!isValid()) return;
  Match::CameraSetter::AddClip(object(), cameraValue.animationClip);
  Ref<ClipPlayer> player = object().Get<ClipPlayer>();
  player->Stop();
  if (isAnimActive && !cameraValue.animationClip.empty()) player->Play(cameraValue.animationClip);
}
