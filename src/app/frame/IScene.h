#pragma once

/// What the scene switcher asks of the host of a scene.
class IScene {
 public:
  virtual ~IScene() = default;

  /// True when the scene handled the back key itself, so that no scene change follows.
  virtual bool OnBack() = 0;
  /// A link leads to the scene that is already shown. True when it went to that sub-scene by itself.
  virtual bool OnMove(int subScene) = 0;
  /// What shows the sub-scene again as the user leaves it, if there is anything that it would forget.
  virtual std::function<void()> Restorer() { return {}; }
};
