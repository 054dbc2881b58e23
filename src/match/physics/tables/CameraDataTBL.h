#pragma once

#include "app/tables/Table.h"
#include "match/physics/CameraTypes.h"

/// One variant of a camera set-up, which is a place and a lens for one kind of scene.
struct CameraData {
  int no = 0;
  std::string name;
  CameraActionType action = CameraActionType::None;
  CameraType type = CameraType::None;
  CameraLevel level = CameraLevel::_00;
  Vec3 position{0}, rotation{0};
  float fov = 60, near = 0.3f, far = 1000;
  /// Whether the batter's name card may show, and whether the catcher's arm is in view.
  bool activeName = false, activeCatcherArm = false;
  /// A clip of "Camera/"; empty for none.
  std::string animationClip;
  /// From the target to the point that the camera looks at.
  Vec3 offset{0};
  float damping = 0;
};

/// Where the match's camera can stand.
class CameraDataTBL : public ListTable<CameraDataTBL, CameraData> {
 public:
  static constexpr int dataVersion = 1;

  /// The variants of a set-up, without those of a level above `camLevel`. A match uses the variants of all levels.
  static std::vector<CameraData> GatherFromTBL(CameraType camType, CameraLevel camLevel);

 private:
  bool Load() override;
  CameraData ReadRow(const Row& row) override;
};
