#pragma once

#include "shell/login/states/LoginState.h"

/// Tells the user what failed, and starts again where that may help.
class LoginStateError : public LoginState {
 public:
  using LoginState::LoginState;

  void Enter() override;
};
