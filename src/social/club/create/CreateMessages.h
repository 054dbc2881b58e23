#pragma once

#include "net/Result.h"

class PacketRead;
namespace Club {
struct ClubBase;
}

// Founding a club, and changing what it says of itself.
namespace Net::GProtocol {

Result OnSend_R_CLUB_CREATE(const Club::ClubBase& club);
/// The user is then its manager.
Result OnRecv_A_CLUB_CREATE(PacketRead& in);
Result OnSend_R_CLUB_INFO_CHANGE(uint8_t memberLebel, const Club::ClubBase& club);
Result OnRecv_A_CLUB_INFO_CHANGE(PacketRead& in, int& useCash, int& useMoney);

}  // namespace Net::GProtocol
