#pragma once

#include "net/Result.h"

class PacketRead;

// The messages that close a round of the pennant race, which is one day of games, and the one that closes the race. A
// report fails while games of the round are still open.
namespace Net {
struct SeasonMatchResult;

namespace GProtocol {

Result OnSend_R_SEASON_MATCHEND();
Result OnRecv_A_SEASON_MATCHEND(PacketRead& in, SeasonMatchResult& info);
/// Reports a round in which the user's team has a day off.
Result OnSend_R_SEASON_BREAKTIME();
Result OnRecv_A_SEASON_BREAKTIME(PacketRead& in);
/// Reports the player records of the computer's games whose home team belongs to that league, or of all for league 0.
Result OnSend_N_SEASON_MATCHEND(int league);
Result OnSend_R_SEASON_REWARD();
Result OnRecv_A_SEASON_REWARD(PacketRead& in);

}  // namespace GProtocol
}  // namespace Net
