#pragma once

#include "platform/Result.h"
#include "shell/login/states/LoginState.h"

/// Sets up the store. If that fails, the login goes on without it.
class LoginStateIAPInit : public LoginState {
 public:
  using LoginState::LoginState;

  void Enter() override;

 private:
  void OnVaspManagerInit(const Brackwood::Result& result);
};
