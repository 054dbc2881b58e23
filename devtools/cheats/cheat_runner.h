#pragma once

#include "devtools/cheats/CheatManager.h"
#include "match/running/RunningTypes.h"

/// Puts runners on the bases of the match that this tool has started.
class cheat_runner : public cheatBase {
 public:
  void Describe(Fields& f) override;

  void ActiveRunner(BaseRunnerState state);
  /// The slot of a batter to put on a base: `nCheck` is -1 for the last who batted, -2 for the one before, and so on.
  static int CheckRunnerSlotIndex(int nCheck);
};
