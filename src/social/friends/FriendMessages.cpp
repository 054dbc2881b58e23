#include "social/friends/FriendMessages.h"

#include "net/Request.h"
#include "social/friends/FriendManager.h"

namespace Net::GProtocol {

Result OnSend_R_FRIEND_REQUEST(const std::string& teamName) {
  return Request(PROTOCOL_TYPE::R_FRIEND_REQUEST, teamName);
}

Result OnRecv_A_FRIEND_REQUEST(PacketRead& in, Ptr<FriendData>& record) {
  if (Result result = Answer(PROTOCOL_TYPE::R_FRIEND_REQUEST, in); !result.isOK()) return result;
  record = MakePtr<FriendData>();
  record->friendTeamNo = in.ReadByte();
  in.Into(record->friendIndex, record->friendDivision, record->friendName);
  FriendManager::Inst().AddFriend(FriendType::Request, record, true);
  FriendManager::Inst().RemoveFriend(FriendType::Recommend, record->friendIndex);
  return Result::OK;
}

Result OnSend_R_FRIEND_DELETE(uint8_t friendDivision, int friendIndex) {
  return Request(PROTOCOL_TYPE::R_FRIEND_DELETE, friendDivision, friendIndex);
}

}  // namespace Net::GProtocol
