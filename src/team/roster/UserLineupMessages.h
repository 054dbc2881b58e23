#pragma once

#include "net/Result.h"

class PacketRead;
class UserCardInfo;
class UserTeamInfo;

// These request another user's team, to show it.
namespace Net::GProtocol {

/// `userDivision` counts from 0.
Result OnSend_R_USER_LINEUP(int userIndex, uint8_t userDivision);
/// Gives client code 2001 if there is no such user.
Result OnRecv_A_USER_LINEUP(PacketRead& in, Ptr<UserTeamInfo>& userTeamInfo);

/// Reads name, position and growth of one user-created player, who is among the cards already.
void ReadMyPlayerDetails(PacketRead& in, UserCardInfo& cards);

}  // namespace Net::GProtocol
