#pragma once

/// A scene to which a lost connection means something.
class IConnectedScene {
 public:
  virtual ~IConnectedScene() = default;

  /// The lost game server has taken the user back, but has forgotten what it had begun with this scene.
  virtual void OnReconnected() {}
  /// The club server is lost, or cannot be reached.
  virtual void OnClubServerLost() {}
};
