#pragma once

#include "standin/User.h"

class PacketWriter;

namespace StandIn {

struct GrowthEvents;

/// The points that a user has put into the slots of the equipment exchange.
struct EquipExchange {
  /// Keyed by the kind and the number of the slot.
  std::map<std::pair<int, int>, int> points;
  KEPT(points)
};

/// Writes the exchange's two events. `withItem` adds the item that the event's slot gives, which only one of the
/// answers contains.
void WriteEquipEvents(PacketWriter& out, const GrowthEvents& events, bool withItem);

}  // namespace StandIn
