#pragma once

#include "net/Result.h"

class PacketRead;
class UserCardInfo;
class UserTeamInfo;

// These request another user's team, to show it.
namespace Net::GProtocol {

/// `userIndex` and `userDivision` together identify the user. The first division is 0 in this request.
Result OnSend_R_USER_LINEUP(int userIndex, uint8_t userDivision);
/// If there is no such user, the result's `client()` is 2001.
Result OnRecv_A_USER_LINEUP(PacketRead& in, Ptr<UserTeamInfo>& userTeamInfo);

/// Reads the name, position and growth of one user-created player into his card, which has to be among `cards` already.
void ReadMyPlayerDetails(PacketRead& in, UserCardInfo& cards);

}  // namespace Net::GProtocol
