#pragma once

#include "net/login/states/LoginState.h"
#include "platform/Result.h"

/// Sets the store up; the login goes on without it when that fails.
class LoginStateIAPInit : public LoginState {
 public:
  using LoginState::LoginState;

  void Enter() override;

 private:
  void OnVaspManagerInit(const Brackwood::Result& result);
};
