#include "social/missions/lobby/LobbyMessages.h"

#include "net/Request.h"

namespace Net::GProtocol {

// This request is named like an answer.
Result OnSend_A_MISSION_LOBBY_INFO() { return Request(PROTOCOL_TYPE::R_MISSION_LOBBY_INFO); }

Result OnRecv_A_MISSION_LOBBY_INFO(PacketRead& in, MissionLobbyInfo& info) {
  Answered(PROTOCOL_TYPE::R_MISSION_LOBBY_INFO);
  info = {.daily = in.ReadInt16(), .achievement = in.ReadInt16(), .collection = in.ReadInt16()};
  return Result::OK;
}

}  // namespace Net::GProtocol
