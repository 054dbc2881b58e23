/*
 * Chooses a variant of the requested view and puts the camera there. Initialize must run first: it
 * sorts the table's variants by view and gives the camera the player and clips that ApplyCamera
 * uses. ApplyCamera then picks a variant, places the camera and starts its clip, if it has one.
 */
#include "match/camera/CameraSetter.h"

#include "engine/draw/SceneCamera.h"
#include "engine/ui/ClipPlayer.h"
#include "match/core/PictureDice.h"

namespace Match {
namespace {

bool IsWatchView(CameraType type) {
  return type >= CameraType::AutoPlayCamera_01 && type <= CameraType::AutoPlayCamera_End;
}

/// True if a cut to this view would look as if everybody in the picture jumped, because it is too much like the current
/// one.
bool LooksTheSame(const Object& camera, const CameraData& view) {
  // In metres and degrees.
  constexpr float kSamePlace = 2, kSameDirection = 30;
  // Both must hold: a view 1.5 m away but turned by 40 degrees counts as different.
  return Distance(camera.localPosition, view.position) < kSamePlace &&
         Angle(camera.localRotation * kAxisForward, FromAngles(view.rotation) * kAxisForward) < kSameDirection;
}

}  // namespace

void CameraSetter::Initialize(SceneCamera& camera, CameraLevel level) {
  *this = {};
  camera_ = &camera.object();
  // Adds the player even if no view has a clip, because ApplyCamera stops it without checking.
  AddClip(camera.object(), "");
  for (int number = 0; number < Count(camData); ++number) {
    auto type = static_cast<CameraType>(number);
    Variants variants = CameraDataTBL::GatherFromTBL(type, level);
    if (variants.empty()) continue;
    // The clips must be collected before the variants are moved away below.
    for (const CameraData& variant : variants) AddClip(camera.object(), variant.animationClip);
    (IsWatchView(type) ? autoCamData.emplace_back() : camData[number]) = std::move(variants);
  }
}

void CameraSetter::AddClip(Object& camera, const std::string& clipName) {
  Ref<ClipPlayer> player = camera.GetOrAdd<ClipPlayer>();
  player->playOnEnable = player->realTime = false;
  if (!clipName.empty() && !player->HasClip(clipName)) player->clips.push_back("Camera/" + clipName);
}

const CameraData* CameraSetter::GetCameraData(CameraType type) const {
  const Variants* variants = HasIndex(camData, type) ? &At(camData, type) : nullptr;
  if (IsWatchView(type)) {
    // AutoPlayCamera_End stands for the last watch view loaded: with 6 of them, index 5.
    int view = type == CameraType::AutoPlayCamera_End ? Count(autoCamData) - 1
                                                      : ToInt(type) - ToInt(CameraType::AutoPlayCamera_01);
    variants = HasIndex(autoCamData, view) ? &autoCamData[view] : nullptr;
  }
  if (!variants || variants->empty()) return nullptr;
  if (variants->size() == 1) return &variants->front();
  int drawn = PictureDice::Index(Count(*variants));
  bool isJump = camera_ && LooksTheSame(*camera_, (*variants)[drawn]);
  // Steps on to the next variant if the drawn one looks the same; with 3 variants, a draw of 2
  // wraps round to 0.
  return &(*variants)[(drawn + isJump) % variants->size()];
}

CameraActionType CameraSetter::ApplyCamera(SceneCamera& camera, CameraType type, bool mirror) {
  // Must come before Place, since the choice compares each candidate with where the camera stands
  // now.
  const CameraData* data = GetCameraData(type);
  if (!data) {
    curCameraData.reset();
    return CameraActionType::None;
  }
  curCameraData = *data;
  isActiveName = data->activeName;
  isActiveCatcherArm = data->activeCatcherArm;
  Place(camera, *data, mirror);
  Ref<ClipPlayer> player = camera.object().Get<ClipPlayer>();
  // Ends the previous view's clip, even when the new view has none.
  player->Stop();
  if (!data->animationClip.empty()) player->Play(data->animationClip);
  return data->action;
}

// Mirroring flips the sideways position and the turn about the vertical axis: x = 3 with a turn of
// 20 becomes x = -3 with -20.
void CameraSetter::Place(SceneCamera& camera, const CameraData& data, bool mirror) {
  float side = mirror ? -1 : 1;
  camera.object().localPosition = data.position * Vec3(side, 1, 1);
  camera.object().SetLocalAngles(data.rotation * Vec3(1, side, 1));
  camera.fieldOfView = data.fov;
  camera.nearClip = data.near;
  camera.farClip = data.far;
}

}  // namespace Match
