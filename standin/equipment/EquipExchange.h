#pragma once

#include "standin/User.h"

class PacketWriter;

namespace StandIn {

struct GrowthEvents;

/// In the equipment exchange, users put equipment into slots, which turns it into points. With enough points a slot
/// gives an item. These are the user's points.
struct EquipExchange {
  /// Keyed by the kind and the number of the slot.
  std::map<std::pair<int, int>, int> points;
  KEPT(points)
};

/// Writes the exchange's two events: more points for equipment, and an extra slot. `withItem` adds the item that the
/// extra slot gives; the answer for the main menu leaves it out.
void WriteEquipEvents(PacketWriter& out, const GrowthEvents& events, bool withItem);

}  // namespace StandIn
