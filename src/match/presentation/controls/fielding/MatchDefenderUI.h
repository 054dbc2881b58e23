#pragma once

#include "match/presentation/hosts/PlayScreenHost.h"

class MatchThrowControlUI;

/// The fielding side's controls besides pitching: pick-offs, the throw at a stealing runner, and throws to the bases.
class MatchDefenderUI : public PlayScreenHost {
 public:
  NESTED_ENUM(MatchUI, int, HoldControl, ThrowControl, Minimap, StealThrow, HoldMessage, Max)

  void Init() override;

  Ref<MatchThrowControlUI> throwCtrlUI;

 private:
  bool IsShownIn(StateType state) const override;
};
