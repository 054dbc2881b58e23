#pragma once

#include "league/MatchTypes.h"
#include "net/Result.h"

class PacketRead;

// Messages for joining a match at the live-match server, and for the match's status until its scene has opened.
namespace Net::GProtocol {

/// Joins the match whose id and server `VersusManager` holds.
Result OnSend_R_USER_JOIN(const std::string& playerID, const std::string& versionName, uint8_t buildMarket,
                          uint8_t versusMode);
/// Sets the match up. If that fails, leaves the match and returns `kCannotJoin`.
Result OnRecv_A_USER_JOIN(PacketRead& reader);
constexpr uint8_t kNoSuchMatch = 1, kCannotJoin = 2;

Result OnRecv_E_PLAYER_STATUS(PacketRead& reader);
Result OnSend_N_MATCH_STATUS(Match::MatchStatus matchStatusType);
Result OnRecv_E_MATCH_STATUS(PacketRead& reader, Match::MatchStatus& status);
Result OnSend_N_MATCH_BUFFITEM();
Result OnSend_N_MATCH_LATENCY(uint32_t uTime);
Result OnRecv_E_MATCH_LATENCY(PacketRead& reader, uint32_t& uTime, uint32_t& uLatencyGap);

}  // namespace Net::GProtocol
