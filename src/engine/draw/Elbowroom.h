#pragma once

/// For a figure that the game may put where another stands. The two are drawn side by side, and brush past each other.
/// Only the picture changes: the game never sees the difference.
class Elbowroom : public Component {
 public:
  /// Calls `draw` with every such figure moved out of the others' way.
  static void WhileApart(const std::function<void()>& draw);

  /// How far from its true place it was drawn.
  Vec3 aside() const { return aside_; }

  /// Where the figure really is, if its clips carry it away from its object.
  Ref<Object> body;
  /// Where it rather stands, from its true place.
  Vec3 liking{0};
  /// Metres a second at which it goes there.
  float pace = 1;

 private:
  void OnEnable() override;
  void OnDisable() override;
  void MakeWay(Elbowroom& other);

  Vec3 place_{0}, aside_{0};
};
