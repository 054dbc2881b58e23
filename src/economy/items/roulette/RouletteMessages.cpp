#include "economy/items/roulette/RouletteMessages.h"

#include "economy/items/ItemResults.h"
#include "net/Request.h"
#include "user/Balances.h"
#include "user/items/ItemManager.h"

namespace Net::GProtocol {

using enum PROTOCOL_TYPE;

Result OnSend_R_ROULETTE_INFO() { return Request(R_ROULETTE_INFO); }

Result OnRecv_A_ROULETTE_INFO(PacketRead& in) {
  if (Result result = Answer(R_ROULETTE_INFO, in); !result.isOK()) return result;
  struct Prize {
    Roulette::eType type;
    int slot;
    ItemUnitEx item;
  };
  int rouletteIndex = in.ReadInt32(), eventValue = in.ReadByte();
  float goldRate = in.ReadFloat(), cashRate = in.ReadFloat();
  int freeCount = in.ReadByte(), freeSeconds = in.ReadInt32();
  auto prizes = in.ReadList([&] {
    return Prize{
        .type = Roulette::eType(in.ReadByte()), .slot = in.ReadByte() - 1, .item = {in.ReadInt32(), in.ReadInt32()}};
  });

  RouletteManager& roulette = RouletteManager::Inst();
  roulette.Cleanup();
  roulette.rouletteIndex = rouletteIndex;
  roulette.eventValue = uint8_t(eventValue);
  roulette.freeRouletteCount = uint8_t(freeCount);
  roulette.expireTimer.Active(freeSeconds);
  roulette.GetRouletteData(Roulette::eType::GOLD)->eventRate = goldRate;
  roulette.GetRouletteData(Roulette::eType::CASH)->eventRate = cashRate;
  for (Prize& prize : prizes) {
    Roulette::RouletteData* wheel = roulette.GetRouletteData(prize.type);
    if (wheel && HasIndex(wheel->items, prize.slot)) wheel->items[prize.slot] = std::move(prize.item);
  }
  return Result::OK;
}

Result OnSend_R_ROULETTE_RECV(Roulette::eType type, int ticketUID) {
  return Request(R_ROULETTE_RECV, RouletteManager::Inst().rouletteIndex, uint8_t(type), /*free*/ ticketUID == 0,
                 ticketUID);
}

Result OnRecv_A_ROULETTE_RECV(PacketRead& in, RouletteResultInfo& info) {
  if (Result result = Answer(R_ROULETTE_RECV, in); !result.isOK()) return result;
  int ticketUID = in.ReadInt32();
  info.rouletteType = in.ReadByte();
  info.rouletteSlotIndex = uint8_t(in.ReadInRange(1, Roulette::kSlots) - 1);
  info.freeRouletteCount = in.ReadByte();
  Balances balances = Balances::Read(in);

  RouletteManager& roulette = RouletteManager::Inst();
  info.rouletteIndex = roulette.rouletteIndex;
  balances.Apply();
  if (ticketUID == 0) {
    roulette.freeRouletteCount = info.freeRouletteCount;
    return Result::OK;
  }
  Ptr<ItemData> ticket = ItemManager::Inst().GetItemByUniqueID(ticketUID);
  if (!ticket) {
    Log::Error("Find Error UniqueID : {0}", ticketUID);
    return Result::Missing;
  }
  info.usedItemID = ticket->nItemID;
  ItemManager::Inst().UseItem(ticketUID, 1);
  return Result::OK;
}

}  // namespace Net::GProtocol
