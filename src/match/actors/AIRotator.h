#pragma once

class Object;

/// Turns a body over time instead of at once.
class AIRotator {
 public:
  static constexpr float kAtOnce = -1;

  void SetTarget(const Ref<Object>& target);
  void ResetRotator();

  /// Turns from `start` to `end` in `fTime` seconds, after a delay of `fStart` seconds.
  void SetRotate(Quat start, Quat end, float fTime, float fStart = kAtOnce);
  /// Turns from the current facing to a direction over the ground.
  void SetRotate(Vec3 end, float fTime, float fStart = kAtOnce);
  void SetRotate(Vec3 start, Vec3 end, float fTime);
  /// Turns a thrower to his target the short way, unless it is far behind him on the side of his throwing arm.
  void SetRotateThrow(Vec3 end, float fTime, bool LeftHand);
  void UpdateFixedStep();

  bool IsStart = false;

 private:
  Ref<Object> targetTransform;
  float fCurTime = 0, fTargetTime = 0, fStartTime = kAtOnce;
  Quat qStart = kNoRotation, qEnd = kNoRotation;
  std::optional<Quat> qMid;
};
