#pragma once

/// Every scene has one component that implements this, so that `AppScene` can reach the scene.
class IScene {
 public:
  virtual ~IScene() = default;

  /// True when the scene handled the back key itself, so that no scene change follows.
  virtual bool OnBack() = 0;
  /// Called when a link leads to the scene that is already shown. True if the scene has itself changed to `subScene`.
  virtual bool OnMove(int subScene) = 0;
  /// Returns a function that restores the sub-scene's screen when the user comes back; empty if there is nothing to
  /// restore.
  virtual std::function<void()> Restorer() { return {}; }
};
