#pragma once

namespace Match {

/// The live state of a match, from pitch to pitch.
struct GameInfo {
  bool isAllStar = false;
};

}  // namespace Match
