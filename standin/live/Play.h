#pragma once

#include "league/MatchTypes.h"

namespace StandIn {

/// What has been reported of one pitch or pick-off throw, and where that leaves the batter and the runners. A man's
/// number is the base on which he stood at the pitch; the batter is 0.
class Play {
 public:
  static constexpr int kMen = 4, kOut = -1, kScored = 4;
  using Bases = std::array<int, kMen>;

  Play() = default;
  Play(std::array<bool, kMen> isThere, int outs) : isThere_(isThere), outsBefore_(outs) {}

  /// These return false for a report that is impossible, or has been made before.
  bool Reach(int man, int base);
  bool PutOut(int man, bool isForce);

  /// True if the batter's turn at bat is over.
  bool endsTurnAtBat() const;
  /// Where each man ends up: a base, `kScored` or `kOut`; 0 if nobody was there, or the batter is still at the plate.
  Bases Outcome() const;

  Match::HitResult result = Match::HitResult::None;

 private:
  bool isBatterOut() const;
  bool isBallLive() const;
  int outs() const;
  /// The base to which the rules entitle him.
  int Awarded(int man) const;

  std::array<bool, kMen> isThere_{}, isOut_{};
  Bases reached_{};
  int outsBefore_ = 0;
  bool endedByForce_ = false;
};

}  // namespace StandIn
