#pragma once

/// Turns its object towards another, after everything has moved for the frame.
class SmoothLookAt : public Component {
 public:
  void Describe(Fields& f) override;

  /// None leaves the object alone.
  Ref<Object> target;
  Vec3 offset{0};
  bool smooth = true;
  float damping = 3;

 protected:
  void OnLateUpdate() override;
};
