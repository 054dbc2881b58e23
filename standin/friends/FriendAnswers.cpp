// The friend lists, and what friends do for each other.

#include <ranges>

#include "standin/Answer.h"
#include "standin/account/Gifts.h"
#include "standin/club/People.h"
#include "standin/friends/Friends.h"

using namespace StandIn;

namespace {

constexpr uint8_t kDivision = 1;

void WriteIdentity(PacketWriter& out, const User& user) {
  out.Write(user.teamNo, user.userKey, kDivision, user.teamName);
}

/// How long the user has been away; 0 while they are online.
int HoursAway(const User& user) {
  constexpr int kSecondsAnHour = 3600;
  if (!IsPerson(user.userKey)) return SecondsAway(user.userKey) / kSecondsAnHour;
  return static_cast<int>((DateTime::UtcNow() - user.Of<FriendDay>().lastSeen).totalHours());
}

bool IsThere(Peers& peers, int userKey) {
  return IsPerson(userKey) ? peers.game.SessionOf(userKey) != nullptr : SecondsAway(userKey) == 0;
}

/// No client shows the last two fields.
void WritePresence(PacketWriter& out, Peers& peers, const User& user) {
  out.Write(HoursAway(user), IsThere(peers, user.userKey), user.clubKey, "", 0);
}

void WriteFriends(PacketWriter& out, Peers& peers, int userKey) {
  std::map<int, int> friends = UsersBy(peers.users, userKey, Bond::Friends);
  out.WriteCount<uint8_t>(friends.size());
  for (auto [key, friendKey] : friends) {
    const User& user = peers.users.all().at(friendKey);
    out.Write(key);
    WriteIdentity(out, user);
    out.Write(user.nation, MaySendGift(peers.users, userKey, friendKey), HasGiftFrom(peers.users, userKey, friendKey));
    WritePresence(out, peers, user);
  }
}

void WriteStrangers(PacketWriter& out, const Users& users, const std::vector<int>& keys) {
  out.WriteCount<uint8_t>(keys.size());
  for (int key : keys) {
    WriteIdentity(out, users.all().at(key));
    out.Write(users.all().at(key).nation);
  }
}

std::vector<int> KeysBy(const Users& users, int userKey, Bond bond) {
  std::vector<int> keys;
  for (auto [record, key] : UsersBy(users, userKey, bond)) keys.push_back(key);
  return keys;
}

/// Suggests users as friends: real users first, and of these the newest.
std::vector<int> Recommended(const Users& users, int userKey) {
  constexpr int kMost = 8;
  std::vector<int> keys;
  for (const auto& [key, user] : users.all() | std::views::reverse) {
    if (key != userKey && user.hasTeam() && BondOf(users, userKey, key) == Bond::None && Count(keys) < kMost)
      keys.push_back(key);
  }
  return keys;
}

const User* FindTeam(const Users& users, const std::string& name) {
  return users.Find(
      [wanted = ToLower(name)](const User& user) { return user.hasTeam() && ToLower(user.teamName) == wanted; });
}

/// Reads the key of the user whom the request is about.
int ReadUser(PacketRead& in) {
  in.ReadByte();
  return in.ReadInt32();
}

void AnswerEnd(Session& session, PacketRead& in, Bond bond) {
  int otherKey = ReadUser(in);
  if (!EndBond(session.peers().users, session.userKey, otherKey, bond)) return session.Reply(kRefused);
  session.Reply(kOK, otherKey);
}

void AnswerGifts(Session& session, PacketRead& in, bool (*exchange)(Peers&, int, int), int FriendDay::* count) {
  std::vector<std::pair<uint8_t, int>> outcomes;
  for (int friendKey : in.ReadList([&] {
         int userKey = in.ReadInt32();
         in.ReadByte();
         return userKey;
       }))
    outcomes.emplace_back(exchange(session.peers(), session.userKey, friendKey) ? kOK : kRefused, friendKey);
  SendGifts(session);  // Comes first, because the client redraws its points at the answer.
  session.Reply(
      kOK, Counted<uint8_t>(outcomes, [](PacketWriter& out, const auto& one) { out.Write(one.first, one.second); }),
      uint8_t(session.user().Of<FriendDay>().*count));
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_FRIEND_LIST) {
  Peers& peers = session.peers();
  int userKey = session.userKey;
  StartFriendDay(peers.users, userKey).news = 0;
  session.Reply([&](PacketWriter& out) {
    WriteFriends(out, peers, userKey);
    WriteStrangers(out, peers.users, KeysBy(peers.users, userKey, Bond::HasAsked));
    WriteStrangers(out, peers.users, KeysBy(peers.users, userKey, Bond::WasAsked));
    WriteStrangers(out, peers.users, Recommended(peers.users, userKey));
  });
}

ANSWER(PROTOCOL_TYPE::R_FRIEND_SEARCH) {
  using enum Net::GProtocol::FriendSearchRefusal;
  const User* found = FindTeam(session.peers().users, in.ReadString());
  if (!found) return session.Reply(NoSuchTeam);
  if (found->userKey == session.userKey) return session.Reply(OwnTeam);
  session.Reply(kOK, found->teamName);
}

ANSWER(PROTOCOL_TYPE::R_FRIEND_REQUEST) {
  const User* asked = FindTeam(session.peers().users, in.ReadString());
  if (auto refusal = AskToBeFriends(session.peers(), session.userKey, asked)) return session.Reply(*refusal);
  session.Reply(kOK, [&](PacketWriter& out) { WriteIdentity(out, *asked); });
}

ANSWER(PROTOCOL_TYPE::R_FRIEND_CONFIRM) {
  Peers& peers = session.peers();
  int askingKey = ReadUser(in);
  if (!AcceptRequest(peers, session.userKey, askingKey)) return session.Reply(kRefused);
  const User& user = peers.users.all().at(askingKey);
  int record = 0;
  for (auto [key, friendKey] : UsersBy(peers.users, session.userKey, Bond::Friends)) {
    if (friendKey == askingKey) record = key;
  }
  session.Reply(kOK, record, [&](PacketWriter& out) {
    WriteIdentity(out, user);
    out.Write(user.nation);
    WritePresence(out, peers, user);
  });
}

ANSWER(PROTOCOL_TYPE::R_FRIEND_REQUEST_CANCEL) { AnswerEnd(session, in, Bond::HasAsked); }
ANSWER(PROTOCOL_TYPE::R_FRIEND_REQUEST_DENY) { AnswerEnd(session, in, Bond::WasAsked); }
ANSWER(PROTOCOL_TYPE::R_FRIEND_DELETE) { AnswerEnd(session, in, Bond::Friends); }

ANSWER(PROTOCOL_TYPE::R_FRIEND_SEND_MILEAGE) { AnswerGifts(session, in, SendGift, &FriendDay::sent); }
ANSWER(PROTOCOL_TYPE::R_FRIEND_RECV_MILEAGE) { AnswerGifts(session, in, TakeGifts, &FriendDay::taken); }
