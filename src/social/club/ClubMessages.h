#pragma once

#include "net/Result.h"

class PacketRead;

// The way to the club server, and what it and the game server say of the club in any scene.
namespace Net::GProtocol {

/// Results 0 and 10 both mean that the user is a member now.
Result OnRecv_E_CLUB_JOIN_FINISH(PacketRead& in);
inline bool HasJoinedClub(Result joinFinish) { return joinFinish.server() == 0 || joinFinish.server() == 10; }
Result OnRecv_E_CLUB_EXPELLED(PacketRead& in);

Result OnSend_R_CLUB_CONNECT();
/// Stores the club server's address.
Result OnRecv_A_CLUB_CONNECT(PacketRead& in);
Result OnSend_R_CLUB_USERJOIN(const std::string& playerID, const std::string& versionName, uint8_t buildMarket,
                              int clubKey);
Result OnRecv_A_CLUB_USERJOIN(PacketRead& in);

Result OnSend_R_CLUB_BUFF_INFO();
Result OnRecv_A_CLUB_BUFF_INFO(PacketRead& in);
Result OnRecv_E_CLUB_BUFF_CHANGE(PacketRead& in);
Result OnRecv_E_CLUB_LEVEL_UP(PacketRead& in);
/// The entry becomes the community's main feed.
Result OnRecv_E_CLUB_NEWSFEED(PacketRead& in);

}  // namespace Net::GProtocol
