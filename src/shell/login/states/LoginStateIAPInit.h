#pragma once

#include "platform/Result.h"
#include "shell/login/states/LoginState.h"

/// Sets the store up; the login goes on without it when that fails.
class LoginStateIAPInit : public LoginState {
 public:
  using LoginState::LoginState;

  void Enter() override;

 private:
  void OnVaspManagerInit(const Brackwood::Result& result);
};
