#pragma once

#include "net/Result.h"

class PacketRead;
class UserCardInfo;
class UserTeamInfo;

// A look at another user's team.
namespace Net::GProtocol {

/// The division is counted from 0.
Result OnSend_R_USER_LINEUP(int userIndex, uint8_t userDivision);
/// Client code 2001 when there is no such user.
Result OnRecv_A_USER_LINEUP(PacketRead& in, Ptr<UserTeamInfo>& userTeamInfo);

/// One record of name, position and growth, for a user-created player who is among the cards already.
void ReadMyPlayerDetails(PacketRead& in, UserCardInfo& cards);

}  // namespace Net::GProtocol
