/*
 * Asks the server to put a buff into one of the club's slots and, once it agrees, updates the slot
 * and the number left in ClubManager's buffs. A refusal changes nothing there.
 */
#include "social/club/buffs/BuffMessages.h"

#include "net/Request.h"
#include "social/club/ClubManager.h"
#include "user/items/ClubBuffTBL.h"

namespace Net::GProtocol {

Result OnSend_R_CLUB_BUFF_CHANGE_CONFIRM(uint8_t memAuth, uint8_t slotIdx, int buffID, uint8_t useCount) {
  return Request(PROTOCOL_TYPE_CX::R_CLUB_BUFF_CHANGE_CONFIRM, memAuth, slotIdx, buffID, useCount);
}

Result OnRecv_A_CLUB_BUFF_CHANGE_CONFIRM(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE_CX::R_CLUB_BUFF_CHANGE_CONFIRM, in); !result.isOK()) return result;
  uint8_t slot;
  int buffID, seconds, left;
  in.Into(slot, buffID, seconds, left);
  Club::Buffs& buffs = ClubManager::Inst().buffs();
  buffs.Equip(slot, buffID, seconds);
  for (Club::BuffUserData& buff : buffs.lstBuff) {
    // The server sends the number left, which replaces the old count instead of being subtracted
    // from it.
    if (buff.data->uID == buffID) buff.count = left;
  }
  buffs.SetBuffEmptyList();
  return Result::OK;
}

}  // namespace Net::GProtocol
