#pragma once

namespace Match {

/// What the server grants for a match.
// Partial: holds nothing yet.
class GameReward {
 public:
  void Clear() {}
};

}  // namespace Match
