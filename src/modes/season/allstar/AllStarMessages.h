#pragma once

#include "modes/season/messages/MatchStartRequest.h"
#include "net/Result.h"

class PacketRead;
namespace Net {
struct SeasonMatchResult;
}

// The messages of the all-star game.
namespace Net::GProtocol {

/// Sends both rosters as `AllStarFactory` has picked them; the request's own teams and roster are not sent.
Result OnSend_R_SEASON_ALLSTAR_START(const Season::MatchStartRequest& request);
Result OnRecv_A_SEASON_ALLSTAR_START(PacketRead& in);
Result OnSend_R_SEASON_ALLSTAR_END();
Result OnRecv_A_SEASON_ALLSTAR_END(PacketRead& in, SeasonMatchResult& info);
/// Tells the server to treat the all-star game as played.
Result OnSend_N_SEASON_ALLSTAR_SKIP();

}  // namespace Net::GProtocol
