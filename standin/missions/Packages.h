#pragma once

#include "engine/base/Date.h"
#include "standin/deeds/Deeds.h"

class PacketWriter;

namespace StandIn {

/// The mission packages that a user has bought, by their ids. Each step of a package asks for more of the same deed,
/// such as wins, and pays a reward.
struct MissionPackages {
  struct Owned {
    /// What the user had done before the purchase.
    Deeds::Counts start;
    int received = 0;
    DateTime endsAt;
    KEPT(start, received, endsAt)
  };

  std::map<int, Owned> owned;
  KEPT(owned)
};

/// Mails what the user has earned with packages whose time is over and has not claimed, and forgets those packages.
void SettlePackages(User& user);
/// Null if the user has no such package, or its time is over.
MissionPackages::Owned* FindPackage(User& user, int packageUID);
void BuyPackage(User& user, int packageUID);
/// Writes the user's packages for the shop's list.
void WritePackages(PacketWriter& out, User& user);

}  // namespace StandIn
