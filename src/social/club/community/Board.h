#pragma once

#include "engine/base/Date.h"

/// What members have written: the notices by their places, or the chat with the newest line first.
// Partial: only what the house shows of it.
struct Board {
  struct Line {
    int idx = -1;
    std::string writer;
    /// Without the banned words.
    std::string desc;
    DateTime regDate = DateTime::Now();
  };

  std::vector<Line> lstDesc;
};
