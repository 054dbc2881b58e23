#pragma once

#include "economy/equipment/EquipKinds.h"
#include "standin/User.h"

struct PlayerEquipData;

namespace StandIn {

/// Null for an item that is no equipment.
const PlayerEquipData* DataOf(const Equipment& piece);
/// The items that the card wears, by slot; 0 in an empty one.
std::array<int, EquipKind::kSlots> WornBy(const User& user, int cardID);

/// Whether the user has it and nobody wears it.
bool IsSparePiece(const User& user, int pieceID);

}  // namespace StandIn
