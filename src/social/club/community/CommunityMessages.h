#pragma once

#include "net/Result.h"

class PacketRead;

// What is said in the user's club.
namespace Net::GProtocol {

Result OnSend_R_CLUB_COMMUNITY_INFO(int clubKey);
/// The notices, the chat and the newest events.
Result OnRecv_A_CLUB_COMMUNITY_INFO(PacketRead& in);

}  // namespace Net::GProtocol
