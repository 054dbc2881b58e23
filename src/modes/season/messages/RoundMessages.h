#pragma once

#include "net/Result.h"

class PacketRead;

// These messages report a round of the pennant race once it is over; `R_SEASON_REWARD` ends the whole race. Reporting a
// round fails while one of its games is still open.
namespace Net {
struct SeasonMatchResult;

namespace GProtocol {

Result OnSend_R_SEASON_MATCHEND();
Result OnRecv_A_SEASON_MATCHEND(PacketRead& in, SeasonMatchResult& info);
/// Reports a round in which the user's team has a day off.
Result OnSend_R_SEASON_BREAKTIME();
Result OnRecv_A_SEASON_BREAKTIME(PacketRead& in);
/// Reports the players' records from the games without the user. With league 0 these are all such games, otherwise
/// those whose home team plays in the given league.
Result OnSend_N_SEASON_MATCHEND(int league);
Result OnSend_R_SEASON_REWARD();
Result OnRecv_A_SEASON_REWARD(PacketRead& in);

}  // namespace GProtocol
}  // namespace Net
