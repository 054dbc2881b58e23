#pragma once

#include "shell/login/states/LoginState.h"

/// Logs in at the game server, and offers the way in once the user's state has arrived.
class LoginStateAccountLogin : public LoginState {
 public:
  using LoginState::LoginState;

  void Enter() override;
  void Execute() override;

 private:
  bool mLogin = false;
};
