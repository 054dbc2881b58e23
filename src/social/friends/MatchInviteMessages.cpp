#include "social/friends/MatchInviteMessages.h"

#include "net/Request.h"

namespace Net::GProtocol {

using enum PROTOCOL_TYPE;

Result OnSend_R_EXERCISE_INVITE_SEND(int userIndex, const std::string& userName) {
  Result sent = Request(R_EXERCISE_INVITE_SEND, userIndex);
  if (sent.isOK()) vsUserName = userName;
  return sent;
}
Result OnRecv_A_EXERCISE_INVITE_SEND(PacketRead& in) { return Answer(R_EXERCISE_INVITE_SEND, in); }
Result OnSend_R_EXERCISE_INVITE_SEND_CANCEL() { return Request(R_EXERCISE_INVITE_SEND_CANCEL); }
Result OnRecv_A_EXERCISE_INVITE_SEND_CANCEL(PacketRead& in) { return Answer(R_EXERCISE_INVITE_SEND_CANCEL, in); }
Result OnRecv_E_EXERCISE_INVITE_DENY(PacketRead& in) { return Result(in.ReadByte()); }

}  // namespace Net::GProtocol
