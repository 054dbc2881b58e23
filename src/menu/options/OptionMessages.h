#pragma once

#include "net/Result.h"

class PacketRead;

/// Deletes the user's account, asks how many diamonds were paid for and how many were free, and reports changed
/// settings.
namespace Net::GProtocol {

enum class UserDeleteRefusal : int { StillInClub = 1 };
Result OnSend_R_USER_DELETE_PREPARE();
Result OnRecv_A_USER_DELETE_PREPARE(PacketRead& in);
Result OnSend_R_USER_DELETE(std::string_view vaspAccountDID, std::string_view vaspAccessToken);
Result OnRecv_A_USER_DELETE(PacketRead& in);

void OnSend_R_USER_CASH_INFO();
Result OnRecv_A_USER_CASH_INFO(PacketRead& in, int64_t& realCash, int64_t& freeCash);

void OnSend_N_UPDATE_USER_LANGUAGE_OPTION(uint8_t language);
void OnSend_N_UPDATE_USER_PUSH_OPTION(int optionType, bool nightPush);

}  // namespace Net::GProtocol
