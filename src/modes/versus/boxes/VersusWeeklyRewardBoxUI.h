#pragma once

#include "ui/boxes/NotOpenYet.h"

struct VersusInfo;

/// Where the user stood at the end of a week, and what that has earned him.
// Partial: only the entry.
class VersusWeeklyRewardBoxUI {
 public:
  static void Open(VersusInfo& /*vsInfo*/) { SkipNotOpenYet(); }
};
