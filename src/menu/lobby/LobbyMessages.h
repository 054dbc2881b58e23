#pragma once

#include "net/Result.h"

class PacketRead;
namespace Net {
struct GameModeLobbyInfo;
}

namespace Net::GProtocol {

Result OnSend_R_GAMEMODE_LOBBY_INFO(bool isExistSeasonData);
/// Fills `info`, but gives the season's part to the season manager, and the number of the challenge season to the
/// challenge manager.
Result OnRecv_A_GAMEMODE_LOBBY_INFO(PacketRead& in, GameModeLobbyInfo& info);

enum class RemoveLimitRefusal : uint8_t { NothingToLift = 1, TooFewItems = 3 };
/// Spends items to end the wait for a new season.
Result OnSend_R_SEASON_REMOVE_LIMIT();
Result OnRecv_A_SEASON_REMOVE_LIMIT(PacketRead& in);

}  // namespace Net::GProtocol
