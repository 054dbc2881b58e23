#pragma once

#include "cards/PlayerEnums.h"
#include "net/PacketRead.h"

namespace Net {

/// One slot of a roster as the server sends it.
struct LineupEntry {
  static LineupEntry Read(PacketRead& in) {
    return {in.ReadByte(), in.ReadEnum<PlayerPosition, int8_t>(), in.ReadByte(), in.ReadInt32(), in.ReadBoolean()};
  }

  int rosterNo;
  PlayerPosition position;
  int slot;
  /// Below 1 for an empty slot.
  int uniqueID;
  bool isWithDH;
};

}  // namespace Net
