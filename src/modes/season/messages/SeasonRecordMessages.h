#pragma once

#include "net/Result.h"

class PacketRead;

// The messages that load the season's statistics and missions.
namespace Net::GProtocol {

/// The counters of a batter, indexed by `BatterRecord::Type`, or of a pitcher, by `PitcherRecord::Type`. A batter's
/// last three are unused.
using RecordValues = std::array<int, 18>;

/// The user's totals over all seasons.
struct Career {
  RecordValues batting, pitching;
  int wins, losses, draws;
};
Career ReadCareer(PacketRead& in);
void ApplyCareer(const Career& career);

Result OnSend_R_SEASON_RECORD_I();
Result OnRecv_A_SEASON_RECORD_I(PacketRead& in);
Result OnSend_R_SEASON_RECORD_AI();
/// The other clubs' records come in several packets; returns true for the last one.
bool OnRecv_A_SEASON_RECORD_AI(PacketRead& in);
Result OnSend_R_SEASON_MISSION_LIST();
Result OnRecv_A_SEASON_MISSION_LIST(PacketRead& in);

}  // namespace Net::GProtocol
