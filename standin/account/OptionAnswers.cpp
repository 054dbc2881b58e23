#include "app/frame/GameSetting.h"
#include "standin/Answer.h"
#include "standin/friends/Friends.h"
#include "standin/market/Market.h"

using namespace StandIn;

namespace {

constexpr int kMayGo = 0, kStillInClub = 1;

int JudgeLeaving(const User& user) { return user.clubKey > 0 ? kStillInClub : kMayGo; }

template <class Record>
void RemoveIf(Commons<Record>& records, auto isHis) {
  for (const auto& [key, record] : std::map(records.all())) {
    if (isHis(record)) records.Remove(key);
  }
}

/// Deletes the user with their friendships and their cards on the market, because the next new user gets their key.
void Delete(Users& users, int userKey) {
  RemoveIf(users.CommonsOf<Friendship>(), [=](const Friendship& bond) { return bond.Has(userKey); });
  RemoveIf(users.CommonsOf<Listing>(), [=](const Listing& listing) { return listing.seller == userKey; });
  users.Edit(userKey).Load({});
}

}  // namespace

// Accounts of the publisher's platform are deleted by the platform; the game only says whether it may.
ANSWER(PROTOCOL_TYPE::R_USER_DELETE_PREPARE) { session.Reply(JudgeLeaving(session.user())); }

ANSWER(PROTOCOL_TYPE::R_USER_DELETE) {
  /*device*/ in.ReadStringA();
  /*access token*/ in.ReadStringA();
  int result = JudgeLeaving(session.user());
  if (result == kMayGo) Delete(session.peers().users, session.userKey);
  session.Reply(result);
}

ANSWER(PROTOCOL_TYPE::N_UPDATE_USER_LANGUAGE_OPTION) {
  session.user().language = in.ReadInRange(0, ToInt(GameSetting::LANGUAGE::MAX) - 1);
}

// The stand-in sends no notifications.
ANSWER(PROTOCOL_TYPE::N_UPDATE_USER_PUSH_OPTION) {}
