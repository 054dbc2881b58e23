#pragma once

#include "shell/login/states/LoginState.h"

/// Signs in at the publisher's platform. When the platform has answered, `VaspManager` moves the login on.
class LoginStateVaspLogin : public LoginState {
 public:
  using LoginState::LoginState;

  void Enter() override;

 private:
  Routine GetClientIP();
};
