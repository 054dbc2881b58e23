#pragma once

#include "cards/PlayerEnums.h"
#include "cards/rosters/Roster.h"
#include "net/PacketRead.h"

namespace Net {

/// One slot of a roster as the server sends it.
struct LineupEntry {
  static LineupEntry Read(PacketRead& in) {
    return {in.ReadByte(), in.ReadEnum<PlayerPosition, int8_t>(), in.ReadByte(), in.ReadInt32(), in.ReadBoolean()};
  }

  /// Puts the card that `find` gives for the id into the slot. If the roster or the card is missing, only logs that.
  template <class Find>
  void PlaceIn(const Ptr<Roster>& roster, Find find) const {
    if (!roster) return Log::Warning("[LOAD] roster({0}) find is failed!", rosterNo);
    Ptr<PlayerBase> card = uniqueID > 0 ? find(uniqueID) : Ptr<PlayerBase>();
    if (!card && uniqueID > 0) return Log::Warning("[LOAD] card({0}) find is failed!", uniqueID);
    roster->ApplyLineup(slot, position, card, isWithDH);
  }

  int rosterNo;
  PlayerPosition position;
  int slot;
  /// Below 1 for an empty slot.
  int uniqueID;
  bool isWithDH;
};

}  // namespace Net
