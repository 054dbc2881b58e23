#pragma once

#include "net/Result.h"

class PacketRead;

// The standing of the clubs in the club war, and its rewards.
namespace Net::GProtocol {

enum class WarRefusal : uint8_t { NothingNew = 1, ClaimedBefore, OutOfOrder = 255 };
Result OnSend_R_CLUB_BATTLE_INFO(int clubKey);
/// `canClaim` becomes true if the user can claim the reward of a finished season.
Result OnRecv_A_CLUB_BATTLE_INFO(PacketRead& in, bool& canClaim);
Result OnSend_R_CLUB_BATTLE_REWARD();
Result OnRecv_A_CLUB_BATTLE_REWARD(PacketRead& in);

}  // namespace Net::GProtocol
