#pragma once

#include "net/Result.h"

class PacketRead;

namespace Net::GProtocol {

/// How many missions, levels of achievements and themes of the collection book the user has completed. A theme is a
/// list of players whose cards the user collects.
struct MissionLobbyInfo {
  int daily = 0, achievement = 0, collection = 0;
};

Result OnSend_A_MISSION_LOBBY_INFO();
Result OnRecv_A_MISSION_LOBBY_INFO(PacketRead& in, MissionLobbyInfo& info);

}  // namespace Net::GProtocol
