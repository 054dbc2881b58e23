#pragma once

/// A scene that has to react to a lost connection.
class IConnectedScene {
 public:
  virtual ~IConnectedScene() = default;

  /// Whether the user has to return to the main menu after a reconnect, and takes up from there what they did here.
  virtual bool IsTakenUpFromMenu() const { return false; }
  /// The client is connected to the game server again, which has forgotten whatever it had begun for this scene.
  virtual void OnReconnected() {}
  /// The club server is lost, or cannot be reached.
  virtual void OnClubServerLost() {}
};
