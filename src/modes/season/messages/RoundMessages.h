#pragma once

#include "net/Result.h"

class PacketRead;

// The reports that close a round of the pennant race, and the race itself. A round that is not over is not reported.
namespace Net {
struct SeasonMatchResult;

namespace GProtocol {

Result OnSend_R_SEASON_MATCHEND();
Result OnRecv_A_SEASON_MATCHEND(PacketRead& in, SeasonMatchResult& info);
/// For a round in which the user's team rests.
Result OnSend_R_SEASON_BREAKTIME();
Result OnRecv_A_SEASON_BREAKTIME(PacketRead& in);
/// The lines of the computer's games whose home team is of that league, or for 0 of all.
Result OnSend_N_SEASON_MATCHEND(int league);
Result OnSend_R_SEASON_REWARD();
Result OnRecv_A_SEASON_REWARD(PacketRead& in);

}  // namespace GProtocol
}  // namespace Net
