#pragma once

#include "net/Result.h"

class PacketRead;

// The user's week and his matches, outside a running turn.
namespace Net::GProtocol {

Result OnSend_R_TURNVERSUS_USER_INFO(bool isAwaited = true);
Result OnRecv_A_TURNVERSUS_USER_INFO(PacketRead& in);
/// A week has closed.
Result OnRecv_E_TURNVERSUS_REWARD(PacketRead& in);

/// Reminds the opponent of his turn.
Result OnSend_R_TURNVERSUS_MATCH_PUSH(uint32_t matchIDx, uint8_t inningState);
Result OnRecv_A_TURNVERSUS_MATCH_PUSH(PacketRead& in);

// Both answers bring a whole match, and are `Missing` when a team of it cannot be built.
Result OnSend_R_TURNVERSUS_MATCH_INFO(uint32_t matchIDx);
/// Gives the manager its details.
Result OnRecv_A_TURNVERSUS_MATCH_INFO(PacketRead& in, uint32_t& matchIDx);
/// `btIsMatching` asks for a new opponent; the match id is then 0.
Result OnSend_R_TURNVERSUS_MATCH_PLAY(bool btIsMatching, uint8_t btRosterNo, uint32_t matchIDx);
/// Sets the user's turn up.
Result OnRecv_A_TURNVERSUS_MATCH_PLAY(PacketRead& in, uint32_t& matchIDx);

}  // namespace Net::GProtocol
