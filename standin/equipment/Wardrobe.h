#pragma once

#include "economy/equipment/EquipKinds.h"
#include "standin/User.h"

struct PlayerEquipData;

namespace StandIn {

class Peers;

/// Null for an item that is no equipment.
const PlayerEquipData* DataOf(const Equipment& piece);
/// The items that the card wears, by slot; 0 in an empty one.
std::array<int, EquipKind::kSlots> WornBy(const User& user, int cardID);

/// What a card wears leaves with it.
void RemovePiecesOfGone(User& user);

/// A piece of equipment in a box's table stands for its whole grade: gives one of any kind. Other items stay
/// themselves.
int AnyPieceLike(Peers& peers, int itemID);
/// Whether the user has it and nobody wears it.
bool IsSparePiece(const User& user, int pieceID);

}  // namespace StandIn
