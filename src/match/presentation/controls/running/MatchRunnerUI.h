#pragma once

#include "match/presentation/hosts/PlayScreenHost.h"

class MatchBaseControlUI;

/// The batting team's controls for its runners: steals before the pitch, sending and holding them after it.
class MatchRunnerUI : public PlayScreenHost {
 public:
  NESTED_ENUM(MatchUI, int, StealControl, RunControl, Minimap, Max)

  void Init() override;

  Ref<MatchBaseControlUI> stealCtrlUI;

 private:
  bool IsShownIn(StateType state) const override;
};
