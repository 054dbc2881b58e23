#include "shell/login/AccountMessages.h"

#include "app/frame/Config.h"
#include "net/GServer.h"
#include "net/NetworkManager.h"
#include "net/Request.h"
#include "platform/device/Analytics.h"
#include "shell/login/LoadMessages.h"
#include "shell/login/patch/PatchResources.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;

/// Tells the server by a checksum which tables the client has.
std::string TableChecksum() {
  if (!Config::isPatchMode) return "tblcrc32";
  std::optional<ResourcesData> index = PatchResources::ReadLocalData();
  const auto* tables = index ? index->Find("tbl") : nullptr;
  return tables ? tables->crc32.value_or("") : "";
}

// Four results of a login let the user in: two mean that they have a team, and two that they still need one.
bool HasTeam(Result login) { return login.code == 0 || login.code == 77; }
bool NeedsTeam(Result login) { return login.code == 1 || login.code == 78; }

/// Ends every connection, and forgets the requests that still wait for an answer. Otherwise a message about them would
/// cover the reason that the server has given.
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
  GServer::KeepTicket(tokenKey);
  if (HasTeam(result)) {
    GServer::AwaitLoadEvents();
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

}  // namespace Net::GProtocol
