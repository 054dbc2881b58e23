#pragma once

#include "net/Result.h"

class EquipBase;
class PacketRead;

// Messages to put equipment on a card, to take it off, to delete it, and to make one piece out of several; and to ask
// which events run in the equipment exchange. A refusal changes nothing.
namespace Net {

struct PlayerEquipResultInfo;

namespace GProtocol {

enum class EquipRefusal : uint8_t { NoSuchPlayer = 1, NoSuchPiece, DoesNotFit, MustBeAwakened, AlreadyWorn };
Result OnSend_R_TEAMCARD_EQUIP_ITEM(int pBaseUID, int eqBaseUID);
Result OnRecv_A_TEAMCARD_EQUIP_ITEM(PacketRead& in, PlayerEquipResultInfo& resultInfo);
enum class UnequipRefusal : uint8_t { NotNow = 1, TooFewDiamonds, NotWorn };
/// Takes pieces off a card, for a price that depends on their grade.
Result OnSend_R_TEAMCARD_UNEQUIP_ITEM(int pBaseUID, const std::vector<int>& eqUIDs);
Result OnRecv_A_TEAMCARD_UNEQUIP_ITEM(PacketRead& in, PlayerEquipResultInfo& resultInfo);

enum class EquipDeleteRefusal : uint8_t { NotDeletable = 1 };
Result OnSend_R_EQUIP_DELETE(const std::vector<int>& eqUIDs);
Result OnRecv_A_EQUIP_DELETE(PacketRead& in, std::vector<Ptr<EquipBase>>& deleted);
/// Makes one piece out of several.
Result OnSend_R_EQUIP_ITEM_MIX(const std::vector<int>& eqUIDs);
Result OnRecv_A_EQUIP_ITEM_MIX(PacketRead& in, Ptr<EquipBase>& made);

Result OnSend_R_EQUIPEVENT_INFO();
Result OnRecv_A_EQUIPEVENT_INFO(PacketRead& in);

}  // namespace GProtocol
}  // namespace Net
