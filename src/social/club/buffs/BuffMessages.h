#pragma once

#include "net/Result.h"

class PacketRead;

// The buffs that a member puts into the club's slots.
namespace Net::GProtocol {

enum class BuffChangeRefusal : uint8_t {
  InNoClub = 1,
  NoRight,
  SlotClosed,
  NoneLeft,
  NotUsableNow,
  LevelTooLow,
  UnknownBuff,
  RankOutOfDate
};
Result OnSend_R_CLUB_BUFF_CHANGE_CONFIRM(uint8_t memAuth, uint8_t slotIdx, int buffID, uint8_t useCount);
Result OnRecv_A_CLUB_BUFF_CHANGE_CONFIRM(PacketRead& in);

}  // namespace Net::GProtocol
