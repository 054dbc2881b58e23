#pragma once

#include "modes/season/messages/MatchStartRequest.h"
#include "net/Result.h"

class PacketRead;
namespace Net {
struct SeasonMatchResult;
}

// The messages of the all-star game.
namespace Net::GProtocol {

/// With both rosters; the request's teams and roster do not travel.
Result OnSend_R_SEASON_ALLSTAR_START(const Season::MatchStartRequest& request);
Result OnRecv_A_SEASON_ALLSTAR_START(PacketRead& in);
Result OnSend_R_SEASON_ALLSTAR_END();
Result OnRecv_A_SEASON_ALLSTAR_END(PacketRead& in, SeasonMatchResult& info);
/// Counts the game as held.
Result OnSend_N_SEASON_ALLSTAR_SKIP();

}  // namespace Net::GProtocol
