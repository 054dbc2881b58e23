#pragma once

#include "net/Result.h"

class PacketRead;

namespace Net {
struct VersusMatchResult;
}

namespace Net::GProtocol {

/// Reads the end of a live match: the result, the reward and the user's standing. Then disconnects from the server.
Result OnRecv_E_MATCH_GAME_RESULT(PacketRead& reader, VersusMatchResult& info);

}  // namespace Net::GProtocol
