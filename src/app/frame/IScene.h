#pragma once

/// What the scene switcher asks of the host of a scene.
class IScene {
 public:
  virtual ~IScene() = default;

  /// True when the scene handled the back key itself, so that no scene change follows.
  virtual bool OnBack() = 0;
  /// Called when a link leads to the scene that is already shown. True when the scene went to that sub-scene by itself.
  virtual bool OnMove(int subScene) = 0;
  /// Gives a function that shows again, when the user comes back, what the sub-scene would forget of its screen. Empty
  /// when there is nothing to forget.
  virtual std::function<void()> Restorer() { return {}; }
};
