#pragma once

#include "net/Result.h"

class PacketRead;
struct FriendData;

namespace Net {
struct FriendsGiftInfo;
}

// The friend lists, and the gifts that friends exchange.
namespace Net::GProtocol {

Result OnSend_R_FRIEND_LIST(bool isAwaited = true);
Result OnRecv_A_FRIEND_LIST(PacketRead& in);

enum class FriendSearchRefusal : uint8_t { NoSuchTeam = 1, OwnTeam };
/// Finds out how the server writes the name.
Result OnSend_R_FRIEND_SEARCH(const std::string& name);
Result OnRecv_A_FRIEND_SEARCH(PacketRead& in, std::string& name);

enum class FriendRefusal : uint8_t {
  NoSuchTeam = 1,
  OwnTeam,
  FriendsAlready,
  AskedAlready,
  HasAskedYou,
  ListFull,
  TheirListFull,
  TooManySent,
  TooManyReceived
};
Result OnSend_R_FRIEND_REQUEST(const std::string& teamName);
Result OnRecv_A_FRIEND_REQUEST(PacketRead& in, Ptr<FriendData>& record);
/// Says in a box why that user cannot be asked.
void RefuseFriendRequest(Result result);

// Of a request that came.
Result OnSend_R_FRIEND_CONFIRM(const FriendData& user);
Result OnRecv_A_FRIEND_CONFIRM(PacketRead& in, Ptr<FriendData>& record);
Result OnSend_R_FRIEND_REQUEST_DENY(const FriendData& user);
Result OnRecv_A_FRIEND_REQUEST_DENY(PacketRead& in, Ptr<FriendData>& record);

/// Of a request that was sent.
Result OnSend_R_FRIEND_REQUEST_CANCEL(const FriendData& user);
Result OnRecv_A_FRIEND_REQUEST_CANCEL(PacketRead& in, Ptr<FriendData>& record);

Result OnSend_R_FRIEND_DELETE(uint8_t friendDivision, int friendIndex);
/// The record is empty for somebody who was no friend here.
Result OnRecv_A_FRIEND_DELETE(PacketRead& in, Ptr<FriendData>& record);

// Gifts travel as mileage. For nobody nothing is sent.
Result OnSend_R_FRIEND_SEND_MILEAGE(const std::vector<Ptr<FriendData>>& friends);
Result OnRecv_A_FRIEND_SEND_MILEAGE(PacketRead& in, FriendsGiftInfo& giftInfo);
Result OnSend_R_FRIEND_RECV_MILEAGE(const std::vector<Ptr<FriendData>>& friends);
/// `Missing` when no gift came.
Result OnRecv_A_FRIEND_RECV_MILEAGE(PacketRead& in, FriendsGiftInfo& giftInfo);

}  // namespace Net::GProtocol
