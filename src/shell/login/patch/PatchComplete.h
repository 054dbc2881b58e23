#pragma once

#include "shell/login/states/LoginState.h"

/// Builds the application's data from the current tables, and opens the bundles that stay open.
class PatchComplete : public LoginState {
 public:
  using LoginState::LoginState;

  void Enter() override;

 private:
  Routine Preload();
};
