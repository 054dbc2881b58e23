/*
 * Sends the three requests of the exchange and writes their answers into EquipManager. The info
 * answer replaces the whole list of slots, while the other two set the points of one slot. Each
 * handler reads its packet to the end before it changes the manager.
 */
#include "team/equipment/exchange/EquipExchangeMessages.h"

#include "cards/equipment/EquipManager.h"
#include "net/Request.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;

struct SlotPoints {
  static SlotPoints Read(PacketRead& in) {
    // The braces make the reads run from left to right, in the order of the packet. Moving a field
    // would change what is read into it.
    return {.kind = in.ReadEnum<EquipExchangeType, int>(), .index = in.ReadInt32(), .userPoint = in.ReadInt32()};
  }
  void Apply() const { EquipManager::Inst().SetExchangeUserPoint(kind, index, userPoint); }

  EquipExchangeType kind;
  int index, userPoint;
};

}  // namespace

Result OnSend_R_EQUIP_EXCHANGE_INFO() { return Request(R_EQUIP_EXCHANGE_INFO); }

Result OnRecv_A_EQUIP_EXCHANGE_INFO(PacketRead& in) {
  Answered(R_EQUIP_EXCHANGE_INFO);
  // Here too the braces matter: as arguments in parentheses, the slot and its maximum could be
  // read in either order.
  auto slots = in.ReadList([&] { return std::pair{SlotPoints::Read(in), in.ReadInt32()}; });
  EquipManager& manager = EquipManager::Inst();
  manager.lstExchangeDatas.clear();
  for (const auto& [slot, maxPoint] : slots) {
    manager.SetExchangeData(
        EquipExchangeData(slot.kind, slot.index, slot.userPoint, maxPoint, manager.equipEventZoneInfo.eventItemUID));
  }
  return Result::OK;
}

Result OnSend_R_EQUIP_EXCHANGE_UPDATE(EquipExchangeType kind, int index, const std::vector<int>& eqUIDs) {
  return Request(R_EQUIP_EXCHANGE_UPDATE, ToInt(kind), index, Counted<uint8_t>(eqUIDs));
}

Result OnRecv_A_EQUIP_EXCHANGE_UPDATE(PacketRead& in) {
  // A refusal returns before the points and the pieces are read, so the manager keeps its state.
  if (Result result = Answer(R_EQUIP_EXCHANGE_UPDATE, in); !result.isOK()) return result;
  SlotPoints slot = SlotPoints::Read(in);
  std::vector<int> usedUp = in.ReadIDs();
  slot.Apply();
  // The pieces to remove come from the answer, so no piece is dropped before the server has
  // confirmed it.
  for (int uID : usedUp) EquipManager::Inst().RemoveEquip(uID);
  return Result::OK;
}

Result OnSend_R_EQUIP_EXCHANGE_REWARD(EquipExchangeType kind, int index) {
  return Request(R_EQUIP_EXCHANGE_REWARD, ToInt(kind), index);
}

Result OnRecv_A_EQUIP_EXCHANGE_REWARD(PacketRead& in, ItemUnitEx& rewardItem) {
  if (Result result = Answer(R_EQUIP_EXCHANGE_REWARD, in); !result.isOK()) return result;
  SlotPoints slot = SlotPoints::Read(in);
  int itemID = in.ReadInt32();
  int64_t count = in.ReadInt64();
  slot.Apply();
  rewardItem = ItemUnitEx(itemID, count);
  return Result::OK;
}

}  // namespace Net::GProtocol
