/*
 * Sends the requests about adverts and parses their answers. The order of the reads is the
 * packet's layout, so moving one read shifts all that follow. Each `OnRecv_` function passes the
 * packet to `Answer` first and returns a failure before it reads further. It reads all its fields
 * before it changes the balances or `AdManager`, whose board state both bingo answers store
 * through `TakeBoard`.
 */
#include "economy/ads/AdMessages.h"

#include "economy/ads/AdManager.h"
#include "net/Request.h"
#include "user/Balances.h"

namespace Net::GProtocol {
namespace {

using State = ADBingoData::BingoItemState;
using Slots = std::vector<std::pair<int, State>>;

constexpr uint8_t kLineReward = 2;

bool ReadSwitch(PacketRead& in) { return in.ReadByte() == 1; }

Slots ReadSlots(PacketRead& in) {
  return in.ReadList([&] {
    int index = in.ReadInt32();
    // Both flags are read before the state is chosen, so each slot takes the same number of bytes.
    // Complete wins over open: flags 1 and 1 give `Complete`, 0 and 1 `Open`, 0 and 0 `Base`.
    bool isComplete = ReadSwitch(in), isOpen = ReadSwitch(in);
    return std::pair(index, isComplete ? State::Complete : isOpen ? State::Open : State::Base);
  });
}

/// Reads what both answers about the bingo board have at their end, and stores it together with the slots.
void TakeBoard(PacketRead& in, const Slots& slots) {
  bool isEnable = ReadSwitch(in);
  int maxCount, curCount, slotRemainSecond, remainSecond;
  // The packet has the maximum before the current count and the slot's time before the board's,
  // the reverse of the order in which `SetBingoData` takes them.
  in.Into(maxCount, curCount, slotRemainSecond, remainSecond);
  for (auto [index, state] : slots) AdManager::Inst().SetBingoSlotData(index, state);
  AdManager::Inst().SetBingoData(isEnable, curCount, maxCount, remainSecond, slotRemainSecond);
}

}  // namespace

ADCountLimitData ReadAdCountLimit(PacketRead& in) {
  // The language evaluates a braced list from left to right, so the fields are read in packet
  // order. Arguments in parentheses would have no such guarantee.
  return {ReadSwitch(in), in.ReadInt32(), in.ReadInt32(), in.ReadInt32()};
}

void OnSend_N_COMMERCIAL_INFO(ADAction actionType, ADCategory commercialMenu, int param) {
  Notify(PROTOCOL_TYPE::N_COMMERCIAL_INFO, uint8_t(actionType), ToInt(commercialMenu), param);
}

Result OnSend_R_COMMERCIAL_BOX_REWARD(int type) { return Request(PROTOCOL_TYPE::R_COMMERCIAL_BOX_REWARD, type); }

Result OnRecv_A_COMMERCIAL_BOX_REWARD(PacketRead& in, ADRewardItemData& reward) {
  if (Result result = Answer(PROTOCOL_TYPE::R_COMMERCIAL_BOX_REWARD, in); !result.isOK()) return result;
  auto type = AdvertisingData::Type(in.ReadInt32());
  Balances balances = Balances::Read(in);
  int64_t trainingPoint = in.ReadInt64();
  // The count has 64 bits here, but only 32 in the bingo answer.
  reward = {.type = ADRewardItemData::Type::AD,
            .category = ADRewardItemData::ItemCategory::Item,
            .itemUID = in.ReadInt32(),
            .itemCount = in.ReadInt64()};
  bool isEnable = ReadSwitch(in);
  int remainSecond = in.ReadInt32();

  UserBase::Inst().TrainingPoint_Change(static_cast<int>(trainingPoint));
  balances.Apply();
  // Replaces the placement's entry, so that its waiting time starts again from the answer.
  AdManager::Inst().SetTimeLimit(AdManager::ConvertDataTypeToADTimeType(type), isEnable, remainSecond);
  return Result::OK;
}

Result OnSend_R_COMMERCIAL_BINGO_INFO() { return Request(PROTOCOL_TYPE::R_COMMERCIAL_BINGO_INFO); }

Result OnRecv_A_COMMERCIAL_BINGO_INFO(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE::R_COMMERCIAL_BINGO_INFO, in); !result.isOK()) return result;
  // The argument is evaluated before the body of `TakeBoard` runs, so the slots are read ahead of
  // the totals.
  TakeBoard(in, ReadSlots(in));
  return Result::OK;
}

Result OnSend_R_COMMERCIAL_BINGO_SLOT_OPEN(int index) {
  return Request(PROTOCOL_TYPE::R_COMMERCIAL_BINGO_SLOT_OPEN, index);
}

Result OnRecv_A_COMMERCIAL_BINGO_SLOT_OPEN(PacketRead& in, std::vector<ADRewardItemData>& rewards) {
  if (Result result = Answer(PROTOCOL_TYPE::R_COMMERCIAL_BINGO_SLOT_OPEN, in); !result.isOK()) return result;
  rewards = in.ReadList([&] {
    return ADRewardItemData{.isBingoReward = in.ReadByte() == kLineReward,
                            .type = ADRewardItemData::Type::Bingo,
                            .category = in.ReadEnum<ADRewardItemData::ItemCategory, int>(),
                            .itemUID = in.ReadInt32(),
                            .itemCount = in.ReadInt32()};
  });
  // In this answer the balances lie between the slots and the totals, so the slots are kept aside
  // until `TakeBoard` can store both.
  Slots slots = ReadSlots(in);
  Balances balances = Balances::Read(in);
  TakeBoard(in, slots);
  balances.Apply();
  return Result::OK;
}

}  // namespace Net::GProtocol
