#pragma once

/// The bat that a batter leaves behind: it falls, and lies there until the next pitch is due. It is only for the eye.
class DroppedBat : public Component {
 public:
  /// Copies the bat that he holds in that hand, before it is hidden.
  static void Leave(const Ref<Object>& bat, const Ref<Object>& hand);

 private:
  void OnUpdate() override;

  float fallen_ = 0;
  Vec3 from_{0};
  Quat held_ = kNoRotation, lying_ = kNoRotation;
};
