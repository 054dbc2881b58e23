#pragma once

/// What the application shows and does when something happens to its connections.
class INetworkAction {
 public:
  virtual ~INetworkAction() = default;

  virtual void GoToMenuScene() = 0;
  virtual void GoToLoginScene(bool force) = 0;
  /// Called when the game server has taken the client back.
  virtual void OnBreakGamePlay() = 0;
  /// Called when the connection to the game server is lost; `reconnect` tries to restore it.
  virtual void OnReconnectMode(Callback<> reconnect) = 0;
  virtual void OnLiveMatchLost() { GoToLoginScene(true); }
  virtual void OnClubServerLost() { GoToLoginScene(true); }
  /// Called in place of `OnReconnectMode` if only a new login helps, because a request may never be answered.
  virtual void OnPacketDisorder() = 0;
  virtual void OnException(const std::string& msg) = 0;
  virtual void OnFocusApp(bool focusStatus) = 0;
};
