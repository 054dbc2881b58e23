/*
 * Sends and receives the messages of the options. Requests that expect an answer go through
 * `Request`, and their receivers name the same request type to match the answer to it; changed
 * settings go out through `Notify`.
 */
#include "menu/options/OptionMessages.h"

#include "net/Request.h"
#include "user/UserBase.h"

namespace Net::GProtocol {

Result OnSend_R_USER_DELETE_PREPARE() { return Request(PROTOCOL_TYPE::R_USER_DELETE_PREPARE); }
Result OnRecv_A_USER_DELETE_PREPARE(PacketRead& in) { return Answer<int>(PROTOCOL_TYPE::R_USER_DELETE_PREPARE, in); }

Result OnSend_R_USER_DELETE(std::string_view vaspAccountDID, std::string_view vaspAccessToken) {
  return Request(PROTOCOL_TYPE::R_USER_DELETE, Ascii{vaspAccountDID}, Ascii{vaspAccessToken});
}

Result OnRecv_A_USER_DELETE(PacketRead& in) { return Answer<int>(PROTOCOL_TYPE::R_USER_DELETE, in); }

void OnSend_R_USER_CASH_INFO() { Request(PROTOCOL_TYPE::R_USER_CASH_INFO); }

Result OnRecv_A_USER_CASH_INFO(PacketRead& in, int64_t& realCash, int64_t& freeCash) {
  Answered(PROTOCOL_TYPE::R_USER_CASH_INFO);
  // The free amount comes first in the packet, against the order of the parameters. Both are
  // 64-bit numbers, so a swap would compile and mix up the amounts.
  in.Into(freeCash, realCash);
  UserBase::Inst().userCashInfo.SetRealCash(realCash);
  UserBase::Inst().userCashInfo.SetFreeCash(freeCash);
  return Result::OK;
}

void OnSend_N_UPDATE_USER_LANGUAGE_OPTION(uint8_t language) {
  Notify(PROTOCOL_TYPE::N_UPDATE_USER_LANGUAGE_OPTION, language);
}

// Only the lowest 8 bits of the flags are sent: bit 7 (128) still arrives, but bit 8 (256) would
// become 0.
void OnSend_N_UPDATE_USER_PUSH_OPTION(int optionType, bool nightPush) {
  Notify(PROTOCOL_TYPE::N_UPDATE_USER_PUSH_OPTION, uint8_t(optionType), nightPush);
}

}  // namespace Net::GProtocol
