#pragma once

#include "match/presentation/hosts/PlayScreen.h"

/// Says whom a live match is waiting for.
class GameWaitUI : public PlayScreen {
 public:
  void OnExit(StateType state) override;

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;
};
