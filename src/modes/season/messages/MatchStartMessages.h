#pragma once

#include "modes/season/messages/MatchStartRequest.h"
#include "net/Result.h"

class PacketRead;

// The messages that start a game of the user, or load the one that was interrupted.
namespace Net::GProtocol {

/// Why the server refuses to start a season game of any kind.
enum class MatchStartRefusal : uint8_t { NoTicket = 3 };
// The requests fail while a game is in progress. The answers fail if the new game cannot be set up.
Result OnSend_R_SEASON_MATCHSTART(const Season::MatchStartRequest& request);
Result OnRecv_A_SEASON_MATCHSTART(PacketRead& in);
Result OnSend_R_SEASON_POSTSEASON_MATCHSTART(const Season::MatchStartRequest& request);
Result OnRecv_A_SEASON_POSTSEASON_MATCHSTART(PacketRead& in);

/// The interrupted game had already ended; only its report is missing.
constexpr Result kGameHasEnded{0, 1001};
Result OnSend_R_SEASON_ONGAME_LOAD();
Result OnRecv_A_SEASON_ONGAME_LOAD(PacketRead& in);

}  // namespace Net::GProtocol
