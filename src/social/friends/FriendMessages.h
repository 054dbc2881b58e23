#pragma once

#include "net/Result.h"

class PacketRead;
struct FriendData;

// The friend lists.
namespace Net::GProtocol {

Result OnSend_R_FRIEND_REQUEST(const std::string& teamName);
Result OnRecv_A_FRIEND_REQUEST(PacketRead& in, Ptr<FriendData>& record);
Result OnSend_R_FRIEND_DELETE(uint8_t friendDivision, int friendIndex);

}  // namespace Net::GProtocol
