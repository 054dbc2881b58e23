#pragma once

#include "net/Result.h"

class PacketRead;

// Tells the server of invitations through Facebook and the publisher's platform, and reads what it has on record.
namespace Net::GProtocol {

Result OnSend_R_FACEBOOK_USER_INFO();
Result OnRecv_A_FACEBOOK_USER_INFO(PacketRead& in);
/// Tells the server the id of the user's Facebook account, and the ids of their friends there or of the people whom
/// they have just invited. Sends at most 200 ids.
Result OnSend_R_FACEBOOK_UPDATE(const std::string& facebookUID, std::vector<std::string> inviteFriend);
Result OnRecv_A_FACEBOOK_USER_UPDATE(PacketRead& in);

Result OnSend_R_FRIEND_VASP_INFO();
Result OnRecv_A_FRIEND_VASP_INFO(PacketRead& in);
/// Asks whether the person may be invited. The publisher's platform then sends the invitation itself.
Result OnSend_R_FRIEND_VASP_PRE_INVITE(const std::string& vaspUID);
Result OnRecv_A_FRIEND_VASP_PRE_INVITE(PacketRead& in);
enum class InviteResult : uint8_t { Invited, EnoughToday, EnoughInAll, InvitedAlready };
/// Reports that the person was invited.
Result OnSend_R_FRIEND_VASP_INVITE(const std::string& vaspUID);
Result OnRecv_A_FRIEND_VASP_INVITE(PacketRead& in);

}  // namespace Net::GProtocol
