#pragma once

#include "match/core/MatchTypes.h"
#include "net/Result.h"

class PacketRead;

// Joining a match at the live-match server, and its status until the match scene takes over.
namespace Net::GProtocol {

/// The match is the one that the versus manager was told of.
Result OnSend_R_USER_JOIN(const std::string& playerID, const std::string& versionName, uint8_t buildMarket,
                          uint8_t versusMode);
/// Sets the match up. One that cannot be played is left, and counts as refused with `kCannotJoin`.
Result OnRecv_A_USER_JOIN(PacketRead& reader);
constexpr uint8_t kNoSuchMatch = 1, kCannotJoin = 2;

Result OnRecv_E_PLAYER_STATUS(PacketRead& reader);
Result OnSend_N_MATCH_STATUS(Match::MatchStatus matchStatusType);
Result OnRecv_E_MATCH_STATUS(PacketRead& reader, Match::MatchStatus& status);
Result OnSend_N_MATCH_BUFFITEM();
Result OnSend_N_MATCH_LATENCY(uint32_t uTime);
Result OnRecv_E_MATCH_LATENCY(PacketRead& reader, uint32_t& uTime, uint32_t& uLatencyGap);

}  // namespace Net::GProtocol
