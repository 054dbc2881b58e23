/*
 * Holds the positions of the bases and the order in which a runner's states follow each other.
 */
#include "match/core/Bases.h"

namespace Match::Utility {

Vec3 GetBasePos(int nBase) {
  static constexpr std::array<Vec3, 4> kBases{{{0, 0, 0}, {19.1f, 0, 19.4f}, {0, 0, 38.5f}, {-19.1f, 0, 19.4f}}};
  // Number 4 is outside the list and so also gives home.
  return HasIndex(kBases, nBase) ? kBases[nBase] : kBases[0];
}

// The enum counts from 0 for first base, hence the 1.
Vec3 GetBasePos(BaseType base) { return GetBasePos(ToInt(base) + 1); }

Vec3 GetNearBasePos(int nBase) {
  static constexpr std::array<Vec3, 5> kStops{{{0, 0, 1.5f}, {16, 0, 20}, {0, 0, 41}, {-16, 0, 20}, {0, 0, 1.5f}}};
  return HasIndex(kStops, nBase) ? kStops[nBase] : Vec3(0);
}

// Turning round twice restores the direction: `RunTo2B` gives `Return1B`, which gives `RunTo2B`
// again. On the way to first `bReturn` has no effect, and a runner standing on a base keeps his
// state.
E_RUN_STATE GetNextRunState(E_RUN_STATE state, bool bReturn) {
  using enum E_RUN_STATE;
  switch (state) {
    case OnBatterBox:
      return RunTo1B;
    case RunTo1B:
      return RunTo2B;
    case RunTo2B:
      return bReturn ? Return1B : RunTo3B;
    case RunTo3B:
      return bReturn ? Return2B : RunToH;
    case RunToH:
      return bReturn ? Return3B : OnBaseH;
    case Return1B:
      return bReturn ? RunTo2B : RunTo1B;
    case Return2B:
      return bReturn ? RunTo3B : RunTo2B;
    case Return3B:
      return bReturn ? RunToH : RunTo3B;
    default:
      return state;
  }
}

}  // namespace Match::Utility
