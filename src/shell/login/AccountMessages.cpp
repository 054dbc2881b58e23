#include "shell/login/AccountMessages.h"

#include "app/frame/Config.h"
#include "net/GServer.h"
#include "net/NetworkManager.h"
#include "net/Request.h"
#include "platform/device/Analytics.h"
#include "shell/login/LoadMessages.h"
#include "shell/login/patch/PatchResources.h"
#include "user/UserBase.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;

/// Lets the server see whether the client's tables are current.
std::string TableChecksum() {
  if (!Config::isPatchMode) return "tblcrc32";
  std::optional<ResourcesData> index = PatchResources::ReadLocalData();
  const auto* tables = index ? index->Find("tbl") : nullptr;
  return tables ? tables->crc32.value_or("") : "";
}

void KeepTicket(int tokenKey) {
  NetworkManager& net = NetworkManager::Inst();
  net.UpdateTicket(SERVER_TYPE::GSERVER, net.FindToken(SERVER_TYPE::GSERVER), tokenKey);
}

/// Held until the user is logged in, so that the watchdog notices a load event that never comes. The request has a lock
/// of its own, as its answer may be the one that is missing.
void AwaitLoadEvents() { Packet::Lock(E_LOAD_GAMEINFO); }

// An accepted login has two results for either case.
bool HasTeam(Result login) { return login.code == 0 || login.code == 77; }
bool NeedsTeam(Result login) { return login.code == 1 || login.code == 78; }

/// What was asked will not be answered any more, and must not cover the server's reason with a complaint.
void HangUp() {
  for (SERVER_TYPE type : kServerTypes) NetworkManager::Inst().Disconnect(type);
  Packet::UnlockAll();
  Packet::UnlockAllAX();
}

}  // namespace

Result OnSend_R_GAMEACCOUNT_LOGIN(std::string_view userID, std::string_view gameToken, std::string_view VaspUID,
                                  std::string_view versionName, uint8_t buildMarket, std::string_view VaspDID,
                                  std::string_view DeviceName, uint8_t language, int pushOption, bool nightPush,
                                  double deviceTime) {
  return Request(R_GAMEACCOUNT_LOGIN, Ascii{userID}, Ascii{gameToken}, Ascii{VaspUID}, Ascii{versionName}, buildMarket,
                 Ascii{VaspDID}, Ascii{DeviceName}, Ascii{Brackwood::Analytics::ClientIP()}, language,
                 uint8_t(pushOption), nightPush, deviceTime, Ascii{TableChecksum()});
}

bool IsLoginAccepted(Result login) { return HasTeam(login) || NeedsTeam(login); }

Result OnRecv_A_GAMEACCOUNT_LOGIN(PacketRead& in) {
  Result result = Answer(R_GAMEACCOUNT_LOGIN, in);
  if (!IsLoginAccepted(result)) {
    HangUp();
    return result;
  }
  int tokenKey;
  std::string address;
  uint16_t port;
  in.Into(tokenKey, address, port);

  NetworkManager::Inst().UpdateAddress(SERVER_TYPE::GSERVER, address, port);
  KeepTicket(tokenKey);
  if (HasTeam(result)) {
    AwaitLoadEvents();
  } else {
    GServer::OnLogin(true);
    GServer::OnLoadDataCount(0);
  }
  return result;
}

void OnSend_R_GAMEACCOUNT_CHECK() { Request(R_GAMEACCOUNT_CHECK); }

Result OnRecv_A_GAMEACCOUNT_CHECK(PacketRead& in, bool& isEmergency) {
  Answered(R_GAMEACCOUNT_CHECK);
  isEmergency = in.ReadByte() == 1;
  return Result::OK;
}

Result OnRecv_E_USER_LOGOUT(PacketRead& in) {
  Result reason(in.ReadByte());
  HangUp();
  return reason;
}

Result OnSend_R_TEAMNAME_CHECK(std::string_view teamName) { return Request(R_TEAMNAME_CHECK, Trim(teamName)); }
Result OnRecv_A_TEAMNAME_CHECK(PacketRead& in) { return Answer(R_TEAMNAME_CHECK, in); }

Result OnRecv_A_TEAM_CREATE(PacketRead& in) {
  if (Result result = Answer(R_TEAM_CREATE, in); !result.isOK()) return result;
  AwaitLoadEvents();
  KeepTicket(in.ReadInt32());
  return Result::OK;
}

Result OnSend_R_USER_DELETE_PREPARE() { return Request(R_USER_DELETE_PREPARE); }
Result OnRecv_A_USER_DELETE_PREPARE(PacketRead& in) { return Answer<int>(R_USER_DELETE_PREPARE, in); }

Result OnSend_R_USER_DELETE(std::string_view vaspAccountDID, std::string_view vaspAccessToken) {
  return Request(R_USER_DELETE, Ascii{vaspAccountDID}, Ascii{vaspAccessToken});
}

Result OnRecv_A_USER_DELETE(PacketRead& in) { return Answer<int>(R_USER_DELETE, in); }

void OnSend_R_USER_CASH_INFO() { Request(R_USER_CASH_INFO); }

Result OnRecv_A_USER_CASH_INFO(PacketRead& in, int64_t& realCash, int64_t& freeCash) {
  Answered(R_USER_CASH_INFO);
  in.Into(freeCash, realCash);
  UserBase::Inst().userCashInfo.SetRealCash(realCash);
  UserBase::Inst().userCashInfo.SetFreeCash(freeCash);
  return Result::OK;
}

void OnSend_N_UPDATE_USER_LANGUAGE_OPTION(uint8_t language) { Notify(N_UPDATE_USER_LANGUAGE_OPTION, language); }

void OnSend_N_UPDATE_USER_PUSH_OPTION(int optionType, bool nightPush) {
  Notify(N_UPDATE_USER_PUSH_OPTION, uint8_t(optionType), nightPush);
}

void OnSend_N_GUIDE_UPDATE(int mainScene, int subScene) { Notify(N_GUIDE_UPDATE, mainScene, subScene); }

void OnSend_N_TEAM_POWER_UPDATE(std::span<const int> teamPower) {
  Notify(N_TEAM_POWER_UPDATE, At(teamPower, 0), At(teamPower, 1), At(teamPower, 2), At(teamPower, 3));
}

void OnSend_N_TEAM_ABILITY_FUNCTION_STAT_UPDATE(uint8_t rosterNo, int badgeStatPitcher, int badgeStatBatter) {
  Notify(N_TEAM_ABILITY_FUNCTION_STAT_UPDATE, rosterNo, badgeStatPitcher, badgeStatBatter);
}

}  // namespace Net::GProtocol
