#pragma once

#include "net/Result.h"

class PacketRead;

/// The messages that open and close a session.
namespace Net::GProtocol {

Result OnSend_R_GAMEACCOUNT_LOGIN(std::string_view userID, std::string_view gameToken, std::string_view VaspUID,
                                  std::string_view versionName, uint8_t buildMarket, std::string_view VaspDID,
                                  std::string_view DeviceName, uint8_t language, int pushOption, bool nightPush,
                                  double deviceTime);
/// If the user has a team, the server then sends their data in the `E_LOAD_...` messages. If not, the login is complete
/// at once, and `GServer::loadDataCount` is 0.
Result OnRecv_A_GAMEACCOUNT_LOGIN(PacketRead& in);
/// True if this result of the login lets the user in, with or without a team.
bool IsLoginAccepted(Result login);
void OnSend_R_GAMEACCOUNT_CHECK();
Result OnRecv_A_GAMEACCOUNT_CHECK(PacketRead& in, bool& isEmergency);
/// Returns why the server has signed the user out.
Result OnRecv_E_USER_LOGOUT(PacketRead& in);

}  // namespace Net::GProtocol
