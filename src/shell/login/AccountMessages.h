#pragma once

#include "net/Result.h"

class PacketRead;

/// The messages about the account, and the client's one-way notices.
namespace Net::GProtocol {

Result OnSend_R_GAMEACCOUNT_LOGIN(std::string_view userID, std::string_view gameToken, std::string_view VaspUID,
                                  std::string_view versionName, uint8_t buildMarket, std::string_view VaspDID,
                                  std::string_view DeviceName, uint8_t language, int pushOption, bool nightPush,
                                  double deviceTime);
/// With a team the load events follow; without one the login is complete at once, with a count of 0.
Result OnRecv_A_GAMEACCOUNT_LOGIN(PacketRead& in);
/// Whether that result of the login lets the user in, with or without a team.
bool IsLoginAccepted(Result login);
void OnSend_R_GAMEACCOUNT_CHECK();
Result OnRecv_A_GAMEACCOUNT_CHECK(PacketRead& in, bool& isEmergency);
/// The result is the server's reason.
Result OnRecv_E_USER_LOGOUT(PacketRead& in);

Result OnSend_R_TEAMNAME_CHECK(std::string_view teamName);
Result OnRecv_A_TEAMNAME_CHECK(PacketRead& in);
Result OnRecv_A_TEAM_CREATE(PacketRead& in);

Result OnSend_R_USER_DELETE_PREPARE();
Result OnRecv_A_USER_DELETE_PREPARE(PacketRead& in);
Result OnSend_R_USER_DELETE(std::string_view vaspAccountDID, std::string_view vaspAccessToken);
Result OnRecv_A_USER_DELETE(PacketRead& in);

void OnSend_R_USER_CASH_INFO();
Result OnRecv_A_USER_CASH_INFO(PacketRead& in, int64_t& realCash, int64_t& freeCash);

void OnSend_N_UPDATE_USER_LANGUAGE_OPTION(uint8_t language);
void OnSend_N_UPDATE_USER_PUSH_OPTION(int optionType, bool nightPush);
void OnSend_N_GUIDE_UPDATE(int mainScene, int subScene);
/// The first four values.
void OnSend_N_TEAM_POWER_UPDATE(std::span<const int> teamPower);
void OnSend_N_TEAM_ABILITY_FUNCTION_STAT_UPDATE(uint8_t rosterNo, int badgeStatPitcher, int badgeStatBatter);

}  // namespace Net::GProtocol
