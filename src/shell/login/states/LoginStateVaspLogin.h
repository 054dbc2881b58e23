#pragma once

#include "shell/login/states/LoginState.h"

/// Signs in at the publisher's platform, whose bridge moves the machine on.
class LoginStateVaspLogin : public LoginState {
 public:
  using LoginState::LoginState;

  void Enter() override;

 private:
  Routine GetClientIP();
};
