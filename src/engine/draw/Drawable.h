#pragma once

class SceneList;

/// A component that shows something in the 3D scene.
class Drawable : public Component {
 public:
  /// Those that are active and enabled.
  static const std::vector<Drawable*>& Shown();

  virtual void Draw(SceneList& list) = 0;

 protected:
  // An override calls these.
  void OnEnable() override;
  void OnDisable() override;
};
