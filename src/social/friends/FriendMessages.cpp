#include "social/friends/FriendMessages.h"

#include "net/Refuse.h"
#include "net/Request.h"
#include "social/friends/FriendManager.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;

/// A flag is set only if its byte is exactly 1.
bool ReadFlag(PacketRead& in) { return in.ReadByte() == 1; }

void ReadIdentity(PacketRead& in, FriendData& user) {
  user.friendTeamNo = in.ReadByte();
  in.Into(user.friendIndex, user.friendDivision, user.friendName);
}

/// Reads when the user was last online and to which club they belong. The other fields are skipped, as no screen shows
/// them.
void ReadPresence(PacketRead& in, FriendData& user) {
  user.elapsedLoginTime = in.ReadInt32();
  user.isOnline = ReadFlag(in);
  user.clubKey = in.ReadInt32();
  in.ReadString();
  in.ReadInt32();
}

Ptr<FriendData> ReadFriend(PacketRead& in, bool withGifts) {
  auto user = MakePtr<FriendData>();
  user->regIndex = in.ReadInt32();
  ReadIdentity(in, *user);
  user->nation = in.ReadByte();
  if (withGifts) {
    user->isSendOK = ReadFlag(in);
    user->isRecvOK = ReadFlag(in);
  }
  ReadPresence(in, *user);
  return user;
}

Ptr<FriendData> ReadStranger(PacketRead& in) {
  auto user = MakePtr<FriendData>();
  ReadIdentity(in, *user);
  user->nation = in.ReadByte();
  return user;
}

Result ReadRemoval(PROTOCOL_TYPE request, PacketRead& in, FriendType type, Ptr<FriendData>& record) {
  Result result = Answer(request, in);
  if (result.isOK()) record = FriendManager::Inst().RemoveFriend(type, in.ReadInt32());
  return result;
}

Result RequestGifts(PROTOCOL_TYPE request, const std::vector<Ptr<FriendData>>& friends) {
  constexpr Result kNobody{0, 2001};
  if (friends.empty()) return kNobody;
  return Request(request, Counted<uint8_t>(friends, [](PacketWriter& out, const Ptr<FriendData>& user) {
                   out.Write(user->friendIndex, user->friendDivision);
                 }));
}

/// Reads with whom a gift was exchanged, and clears `flag` for those friends.
Result ReadGifts(PROTOCOL_TYPE request, PacketRead& in, bool FriendData::* flag, FriendsGiftInfo& giftInfo) {
  giftInfo = {};
  if (Result result = Answer(request, in); !result.isOK()) return result;
  std::vector<int> exchanged;
  for (int left = in.ReadCount(); left > 0; --left) {
    bool isDone = in.ReadByte() == 0;
    int friendIndex = in.ReadInt32();
    if (isDone) exchanged.push_back(friendIndex);
  }
  giftInfo.giftCount = in.ReadByte();
  for (int friendIndex : exchanged) {
    Ptr<FriendData> user = FriendManager::Inst().GetFriend(FriendType::Accept, friendIndex);
    if (!user) continue;
    (*user).*flag = false;
    giftInfo.friends.push_back(user);
  }
  return Result::OK;
}

}  // namespace

Result OnSend_R_FRIEND_LIST(bool isAwaited) { return RequestWith({.waiting = isAwaited}, R_FRIEND_LIST); }

Result OnRecv_A_FRIEND_LIST(PacketRead& in) {
  Answered(R_FRIEND_LIST);
  FriendManager::Lists lists;
  At(lists, FriendType::Accept).friends = in.ReadList([&] { return ReadFriend(in, true); });
  for (FriendType type : {FriendType::Request, FriendType::Respond, FriendType::Recommend})
    At(lists, type).friends = in.ReadList([&] { return ReadStranger(in); });
  At(lists, FriendType::Accept).Sort(FriendSortType::Added);
  FriendManager::Inst().Replace(std::move(lists));
  return Result::OK;
}

Result OnSend_R_FRIEND_SEARCH(const std::string& name) { return Request(R_FRIEND_SEARCH, name); }

Result OnRecv_A_FRIEND_SEARCH(PacketRead& in, std::string& name) {
  Result result = Answer(R_FRIEND_SEARCH, in);
  if (result.isOK()) name = in.ReadString();
  return result;
}

Result OnSend_R_FRIEND_REQUEST(const std::string& teamName) { return Request(R_FRIEND_REQUEST, teamName); }

Result OnRecv_A_FRIEND_REQUEST(PacketRead& in, Ptr<FriendData>& record) {
  if (Result result = Answer(R_FRIEND_REQUEST, in); !result.isOK()) return result;
  record = MakePtr<FriendData>();
  ReadIdentity(in, *record);
  FriendManager::Inst().AddFriend(FriendType::Request, record, true);
  // The answer lacks the user's nation, but the recommendation had it.
  if (auto recommended = FriendManager::Inst().RemoveFriend(FriendType::Recommend, record->friendIndex))
    record->nation = recommended->nation;
  return Result::OK;
}

void RefuseFriendRequest(Result result) {
  using enum FriendRefusal;
  constexpr StringId kNoSuchTeam{961015}, kOwnTeam{961016}, kFriendsAlready{961017}, kAskedAlready{961018},
      kHasAskedYou{961019}, kListFull{961020}, kTheirListFull{961021}, kTooManySent{961022}, kTooManyReceived{961023};
  RefuseInBox(result, {{NoSuchTeam, kNoSuchTeam},
                       {OwnTeam, kOwnTeam},
                       {FriendsAlready, kFriendsAlready},
                       {AskedAlready, kAskedAlready},
                       {HasAskedYou, kHasAskedYou},
                       {ListFull, kListFull},
                       {TheirListFull, kTheirListFull},
                       {TooManySent, kTooManySent},
                       {TooManyReceived, kTooManyReceived}});
}

Result OnSend_R_FRIEND_CONFIRM(const FriendData& user) {
  return Request(R_FRIEND_CONFIRM, user.friendDivision, user.friendIndex);
}

Result OnRecv_A_FRIEND_CONFIRM(PacketRead& in, Ptr<FriendData>& record) {
  if (Result result = Answer(R_FRIEND_CONFIRM, in); !result.isOK()) return result;
  record = ReadFriend(in, false);
  FriendManager::Inst().AddFriend(FriendType::Accept, record, true);
  FriendManager::Inst().RemoveFriend(FriendType::Respond, record->friendIndex);
  return Result::OK;
}

Result OnSend_R_FRIEND_REQUEST_DENY(const FriendData& user) {
  return Request(R_FRIEND_REQUEST_DENY, user.friendDivision, user.friendIndex);
}

Result OnRecv_A_FRIEND_REQUEST_DENY(PacketRead& in, Ptr<FriendData>& record) {
  return ReadRemoval(R_FRIEND_REQUEST_DENY, in, FriendType::Respond, record);
}

Result OnSend_R_FRIEND_REQUEST_CANCEL(const FriendData& user) {
  return Request(R_FRIEND_REQUEST_CANCEL, user.friendDivision, user.friendIndex);
}

Result OnRecv_A_FRIEND_REQUEST_CANCEL(PacketRead& in, Ptr<FriendData>& record) {
  return ReadRemoval(R_FRIEND_REQUEST_CANCEL, in, FriendType::Request, record);
}

Result OnSend_R_FRIEND_DELETE(uint8_t friendDivision, int friendIndex) {
  return Request(R_FRIEND_DELETE, friendDivision, friendIndex);
}

Result OnRecv_A_FRIEND_DELETE(PacketRead& in, Ptr<FriendData>& record) {
  return ReadRemoval(R_FRIEND_DELETE, in, FriendType::Accept, record);
}

Result OnSend_R_FRIEND_SEND_MILEAGE(const std::vector<Ptr<FriendData>>& friends) {
  return RequestGifts(R_FRIEND_SEND_MILEAGE, friends);
}

Result OnRecv_A_FRIEND_SEND_MILEAGE(PacketRead& in, FriendsGiftInfo& giftInfo) {
  return ReadGifts(R_FRIEND_SEND_MILEAGE, in, &FriendData::isSendOK, giftInfo);
}

Result OnSend_R_FRIEND_RECV_MILEAGE(const std::vector<Ptr<FriendData>>& friends) {
  return RequestGifts(R_FRIEND_RECV_MILEAGE, friends);
}

Result OnRecv_A_FRIEND_RECV_MILEAGE(PacketRead& in, FriendsGiftInfo& giftInfo) {
  Result result = ReadGifts(R_FRIEND_RECV_MILEAGE, in, &FriendData::isRecvOK, giftInfo);
  return result.isOK() && !giftInfo.isValid() ? Result::Missing : result;
}

}  // namespace Net::GProtocol
