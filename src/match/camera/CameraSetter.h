#pragma once

#include "match/camera/CameraDataTBL.h"

class SceneCamera;

namespace Match {

/// Holds the camera set-ups of a match and puts the camera into them. Each is a place and a lens for one kind of scene,
/// mostly in several variants.
class CameraSetter {
 public:
  /// Adds a `ClipPlayer` with the clips of all set-ups to the camera's object.
  void Initialize(SceneCamera& camera, CameraLevel level);
  /// Picks a random variant of the set-up, and avoids one that looks like the current view. Null if there is none.
  const CameraData* GetCameraData(CameraType type) const;
  /// `mirror` is for left-handed batters. A set-up without variants leaves the camera alone and gives `None`.
  CameraActionType ApplyCamera(SceneCamera& camera, CameraType type, bool mirror);

  /// Puts the camera where the variant begins, without its clip.
  static void Place(SceneCamera& camera, const CameraData& data, bool mirror);
  static void AddClip(Object& camera, const std::string& clipName);

  using Variants = std::vector<CameraData>;
  std::array<Variants, ToInt(CameraType::Max)> camData;
  /// The views for watching a game, each with its variants. A view without any is left out, so the next one takes its
  /// number.
  std::vector<Variants> autoCamData;
  /// The variant applied last.
  std::optional<CameraData> curCameraData;
  bool isActiveName = false, isActiveCatcherArm = false;

 private:
  Ref<Object> camera_;
};

}  // namespace Match
