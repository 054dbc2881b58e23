#pragma once

#include "cards/equipment/exchange/EquipExchangeTables.h"
#include "net/Result.h"
#include "user/items/ItemUnit.h"

class PacketRead;

// Messages to exchange equipment for points, and points for a reward. A refusal changes nothing.
namespace Net::GProtocol {

Result OnSend_R_EQUIP_EXCHANGE_INFO();
Result OnRecv_A_EQUIP_EXCHANGE_INFO(PacketRead& in);
enum class EquipExchangeRefusal : uint8_t { NotPossible = 1, NotPossible2 };
Result OnSend_R_EQUIP_EXCHANGE_UPDATE(EquipExchangeType kind, int index, const std::vector<int>& eqUIDs);
Result OnRecv_A_EQUIP_EXCHANGE_UPDATE(PacketRead& in);
enum class EquipRewardRefusal : uint8_t { NoSuchSlot = 1, TooFewPoints };
Result OnSend_R_EQUIP_EXCHANGE_REWARD(EquipExchangeType kind, int index);
/// Says in `rewardItem` what the user has received. The item itself comes in a message of its own.
Result OnRecv_A_EQUIP_EXCHANGE_REWARD(PacketRead& in, ItemUnitEx& rewardItem);

}  // namespace Net::GProtocol
