#pragma once

#include "shell/login/states/LoginState.h"

/// Logs in at the game server, and shows the button into the game once the user's data have arrived.
class LoginStateAccountLogin : public LoginState {
 public:
  using LoginState::LoginState;

  void Enter() override;
  void Execute() override;

 private:
  bool mLogin = false;
};
