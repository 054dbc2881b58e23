#pragma once

#include "platform/sdk/Publisher.h"
#include "shell/login/states/LoginState.h"

/// Sets up the publisher's SDK, and asks it whether the publisher's platform is under maintenance.
class LoginStateVaspInit : public LoginState {
 public:
  using LoginState::LoginState;

  void Enter() override;

 private:
  void OnAuthInitialize(const Sdk::Result& result, const Sdk::AuthInitResult& authInitResult);
  void CheckMaintenance(const Sdk::AuthInitResult& authInitResult);
  void OnAuthMaintenance(const Sdk::Result& result);
};
