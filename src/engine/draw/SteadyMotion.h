#pragma once

#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

class SceneCamera;

/// Makes an object that moves in fixed steps look smooth. Frames do not coincide with these steps, so each frame shows
/// the object on its way through the last step.
class SteadyMotion : public Listed<SteadyMotion> {
 public:
  /// The world calls these around each fixed step.
  static void BeforeStep();
  static void AfterStep();
  /// Moves every object that has this component to `progress` (0 to 1) of the way through its last step.
  static void MoveBetweenSteps(float progress, OnePicture& picture);

  /// Call this when the game has put the object elsewhere, so that this isn't shown as motion. `way` leads from its old
  /// place to the new one.
  void Skip(Vec3 way);
  /// Shows the object where it is now, without the rest of its last step.
  void Rest();

  /// In metres. An object that goes farther in one step has been put there by the game, so it is not shown on its way.
  float longestStep = 1.5f;

 private:
  struct Pose {
    Vec3 position{0};
    Quat rotation = kNoRotation;
    float fieldOfView = 0;
  };

  void OnEnable() override;
  Pose Read() const;
  void Write(const Pose& pose);

  Ref<SceneCamera> camera_;
  Ref<Object> parent_;
  Pose before_, after_;
};
