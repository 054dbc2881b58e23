#pragma once

/// A scene to which a lost connection means something.
class IConnectedScene {
 public:
  virtual ~IConnectedScene() = default;

  /// The game server was lost and has taken the user back. What it had begun with this scene, it has forgotten.
  virtual void OnReconnected() {}
  /// The club server is lost, or cannot be reached.
  virtual void OnClubServerLost() {}
};
