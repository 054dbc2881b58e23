#pragma once

#include "net/Result.h"

class PacketRead;

// Invitations to a friendly match, and its room.
namespace Net::GProtocol {

Result OnSend_R_EXERCISE_INVITE_SEND(int friendKey);
Result OnRecv_A_EXERCISE_INVITE_SEND(PacketRead& in);
Result OnSend_R_EXERCISE_INVITE_SEND_CANCEL();
Result OnRecv_A_EXERCISE_INVITE_SEND_CANCEL(PacketRead& in);
Result OnRecv_E_EXERCISE_INVITE_DENY(PacketRead& in);

Result OnRecv_E_EXERCISE_INVITE(PacketRead& in);
// Without an invitation these two send nothing and give client code 2001.
Result OnSend_R_EXERCISE_INVITE_JOIN(int playRosterNo);
Result OnSend_N_EXERCISE_INVITE_DENY();
Result OnRecv_A_EXERCISE_INVITE_JOIN(PacketRead& in);

Result OnRecv_E_EXERCISE_INFO(PacketRead& in);

}  // namespace Net::GProtocol
