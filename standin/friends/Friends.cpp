/*
 * Keeps one shared record for two users who have a bond, from the request through to the
 * friendship and its gifts, and daily counters for each user. AskToBeFriends adds a record that is
 * not yet accepted, AcceptRequest sets its flag and EndBond removes it. A gift waits on the
 * sender's side of the record until TakeGifts lowers the count there. SendGift and TakeGifts call
 * StartFriendDay before they check the daily limits, because it clears the counters of an earlier
 * day. Made-up users share these records, but their lists have no limits and they get no news.
 */
#include "standin/friends/Friends.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "net/MessageId.h"
#include "standin/Peers.h"
#include "standin/deeds/Deeds.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/menu/Marks.h"
#include "standin/modes/Week.h"
#include "ui/notice/NoticeMarkManager.h"

KEPT_IN_COMMON(Friendship)
USER_KEEPS(FriendDay)

namespace StandIn {
namespace {

constexpr auto kRule = &GameCommonTBL::GetData;
using enum GameCommonData;

// The keys that Strangers() builds must lie below kFirstKey, or made-up users would be held to the
// limits of real ones.
bool IsMadeUp(int userKey) { return userKey < Users::kFirstKey; }

/// The key of the record that both users share; 0 if there is none.
int RecordOf(const Users& users, int userKey, int otherKey) {
  // The two keys must differ, since one key given twice would match any record of that user. New
  // records are only added where no bond exists, so a pair has one at most.
  for (const auto& [key, bond] : users.CommonsOf<Friendship>().all()) {
    if (bond.Has(userKey) && bond.Has(otherKey)) return key;
  }
  return 0;
}

Bond BondIn(const Friendship& record, int userKey) {
  if (record.isAccepted) return Bond::Friends;
  // The user must be one of the two in the record. If 5 asked 9, the result is HasAsked for 5 and
  // WasAsked for 9.
  return record.asking.userKey == userKey ? Bond::HasAsked : Bond::WasAsked;
}

void Record(Users& users, int askingKey, int askedKey, bool isAccepted) {
  auto& records = users.CommonsOf<Friendship>();
  // Keys start at 1, which leaves 0 free to mean "no record". With the keys 1, 2 and 5 in use, the
  // next one is 6.
  int key = records.all().empty() ? 1 : records.all().rbegin()->first + 1;
  records.Edit(key) = {.asking = {.userKey = askingKey}, .asked = {.userKey = askedKey}, .isAccepted = isAccepted};
}

/// Null unless they are friends.
const Friendship* FriendshipOf(const Users& users, int userKey, int otherKey) {
  const Friendship* record = users.CommonsOf<Friendship>().Find(RecordOf(users, userKey, otherKey));
  return record && record->isAccepted ? record : nullptr;
}

int CountOf(const Users& users, int userKey, Bond bond) { return Count(UsersBy(users, userKey, bond)); }
bool HasRoom(const Users& users, int userKey) {
  // Open requests don't count here, so a list can fill up between a request and its acceptance.
  return IsMadeUp(userKey) || CountOf(users, userKey, Bond::Friends) < kRule(FriendListMax);
}

/// Counts one more piece of news about the user's friends, and shows it on the menu's mark now or at the next login.
void TellOfNews(Peers& peers, int userKey) {
  if (IsMadeUp(userKey)) return;
  // The count is kept for users who are offline, too. The mark gets the new total: with 2 unseen,
  // 3 is sent.
  int news = ++peers.users.Edit(userKey).Of<FriendDay>().news;
  if (Session* session = peers.game.SessionOf(userKey)) SendMarks(*session, {{ToInt(NoticeType::Friend), news}});
}

/// Made-up users whom the user does not know yet, in an order that changes every day.
std::vector<int> Strangers(const Users& users, int userKey) {
  constexpr int kMadeUpUsers = 10;
  std::vector<int> strangers;
  for (int i = 0; i < kMadeUpUsers; ++i) {
    // The remainder makes the start move on by one each day and still visits every key once: with
    // day number 7, the offsets run 7, 8, 9, 0 and so on up to 6.
    int key = Users::kFirstMadeUpKey + (DayNo() + i) % kMadeUpUsers;
    if (BondOf(users, userKey, key) == Bond::None) strangers.push_back(key);
  }
  return strangers;
}

}  // namespace

Bond BondOf(const Users& users, int userKey, int otherKey) {
  int key = RecordOf(users, userKey, otherKey);
  return key == 0 ? Bond::None : BondIn(*users.CommonsOf<Friendship>().Find(key), userKey);
}

std::map<int, int> UsersBy(const Users& users, int userKey, Bond bond) {
  std::map<int, int> found;
  for (const auto& [key, record] : users.CommonsOf<Friendship>().all()) {
    // Has() must come first, because BondIn() would report WasAsked for a user who is not in the
    // record at all.
    if (record.Has(userKey) && BondIn(record, userKey) == bond) found[key] = record.other(userKey).userKey;
  }
  return found;
}

std::optional<Net::GProtocol::FriendRefusal> AskToBeFriends(Peers& peers, int userKey, const User* other) {
  using enum Net::GProtocol::FriendRefusal;
  constexpr int kHesitation = 2;
  Users& users = peers.users;
  if (!other || !other->hasTeam()) return NoSuchTeam;
  int otherKey = other->userKey;
  if (otherKey == userKey) return OwnTeam;
  Bond bond = BondOf(users, userKey, otherKey);
  // Any existing bond ends the request here, also one that the other user began. This keeps a
  // second record for the same pair from being added.
  if (bond != Bond::None)
    return bond == Bond::Friends ? FriendsAlready : bond == Bond::HasAsked ? AskedAlready : HasAskedYou;
  if (!HasRoom(users, userKey)) return ListFull;
  if (!HasRoom(users, otherKey)) return TheirListFull;
  if (CountOf(users, userKey, Bond::HasAsked) >= kRule(FriendRequestMax)) return TooManySent;
  // Only real users have a limit on requests received; a made-up one answers soon anyway.
  if (!IsMadeUp(otherKey) && CountOf(users, otherKey, Bond::WasAsked) >= kRule(FriendAcceptMax)) return TooManyReceived;
  Record(users, userKey, otherKey, false);
  if (IsMadeUp(otherKey)) {
    // The made-up user is the one who accepts, hence the swapped keys. AcceptRequest() checks
    // everything again, so nothing happens if the request was withdrawn in the meantime. `peers`
    // is captured by reference and must outlive the delay.
    peers.After(TimeSpan::FromSeconds(kHesitation), [=, &peers] { AcceptRequest(peers, otherKey, userKey); });
  } else if (Session* session = peers.game.SessionOf(otherKey)) {
    session->Send(PROTOCOL_TYPE::E_FRIEND_REQUEST);
  }
  return {};
}

bool AcceptRequest(Peers& peers, int userKey, int askingKey) {
  Users& users = peers.users;
  // Only the user who was asked can accept. Room is checked again for both, as either list may
  // have filled up since the request.
  if (BondOf(users, userKey, askingKey) != Bond::WasAsked || !HasRoom(users, userKey) || !HasRoom(users, askingKey))
    return false;
  users.CommonsOf<Friendship>().Edit(RecordOf(users, userKey, askingKey)).isAccepted = true;
  TellOfNews(peers, askingKey);
  return true;
}

bool EndBond(Users& users, int userKey, int otherKey, Bond bond) {
  // The bond is seen from `userKey`: HasAsked withdraws their own request, WasAsked declines the
  // other's, and Friends ends the friendship. Gifts that still wait on either side vanish with the
  // record.
  if (BondOf(users, userKey, otherKey) != bond) return false;
  users.CommonsOf<Friendship>().Remove(RecordOf(users, userKey, otherKey));
  return true;
}

bool MaySendGift(const Users& users, int userKey, int friendKey) {
  const Friendship* record = FriendshipOf(users, userKey, friendKey);
  // Each side has its own day, so both friends can send one gift to each other on the same day.
  return record && record->of(userKey).giftDay != DayNo();
}

bool HasGiftFrom(const Users& users, int userKey, int friendKey) {
  const Friendship* record = FriendshipOf(users, userKey, friendKey);
  // Waiting gifts are counted on the side of the friend who sent them, not on the receiver's.
  return record && record->of(friendKey).giftsWaiting > 0;
}

bool SendGift(Peers& peers, int userKey, int friendKey) {
  Users& users = peers.users;
  FriendDay& day = StartFriendDay(users, userKey);
  // Two limits apply: one gift a day for each friend, and FriendGiftGiveMax a day over all
  // friends.
  if (!MaySendGift(users, userKey, friendKey) || day.sent >= kRule(FriendGiftGiveMax)) return false;
  auto& side = users.CommonsOf<Friendship>().Edit(RecordOf(users, userKey, friendKey)).of(userKey);
  side.giftDay = DayNo();
  // A made-up friend takes the gift at once.
  if (!IsMadeUp(friendKey)) {
    ++side.giftsWaiting;
    TellOfNews(peers, friendKey);
  }
  ++day.sent;
  users.Edit(userKey).Give(kRule(FriendGiveItemID), kRule(FriendGiveItemCount));
  Did(users.Edit(userKey), Deed::Gift);
  return true;
}

bool TakeGifts(Peers& peers, int userKey, int friendKey) {
  Users& users = peers.users;
  FriendDay& day = StartFriendDay(users, userKey);
  if (!HasGiftFrom(users, userKey, friendKey) || day.taken >= kRule(FriendGiftTakeMax)) return false;
  int& waiting = users.CommonsOf<Friendship>().Edit(RecordOf(users, userKey, friendKey)).of(friendKey).giftsWaiting;
  // The check above makes both values at least 1. With 5 waiting, a limit of 10 and 8 taken today,
  // 2 are taken now and 3 stay for another day.
  int count = std::min(waiting, kRule(FriendGiftTakeMax) - day.taken);
  waiting -= count;
  day.taken += count;
  users.Edit(userKey).Give(kRule(FriendTakeItemID), kRule(FriendTakeItemCount) * count);
  return true;
}

FriendDay& StartFriendDay(Users& users, int userKey) {
  constexpr size_t kFirstFriends = 2;
  constexpr int kMostAsking = 3;
  FriendDay& day = users.Edit(userKey).Of<FriendDay>();
  day.lastSeen = DateTime::UtcNow();
  if (day.dayNo == DayNo()) return day;
  // A day number of 0 marks a user for whom this has never run. Their first friends are recorded
  // as accepted before the loop below, so they already send a gift today.
  if (day.dayNo == 0) {
    std::vector<int> strangers = Strangers(users, userKey);
    strangers.resize(std::min(strangers.size(), kFirstFriends));
    for (int key : strangers) Record(users, key, userKey, true);
  }
  // Leaving out `sent` and `taken` sets them back to 0, while unseen news outlives the change of
  // day.
  day = {.dayNo = DayNo(), .lastSeen = day.lastSeen, .news = day.news};
  for (auto [key, friendKey] : UsersBy(users, userKey, Bond::Friends)) {
    if (!IsMadeUp(friendKey)) continue;
    Friendship::Side& side = users.CommonsOf<Friendship>().Edit(key).of(friendKey);
    side.giftDay = DayNo();
    ++side.giftsWaiting;
  }
  // The list is built afresh, since the first friends of a new user are no strangers any more. No
  // request is added while three or more are unanswered.
  std::vector<int> strangers = Strangers(users, userKey);
  if (!strangers.empty() && CountOf(users, userKey, Bond::WasAsked) < kMostAsking)
    Record(users, strangers.front(), userKey, false);
  return day;
}

}  // namespace StandIn
