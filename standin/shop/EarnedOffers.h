#pragma once

#include "engine/base/Date.h"
#include "standin/keeping/Kept.h"

class PacketWriter;

namespace StandIn {

class User;

/// The special offers that the user has unlocked by what they did. An offer comes only once, and stays for a day or
/// until the user dismisses it. No two come on the same day.
struct EarnedOffers {
  /// Keyed by the row of `MissionShopTBL`, which says what unlocks the offer.
  std::map<int, DateTime> endsAt;
  int latestDay = 0;
  KEPT(endsAt, latestDay)
};

/// Writes the offers that the user can still take.
void WriteEarnedOffers(PacketWriter& out, User& user);

}  // namespace StandIn
