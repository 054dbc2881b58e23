#pragma once

#include "app/helpers/BitFlag.h"
#include "engine/base/Date.h"
#include "standin/User.h"

namespace StandIn {

/// The uniforms that have been worn. A uniform lasts for some days from when it is first worn, whether or not the user
/// goes on wearing it. The count of an item that was never worn is the number of these days.
struct Uniforms {
  struct Running {
    int secondsLeft() const;

    DateTime end;
    /// One bit for each roster that wears it.
    uint32_t rosters = 0;
    KEPT(end, rosters)
  };

  /// Lets the roster wear the uniform, and begins its time if it is new.
  static void PutOn(User& user, int uniqueID, int rosterNo);
  static void TakeOff(User& user, int rosterNo);
  /// Deletes the uniforms whose time has run out.
  static void RemoveLapsed(User& user);
  /// The item id of the uniform that the roster wears, or 0.
  static int WornBy(const User& user, int rosterNo);

  /// Keyed by unique id.
  std::map<int, Running> running;
  KEPT(running)
};

}  // namespace StandIn
