#pragma once

#include "shell/login/states/LoginState.h"

struct NetworkResult;

/// Connects to the game server and asks it whether the publisher's platform is under maintenance.
class LoginStateServerConnect : public LoginState {
 public:
  using LoginState::LoginState;

  void Enter() override;

 private:
  void ConnectServer();
  void OnConnectResult(const NetworkResult& result);
};
