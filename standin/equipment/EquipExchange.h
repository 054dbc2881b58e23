#pragma once

#include "standin/User.h"

class PacketWriter;

namespace StandIn {

struct GrowthEvents;

/// The points that a user has put into the slots of the equipment exchange.
struct EquipExchange {
  /// By kind and number of the slot.
  std::map<std::pair<int, int>, int> points;
  KEPT(points)
};

/// The exchange's two events; what the event's slot gives is told only on entering the equipment.
void WriteEquipEvents(PacketWriter& out, const GrowthEvents& events, bool withItem);

}  // namespace StandIn
