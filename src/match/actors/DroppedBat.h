#pragma once

/// The bat that a batter leaves behind. It falls away from the plate, and lies there until it is out of the picture or
/// the next pitch is due. It has no effect on the play.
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
