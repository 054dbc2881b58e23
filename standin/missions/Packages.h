#pragma once

#include "engine/base/Date.h"
#include "standin/deeds/Deeds.h"

class PacketWriter;

namespace StandIn {

/// The mission packages that a user has bought, by their ids.
struct MissionPackages {
  struct Owned {
    /// His deeds on the day of the purchase.
    Deeds::Counts start;
    int received = 0;
    DateTime endsAt;
    KEPT(start, received, endsAt)
  };

  std::map<int, Owned> owned;
  KEPT(owned)
};

/// Null without one whose time runs.
MissionPackages::Owned* FindPackage(User& user, int packageUID);
void BuyPackage(User& user, int packageUID);
/// For the shop's list.
void WritePackages(PacketWriter& out, User& user);

}  // namespace StandIn
