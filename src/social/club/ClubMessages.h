#pragma once

#include "net/Result.h"

class PacketRead;
struct NetworkResult;
namespace Club {
struct ClubBase;
}

// The way to the club server, and what it and the game server say of the club in any scene.
namespace Net::GProtocol {

/// One club as several answers describe it; what they leave out of the record stays.
void OnRead_ClubDetail(PacketRead& in, Club::ClubBase& club);

/// The user's own club.
Result OnSend_R_CLUB_MYCLUB_INFO(bool isAwaited = true);
Result OnRecv_A_CLUB_MYCLUB_INFO(PacketRead& in);

/// 4: the request waits for the club. Results 0 and 10 both mean that the user is a member now.
Result OnRecv_E_CLUB_JOIN_FINISH(PacketRead& in, int& clubKey);
inline bool HasJoinedClub(Result joinFinish) { return joinFinish.server() == 0 || joinFinish.server() == 10; }

Result OnSend_R_CLUB_CONNECT();
/// Stores the club server's address.
Result OnRecv_A_CLUB_CONNECT(PacketRead& in);
/// To the server of the user's club.
Result OnSend_R_CLUB_USERJOIN();
Result OnRecv_A_CLUB_USERJOIN(PacketRead& in);

Result OnSend_R_CLUB_BUFF_INFO();
Result OnRecv_A_CLUB_BUFF_INFO(PacketRead& in);
Result OnRecv_E_CLUB_BUFF_CHANGE(PacketRead& in);
Result OnRecv_E_CLUB_LEVEL_UP(PacketRead& in);

}  // namespace Net::GProtocol
