#pragma once

#include "match/physics/tables/CameraDataTBL.h"

class SceneCamera;

namespace Match {

/// Holds the camera set-ups of a match and puts the camera into them.
class CameraSetter {
 public:
  /// Gives the camera's object a player with the clips of all set-ups.
  void Initialize(SceneCamera& camera, CameraLevel level);
  /// Draws one of the set-up's variants, so two calls may differ; never a view like the present one. Null without any.
  const CameraData* GetCameraData(CameraType type) const;
  /// `mirror` is for left-handed batters. A set-up without variants leaves the camera alone and gives `None`.
  CameraActionType ApplyCamera(SceneCamera& camera, CameraType type, bool mirror);

  /// Puts the camera where the variant begins, without its clip.
  static void Place(SceneCamera& camera, const CameraData& data, bool mirror);
  static void AddClip(Object& camera, const std::string& clipName);

  using Variants = std::vector<CameraData>;
  std::array<Variants, ToInt(CameraType::Max)> camData;
  /// The views of a watched game that have any variant.
  std::vector<Variants> autoCamData;
  /// The variant applied last.
  std::optional<CameraData> curCameraData;
  bool isActiveName = false, isActiveCatcherArm = false;

 private:
  Ref<Object> camera_;
};

}  // namespace Match
