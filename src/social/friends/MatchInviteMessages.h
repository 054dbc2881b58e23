#pragma once

#include "net/Result.h"

class PacketRead;

// The messages with which the user invites another one to a friendly match.
namespace Net::GProtocol {

enum class FriendlyInviteRefusal : uint8_t {
  Offline = 1,
  InvitedAlready,
  InAMatch,
  /// The host has a ranked match to go back to.
  IsAwaited,
  NoLongerValid = 7,
  NotInvitable
};
/// The name of the user who was invited last.
inline std::string vsUserName;
Result OnSend_R_EXERCISE_INVITE_SEND(int userIndex, const std::string& userName);
Result OnRecv_A_EXERCISE_INVITE_SEND(PacketRead& in);
Result OnSend_R_EXERCISE_INVITE_SEND_CANCEL();
Result OnRecv_A_EXERCISE_INVITE_SEND_CANCEL(PacketRead& in);
Result OnRecv_E_EXERCISE_INVITE_DENY(PacketRead& in);

}  // namespace Net::GProtocol
