#pragma once

#include "economy/equipment/EquipKinds.h"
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

/// Among the contents of a box, a piece of equipment stands for any piece of its grade: returns a random one of these.
/// Other items are returned as they are.
int AnyPieceLike(Peers& peers, int itemID);
/// True if the user owns the piece and no card wears it.
bool IsSparePiece(const User& user, int pieceID);

}  // namespace StandIn
