#pragma once

#include "net/Result.h"

class PacketRead;

// The messages of the lobby: about the user's matches, and the points that they earn in a week. While a turn is played,
// `TurnVersusMatchProtocol` reports it.
namespace Net::GProtocol {

Result OnSend_R_TURNVERSUS_USER_INFO(bool isAwaited = true);
Result OnRecv_A_TURNVERSUS_USER_INFO(PacketRead& in);
/// Reads the result of a week that has closed.
Result OnRecv_E_TURNVERSUS_REWARD(PacketRead& in);

/// Reminds the opponent that it is their turn.
Result OnSend_R_TURNVERSUS_MATCH_PUSH(uint32_t matchIDx, uint8_t inningState);
Result OnRecv_A_TURNVERSUS_MATCH_PUSH(PacketRead& in);

// Both answers bring a whole match, and return `Missing` if one of its teams can't be built.
Result OnSend_R_TURNVERSUS_MATCH_INFO(uint32_t matchIDx);
/// Hands the details of the match to `TurnVersusManager`.
Result OnRecv_A_TURNVERSUS_MATCH_INFO(PacketRead& in, uint32_t& matchIDx);
enum class TurnPlayRefusal : uint8_t { TooManyMatches = 2, IsOver = 4, OpponentsTurn, BadRoster };
/// `btIsMatching` asks for a new opponent; `matchIDx` is then 0.
Result OnSend_R_TURNVERSUS_MATCH_PLAY(bool btIsMatching, uint8_t btRosterNo, uint32_t matchIDx);
/// Sets up the match for the user's turn.
Result OnRecv_A_TURNVERSUS_MATCH_PLAY(PacketRead& in, uint32_t& matchIDx);

}  // namespace Net::GProtocol
