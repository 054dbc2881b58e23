#pragma once

/// The bat that a batter leaves behind: it falls away from the plate, and lies there until nobody looks or the next
/// pitch is due. It is only for the eye.
class DroppedBat : public Component {
 public:
  /// Drops a copy of the bat that the batter holds in this hand. Call it before the bat itself is hidden.
  static void Leave(const Ref<Object>& bat, const Ref<Object>& hand);

 private:
  void OnUpdate() override;

  float fallen_ = 0;
  Vec3 from_{0};
  /// 1 if the bat falls to the right, -1 if it falls to the left.
  float awayFromPlate_ = 0;
  Quat held_ = kNoRotation, lying_ = kNoRotation;
};
