#include "standin/equipment/Wardrobe.h"

#include "cards/CardEquipment.h"
#include "cards/equipment/EquipListTBL.h"
#include "standin/Peers.h"
#include "standin/myplayer/MyPlayers.h"
#include "user/items/ItemTBL.h"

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

void RemovePiecesOfGone(User& user) {
  std::erase_if(user.equipment,
                [&](const auto& piece) { return piece.second.wearer != 0 && !HasPlayer(user, piece.second.wearer); });
}

int AnyPieceLike(Peers& peers, int itemID) {
  const PlayerEquipData* like = ItemTBL::Find(itemID)->effectCategory() == ITEM_EFFECT_CATEGORY::PlayerEquip
                                    ? CardEquipment::GetEquipData(itemID)
                                    : nullptr;
  if (!like) return itemID;
  auto items = ItemTBL::FindRows([&](const ItemTBLData& item) {
    return item.effectCategory() == ITEM_EFFECT_CATEGORY::PlayerEquip &&
           CardEquipment::GetEquipData(item.uID)->grade == like->grade;
  });
  return items[peers.Roll(Count(items))]->uID;
}

bool IsSparePiece(const User& user, int pieceID) {
  return user.equipment.contains(pieceID) && user.equipment.at(pieceID).wearer == 0;
}

}  // namespace StandIn
