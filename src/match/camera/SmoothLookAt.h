#pragma once

/// Turns its object towards another, after everything has moved for the frame.
class SmoothLookAt : public Component {
 public:
  void Describe(Fields& f) override;

  /// If null, the object does not turn.
  Ref<Object> target;
  Vec3 offset{0};
  bool smooth = true;
  float damping = 3;

 protected:
  void OnLateUpdate() override;
};
