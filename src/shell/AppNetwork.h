#pragma once

#include "net/INetworkAction.h"

/// Answers network events with alerts and scene changes.
class AppNetwork final : public Singleton<AppNetwork>, public INetworkAction {
 public:
  void GoToMenuScene() override;
  void GoToLoginScene(bool force) override;
  void OnBreakGamePlay() override;
  void OnReconnectMode(Callback<> reconnect) override;
  void OnLiveMatchLost() override;
  void OnClubServerLost() override;
  void OnPacketDisorder() override;
  void OnException(const std::string& msg) override;
  void OnFocusApp(bool focusStatus) override;
};
