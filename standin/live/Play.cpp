#include "standin/live/Play.h"

#include "match/fielding/DefenseTypes.h"

namespace StandIn {

using enum Match::HitResult;

bool Play::isBatterOut() const { return IsAnyOf(result, StrikeOut, FlyOut, BuntOut); }
bool Play::endsTurnAtBat() const { return !IsAnyOf(result, None, Strike, Ball, Foul); }
int Play::outs() const { return outsBefore_ + isBatterOut() + std::ranges::count(isOut_, true); }

bool Play::isBallLive() const {
  return outs() < Match::kOutsPerHalf && !IsAnyOf(result, Foul, BuntOut, HitByPitch, GroundDouble, Homerun);
}

bool Play::Reach(int man, int base) {
  if (!isBallLive() || !At(isThere_, man) || isOut_[man] || (man == 0 && result != GroundBall)) return false;
  reached_[man] = base;
  return true;
}

bool Play::PutOut(int man, bool isForce) {
  if (!Reach(man, 0)) return false;
  isOut_[man] = true;
  // A runner who is doubled off after a catch is not forced out.
  endedByForce_ = isForce && result == GroundBall && outs() == Match::kOutsPerHalf;
  return true;
}

int Play::Awarded(int man) const {
  if (result == Homerun) return kScored;
  if (result == GroundDouble) return std::min(man + 2, kScored);
  bool isForced = IsAnyOf(result, Balls, HitByPitch, GroundBall);
  for (int behind = 0; behind < man; ++behind) isForced &= isThere_[behind] && !isOut_[behind];
  // A ground ball that brings the third out awards no base: a runner has advanced only if it was reported (`reached_`).
  bool isGiven = result != GroundBall || outs() < Match::kOutsPerHalf;
  return man + (isForced && isGiven);
}

Play::Bases Play::Outcome() const {
  Bases bases{};
  int farthestFree = kScored;
  for (int man = kMen - 1; man >= 0; --man) {
    if (!isThere_[man]) continue;
    if (isOut_[man] || (man == 0 && isBatterOut())) {
      bases[man] = kOut;
      continue;
    }
    // No runner passes the one ahead of him, or shares his base.
    int base = std::max(Awarded(man), std::min(reached_[man], farthestFree));
    bases[man] = base == kScored && endedByForce_ ? man : base;
    if (bases[man] != kScored) farthestFree = bases[man] - 1;
  }
  return bases;
}

}  // namespace StandIn
