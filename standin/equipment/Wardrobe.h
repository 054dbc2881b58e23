#pragma once

#include "cards/equipment/EquipKinds.h"
#include "standin/User.h"

struct PlayerEquipData;

namespace StandIn {

class Peers;

/// Null for an item that is not equipment.
const PlayerEquipData* DataOf(const Equipment& piece);
/// The items that the card wears, by slot; 0 in an empty one.
std::array<int, EquipKind::kSlots> WornBy(const User& user, int cardID);

/// Deletes the equipment that is worn by cards which the user has given away.
void RemovePiecesOfGone(User& user);

/// In the contents of a box, a piece of equipment stands for all pieces of its grade. For such an item this returns a
/// random piece of that grade, and any other item as it is.
int AnyPieceLike(Peers& peers, int itemID);
/// True if the user owns the piece and no card wears it.
bool IsSparePiece(const User& user, int pieceID);

}  // namespace StandIn
