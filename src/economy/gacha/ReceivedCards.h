#pragma once

#include "cards/PlayerBase.h"

class PacketRead;

// The cards that the server gives to the user, as its answers list them.

struct ReceivedCard {
  static ReceivedCard Read(PacketRead& in);
  /// Puts it among his cards and into the collection book; null for an unknown player.
  Ptr<PlayerBase> Collect() const;
  /// Gives a card of that design what sets this one apart.
  Ptr<PlayerBase> Dress(Ptr<PlayerBase> card) const;

  int uniqueID = 0, playerID = 0;
  uint8_t enchant = 0, rank = 0;
  int skillID = 0;
  int64_t price = 0;
  PlayStyle playStyle = PlayStyle::None;
};

/// What one of his staff cards has on top of its design; they follow the cards.
struct ReceivedStaffStat {
  static ReceivedStaffStat Read(PacketRead& in);
  void Apply() const;

  int uniqueID = 0;
  PlayerAddStat stat{};
  uint8_t value = 0;
};
