/*
 * Sends the requests that extend the player or staff inventory and reads the answers to both with
 * one shared function, which stores the new diamond balance and hands the new size to the caller.
 */
#include "team/inventory/InventoryMessages.h"

#include "net/Request.h"
#include "user/Balances.h"

namespace Net::GProtocol {
namespace {

Result ReadExtension(PROTOCOL_TYPE request, PacketRead& in, int& invenCount) {
  // Set first, so that after a failed answer the caller has 0 and not a leftover size.
  invenCount = 0;
  if (Result result = Answer(request, in); !result.isOK()) return result;
  int size = in.ReadInt32();
  int64_t cash = in.ReadInt64();
  invenCount = size;
  ApplyBalance(E_GAME_MONEY::eGM_CASH, cash);
  return Result::OK;
}

}  // namespace

Result OnSend_R_PLAYER_INVENTORY_EXTEND(int invenNum) {
  return Request(PROTOCOL_TYPE::R_PLAYER_INVENTORY_EXTEND, invenNum);
}

Result OnRecv_A_PLAYER_INVENTORY_EXTEND(PacketRead& in, int& invenCount) {
  return ReadExtension(PROTOCOL_TYPE::R_PLAYER_INVENTORY_EXTEND, in, invenCount);
}

Result OnSend_R_STAFF_INVENTORY_EXTEND(int invenNum) {
  return Request(PROTOCOL_TYPE::R_STAFF_INVENTORY_EXTEND, invenNum);
}

Result OnRecv_A_STAFF_INVENTORY_EXTEND(PacketRead& in, int& invenCount) {
  return ReadExtension(PROTOCOL_TYPE::R_STAFF_INVENTORY_EXTEND, in, invenCount);
}

}  // namespace Net::GProtocol
