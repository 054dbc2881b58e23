#pragma once

#include "cards/PlayerBase.h"

class PacketRead;

// A player card that the server gives to the user, as its answers describe it.

struct ReceivedCard {
  static ReceivedCard Read(PacketRead& in);
  /// Adds the card to the user's cards and to the collection book; null for an unknown player.
  Ptr<PlayerBase> Collect() const;
  /// Sets the skill, the price and the play style of `card`.
  Ptr<PlayerBase> Dress(Ptr<PlayerBase> card) const;

  int uniqueID = 0, playerID = 0;
  uint8_t enchant = 0, rank = 0;
  int skillID = 0;
  int64_t price = 0;
  PlayStyle playStyle = PlayStyle::None;
};

/// An extra stat of one of the user's staff cards. Answers list these after the cards.
struct ReceivedStaffStat {
  static ReceivedStaffStat Read(PacketRead& in);
  void Apply() const;

  int uniqueID = 0;
  PlayerAddStat stat{};
  uint8_t value = 0;
};
