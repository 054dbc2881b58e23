#pragma once

#include "net/Result.h"

class PacketRead;
struct SeasonSetInfo;
enum class SeasonSeries : int;

// The messages that find, create and close a season.
namespace Net::GProtocol {

// Codes that the client itself puts into the result of `OnRecv_A_SEASON_INFO`; the server never sends them.
constexpr uint16_t kNoSeason = 1001, kSeasonIsOver = 1002;

Result OnSend_R_SEASON_INFO();
/// `Failed` if the tables lack the season's level or club.
Result OnRecv_A_SEASON_INFO(PacketRead& in);
Result OnSend_R_SEASON_LIST();
Result OnRecv_A_SEASON_LIST(PacketRead& in);
enum class SeasonStartRefusal : uint8_t { TooEarly = 2 };
Result OnSend_R_SEASON_START(const SeasonSetInfo& setInfo);
Result OnRecv_A_SEASON_START(PacketRead& in);
Result OnSend_R_SEASON_ROUND();
/// The results so far come in several packets; returns true for the last one.
bool OnRecv_A_SEASON_ROUND(PacketRead& in);
Result OnSend_R_SEASON_END();
Result OnRecv_A_SEASON_END(PacketRead& in, SeasonSeries& seriesType);
Result OnSend_R_SEASON_EXIT();
Result OnRecv_A_SEASON_EXIT(PacketRead& in);

}  // namespace Net::GProtocol
