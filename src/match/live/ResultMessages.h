#pragma once

#include "net/Result.h"

class PacketRead;

namespace Net {
struct VersusMatchResult;
}

namespace Net::GProtocol {

/// Reads the last message of a live match: sets the result, the reward and the user's standing, and closes the
/// connection.
Result OnRecv_E_MATCH_GAME_RESULT(PacketRead& reader, VersusMatchResult& info);

}  // namespace Net::GProtocol
