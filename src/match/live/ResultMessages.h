#pragma once

#include "net/Result.h"

class PacketRead;

namespace Net {
struct VersusMatchResult;
}

namespace Net::GProtocol {

/// The live-match server's last word: it makes the match's result and reward, moves the user's standing, and hangs up.
Result OnRecv_E_MATCH_GAME_RESULT(PacketRead& reader, VersusMatchResult& info);

}  // namespace Net::GProtocol
