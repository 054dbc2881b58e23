#pragma once

#include "match/presentation/hosts/PlayScreenHost.h"

class MatchThrowControlUI;

/// The controls of the team in the field besides pitching: pick-offs, the throw at a base stealer, and throws to the
/// bases.
class MatchDefenderUI : public PlayScreenHost {
 public:
  NESTED_ENUM(MatchUI, int, HoldControl, ThrowControl, Minimap, StealThrow, HoldMessage, Max)

  void Init() override;

  Ref<MatchThrowControlUI> throwCtrlUI;

 private:
  bool IsShownIn(StateType state) const override;
};
