#pragma once

#include "app/tables/Table.h"
#include "match/camera/CameraTypes.h"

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
  /// Where the camera looks, relative to the object that it follows.
  Vec3 offset{0};
  float damping = 0;
};

/// Where the match's camera can stand.
class CameraDataTBL : public ListTable<CameraDataTBL, CameraData> {
 public:
  static constexpr int dataVersion = 1;

  /// The variants of a set-up whose level is at most `camLevel`. A match asks for the highest, so it uses them all.
  static std::vector<CameraData> GatherFromTBL(CameraType camType, CameraLevel camLevel);

 private:
  bool Load() override;
  CameraData ReadRow(const Row& row) override;
};
