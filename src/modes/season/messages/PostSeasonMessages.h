#pragma once

#include "net/Result.h"

class PacketRead;
enum class SeasonSeries : int;

// The seeds, the reports and the reward of the post-season.
namespace Net {
struct SeasonMatchResult;

namespace GProtocol {

Result OnSend_R_SEASON_POSTSEASON_INFO();
/// Builds the bracket and enters the games that have been played; `Failed` when there is no bracket.
Result OnRecv_A_SEASON_POSTSEASON_INFO(PacketRead& in);
/// Reports the games that the client has decided by itself, because the user has none left in this stage of the
/// post-season. They begin with the round `sendStartRoundIndex`.
Result OnSend_R_SEASON_POSTSEASON_SIMULATION(SeasonSeries seriesType, int sendStartRoundIndex);
Result OnRecv_A_SEASON_POSTSEASON_SIMULATION(PacketRead& in);
Result OnSend_R_SEASON_POSTSEASON_MATCHEND();
Result OnRecv_A_SEASON_POSTSEASON_MATCHEND(PacketRead& in, SeasonMatchResult& info);
Result OnSend_R_SEASON_POSTSEASON_REWARD();
Result OnRecv_A_SEASON_POSTSEASON_REWARD(PacketRead& in);

}  // namespace GProtocol
}  // namespace Net
