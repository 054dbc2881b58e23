#pragma once

#include "app/helpers/BitFlag.h"
#include "engine/base/Date.h"
#include "standin/User.h"

namespace StandIn {

/// The uniforms that have been worn. Until then the count of an item is its days; the first wearing turns them into
/// time, which runs on whoever wears it.
struct Uniforms {
  struct Running {
    int secondsLeft() const;

    DateTime end;
    /// A bit for each roster that wears it.
    uint32_t rosters = 0;
    KEPT(end, rosters)
  };

  /// Begins where it has not been worn yet.
  static void PutOn(User& user, int uniqueID, int rosterNo);
  static void TakeOff(User& user, int rosterNo);
  /// Takes away those whose time has run out.
  static void RemoveLapsed(User& user);
  /// The item that the roster wears, or 0.
  static int WornBy(const User& user, int rosterNo);

  /// By unique id.
  std::map<int, Running> running;
  KEPT(running)
};

}  // namespace StandIn
