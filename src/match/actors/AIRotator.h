#pragma once

class Object;

/// Turns a body over time instead of at once.
class AIRotator {
 public:
  static constexpr float kAtOnce = -1;

  void SetTarget(const Ref<Object>& target);
  void ResetRotator();

  /// Takes `fTime` seconds, after a delay of `fStart`.
  void SetRotate(Quat start, Quat end, float fTime, float fStart = kAtOnce);
  /// Turns from the current facing to a direction over the ground.
  void SetRotate(Vec3 end, float fTime, float fStart = kAtOnce);
  void SetRotate(Vec3 start, Vec3 end, float fTime);
  /// Turns to the side that brings the throwing arm back.
  void SetRotateThrow(Vec3 end, float fTime, bool LeftHand);
  void UpdateFixedStep();

  bool IsStart = false;

 private:
  Ref<Object> targetTransform;
  float fCurTime = 0, fTargetTime = 0, fStartTime = kAtOnce;
  Quat qStart = kNoRotation, qEnd = kNoRotation;
  std::optional<Quat> qMid;
};
