#include "social/friends/invitations/InviteMessages.h"

#include "net/Request.h"
#include "social/friends/FriendInviteManager.h"

namespace Net::GProtocol {

using enum PROTOCOL_TYPE;

static FriendInviteManager& Invitations() { return FriendInviteManager::Inst(); }

Result OnSend_R_FACEBOOK_USER_INFO() { return Request(R_FACEBOOK_USER_INFO); }

Result OnRecv_A_FACEBOOK_USER_INFO(PacketRead& in) {
  Answered(R_FACEBOOK_USER_INFO);
  std::string accountID = in.ReadStringA();
  Invitations().fbInviteSuccessCnt = in.ReadInt32();
  Invitations().Set_FB_AccountID(accountID);
  return Result::OK;
}

Result OnSend_R_FACEBOOK_UPDATE(const std::string& facebookUID, std::vector<std::string> inviteFriend) {
  constexpr size_t kMost = 200;
  inviteFriend.resize(std::min(inviteFriend.size(), kMost));
  return Request(
      R_FACEBOOK_USER_UPDATE, Ascii{facebookUID},
      Counted<uint8_t>(inviteFriend, [](PacketWriter& out, const std::string& id) { out.Write(Ascii{id}); }));
}

Result OnRecv_A_FACEBOOK_USER_UPDATE(PacketRead& in) { return Answer(R_FACEBOOK_USER_UPDATE, in); }

Result OnSend_R_FRIEND_VASP_INFO() { return Request(R_FRIEND_VASP_INFO); }

Result OnRecv_A_FRIEND_VASP_INFO(PacketRead& in) {
  Answered(R_FRIEND_VASP_INFO);
  in.Into(Invitations().vaspDailyInviteCnt, Invitations().vaspTotalInviteCnt);
  return Result::OK;
}

Result OnSend_R_FRIEND_VASP_PRE_INVITE(const std::string& vaspUID) {
  Result result = Request(R_FRIEND_VASP_PRE_INVITE, Ascii{vaspUID});
  if (result.isOK()) Invitations().vaspAccountUID = vaspUID;
  return result;
}

Result OnRecv_A_FRIEND_VASP_PRE_INVITE(PacketRead& in) { return Answer(R_FRIEND_VASP_PRE_INVITE, in); }

Result OnSend_R_FRIEND_VASP_INVITE(const std::string& vaspUID) { return Request(R_FRIEND_VASP_INVITE, Ascii{vaspUID}); }

Result OnRecv_A_FRIEND_VASP_INVITE(PacketRead& in) {
  // The answer contains the counts even if the server refuses.
  Result result = Answer(R_FRIEND_VASP_INVITE, in);
  in.ReadStringA();
  int today = in.ReadInt32(), inAll = in.ReadInt32();
  in.ReadInt32();
  Invitations().vaspDailyInviteCnt = today;
  Invitations().vaspTotalInviteCnt = inAll;
  return result;
}

}  // namespace Net::GProtocol
