#include "standin/equipment/Wardrobe.h"

#include "cards/CardEquipment.h"
#include "economy/equipment/EquipListTBL.h"

namespace StandIn {

const PlayerEquipData* DataOf(const Equipment& piece) { return CardEquipment::GetEquipData(piece.itemID); }

std::array<int, EquipKind::kSlots> WornBy(const User& user, int cardID) {
  std::array<int, EquipKind::kSlots> items{};
  for (const auto& [id, piece] : user.equipment) {
    if (piece.wearer == cardID)
      At(items, CardEquipment::ConvertTypeToIndex(DataOf(piece)->enum_EquipType())) = piece.itemID;
  }
  return items;
}

bool IsSparePiece(const User& user, int pieceID) {
  return user.equipment.contains(pieceID) && user.equipment.at(pieceID).wearer == 0;
}

}  // namespace StandIn
