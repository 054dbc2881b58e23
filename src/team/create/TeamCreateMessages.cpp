#include "team/create/TeamCreateMessages.h"

#include "net/GServer.h"
#include "net/Request.h"

namespace Net::GProtocol {

Result OnSend_R_TEAMNAME_CHECK(std::string_view teamName) {
  return Request(PROTOCOL_TYPE::R_TEAMNAME_CHECK, Trim(teamName));
}
Result OnRecv_A_TEAMNAME_CHECK(PacketRead& in) { return Answer(PROTOCOL_TYPE::R_TEAMNAME_CHECK, in); }

Result OnRecv_A_TEAM_CREATE(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE::R_TEAM_CREATE, in); !result.isOK()) return result;
  GServer::AwaitLoadEvents();
  GServer::KeepTicket(in.ReadInt32());
  return Result::OK;
}

}  // namespace Net::GProtocol
