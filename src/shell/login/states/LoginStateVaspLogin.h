#pragma once

#include "shell/login/states/LoginState.h"

/// Signs in at the publisher's platform; `VaspManager` moves the login on when it has answered.
class LoginStateVaspLogin : public LoginState {
 public:
  using LoginState::LoginState;

  void Enter() override;

 private:
  Routine GetClientIP();
};
