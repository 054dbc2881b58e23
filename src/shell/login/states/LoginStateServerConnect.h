#pragma once

#include "shell/login/states/LoginState.h"

struct NetworkResult;

/// Connects to the game server and asks whether the platform is in emergency state.
class LoginStateServerConnect : public LoginState {
 public:
  using LoginState::LoginState;

  void Enter() override;

 private:
  void ConnectServer();
  void OnConnectResult(const NetworkResult& result);
};
