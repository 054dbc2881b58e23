/*
 * Gives the capsule screens the colours of special prizes, from a fixed table indexed by type, and
 * the text that names a prize.
 */
#include "economy/packs/capsule/CapsuleLook.h"

#include "user/items/ItemTBL.h"

namespace Capsule {

const Look& LookOf(uint8_t type) {
  // Static, so the reference returned stays valid after the call. The order of the entries must
  // match the type numbers 0 to 2.
  static const std::array<Look, 3> looks{
      Look{Color::Bytes(255, 216, 0),
           Color::Bytes(255, 216, 0),
           {Color::Bytes(255, 209, 139), Color::Bytes(255, 209, 139), Color::Bytes(255, 209, 139)}},
      Look{Color::Bytes(255, 103, 244),
           Color::Bytes(255, 0, 237),
           {Color::Bytes(255, 0, 237, 176), Color::Bytes(146, 0, 255, 128), Color::Bytes(255, 45, 223, 128)}},
      Look{Color::Bytes(255, 84, 84),
           Color::Bytes(255, 0, 0),
           {Color::Bytes(255, 0, 0), Color::Bytes(255, 0, 0), Color::Bytes(255, 69, 0)}}};
  // Type 1 gives the second entry; type 5 is cut to 2 and gives the third.
  return looks[std::min<size_t>(type, looks.size() - 1)];
}

std::string PrizeName(int itemUID, int count) {
  const ItemTBLData* item = ItemTBL::GetData(itemUID);
  return item ? Format("{0} x{1:n0}", item->GetItemName(), count) : "";
}

}  // namespace Capsule
