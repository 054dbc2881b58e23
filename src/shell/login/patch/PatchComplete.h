#pragma once

#include "shell/login/states/LoginState.h"

/// Builds the application's data from the current tables, and opens the asset bundles with the players' photos and the
/// interface, which stay open.
class PatchComplete : public LoginState {
 public:
  using LoginState::LoginState;

  void Enter() override;

 private:
  Routine Preload();
};
