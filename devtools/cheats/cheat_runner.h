#pragma once

#include "devtools/cheats/CheatManager.h"
#include "match/running/RunningTypes.h"

/// Puts runners on the bases of the test match.
class cheat_runner : public cheatBase {
 public:
  void Describe(Fields& f) override;

  void ActiveRunner(BaseRunnerState state);
  /// The batting slot of a batter who came up `-nCheck` turns ago, or of another who is not at bat.
  static int CheckRunnerSlotIndex(int nCheck);
};
