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
/// Looks for a user; the answer has the name as the server writes it.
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
/// Says in a box why the user's friend request has failed.
void RefuseFriendRequest(Result result);

// These accept or deny a request that came from another user.
Result OnSend_R_FRIEND_CONFIRM(const FriendData& user);
Result OnRecv_A_FRIEND_CONFIRM(PacketRead& in, Ptr<FriendData>& record);
Result OnSend_R_FRIEND_REQUEST_DENY(const FriendData& user);
Result OnRecv_A_FRIEND_REQUEST_DENY(PacketRead& in, Ptr<FriendData>& record);

/// Withdraws a request that the user has sent.
Result OnSend_R_FRIEND_REQUEST_CANCEL(const FriendData& user);
Result OnRecv_A_FRIEND_REQUEST_CANCEL(PacketRead& in, Ptr<FriendData>& record);

Result OnSend_R_FRIEND_DELETE(uint8_t friendDivision, int friendIndex);
/// `record` is null if the other user was not in the list of friends.
Result OnRecv_A_FRIEND_DELETE(PacketRead& in, Ptr<FriendData>& record);

// In the names of these messages, "mileage" means a gift. Nothing is sent for an empty list.
Result OnSend_R_FRIEND_SEND_MILEAGE(const std::vector<Ptr<FriendData>>& friends);
Result OnRecv_A_FRIEND_SEND_MILEAGE(PacketRead& in, FriendsGiftInfo& giftInfo);
Result OnSend_R_FRIEND_RECV_MILEAGE(const std::vector<Ptr<FriendData>>& friends);
/// Fails with `Missing` if the answer contains no gift.
Result OnRecv_A_FRIEND_RECV_MILEAGE(PacketRead& in, FriendsGiftInfo& giftInfo);

}  // namespace Net::GProtocol
