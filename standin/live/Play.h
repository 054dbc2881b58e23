#pragma once

#include "match/core/MatchTypes.h"

namespace StandIn {

/// What has been reported of one pitch or pick-off throw, and where that leaves the batter and the runners. Each goes
/// by the base on which he stood at the pitch; the batter is 0.
class Play {
 public:
  static constexpr int kMen = 4, kOut = -1, kScored = 4;
  using Bases = std::array<int, kMen>;

  Play() = default;
  Play(std::array<bool, kMen> isThere, int outs) : isThere_(isThere), outsBefore_(outs) {}

  /// Each is false for a report that cannot be, or has been made.
  bool Reach(int man, int base);
  bool PutOut(int man, bool isForce);

  /// The batter's turn is over.
  bool endsTurnAtBat() const;
  /// A base, `kScored` or `kOut`; 0 for nobody, and for a batter who stays at the plate.
  Bases Outcome() const;

  Match::HitResult result = Match::HitResult::None;

 private:
  bool isBatterOut() const;
  bool isBallLive() const;
  int outs() const;
  /// The base that he has by right.
  int Awarded(int man) const;

  std::array<bool, kMen> isThere_{}, isOut_{};
  Bases reached_{};
  int outsBefore_ = 0;
  bool endedByForce_ = false;
};

}  // namespace StandIn
