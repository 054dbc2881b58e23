#pragma once

/// For a thing that the game may put into a hand at once. Unless the view is cut in that moment, it is drawn on its way
/// there, as fast as it came. Only the picture changes: the game never sees the difference.
class Handover : public Component {
 public:
  /// Calls `draw`, once a frame, with every such thing where its flight has brought it.
  static void WhileOnTheWay(bool isCut, const std::function<void()>& draw);

 private:
  void OnEnable() override;
  void OnDisable() override;
  void Follow(bool isCut);

  /// Of the drawings, the last in which it was shown.
  int drawing_ = 0;
  Ref<Object> holder_;
  /// Where it really was in the last frame, and how far from there it is drawn.
  Vec3 place_{0}, behind_{0};
  // As it came; the speed is in metres a second.
  Vec3 heading_{0};
  float speed_ = 0;
};
