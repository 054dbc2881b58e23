#include "app/frame/GameSetting.h"
#include "menu/options/OptionMessages.h"
#include "standin/Answer.h"
#include "standin/friends/Friends.h"
#include "standin/market/Market.h"

using namespace StandIn;

namespace {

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

// An account of the publisher's platform is deleted by the platform. The game server only says whether that is allowed.
ANSWER(PROTOCOL_TYPE::R_USER_DELETE_PREPARE) {
  if (session.user().clubKey != 0) return session.Reply(Net::GProtocol::UserDeleteRefusal::StillInClub);
  session.Reply(/*result*/ 0);
}

ANSWER(PROTOCOL_TYPE::R_USER_DELETE) {
  /*device*/ in.ReadStringA();
  /*access token*/ in.ReadStringA();
  if (session.user().clubKey != 0) return session.Reply(Net::GProtocol::UserDeleteRefusal::StillInClub);
  Delete(session.peers().users, session.userKey);
  session.Reply(/*result*/ 0);
}

ANSWER(PROTOCOL_TYPE::N_UPDATE_USER_LANGUAGE_OPTION) {
  session.user().language = in.ReadInRange(0, ToInt(GameSetting::LANGUAGE::MAX) - 1);
}

// The stand-in sends no notifications.
ANSWER(PROTOCOL_TYPE::N_UPDATE_USER_PUSH_OPTION) {}
