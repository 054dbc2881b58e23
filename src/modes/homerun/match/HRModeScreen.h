#pragma once

#include "match/presentation/hosts/PlayScreen.h"

namespace Match {
class HRModeInfo;
struct HRDerbyPlayerEx;
}  // namespace Match

/// A panel of a homerun game; unless it says otherwise, it shows during the at-bat but leaves a home run the stage.
class HRModeScreen : public PlayScreen {
 protected:
  static const Match::HRModeInfo& hrInfo();
  static const Match::HRDerbyPlayerEx& userPlayer();
  static bool IsAtBat(StateType state);

  bool IsShownIn(StateType state) const override;
};
