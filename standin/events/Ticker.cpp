#include "standin/events/Ticker.h"

#include "cards/tables/PlayerTBL.h"
#include "standin/Answer.h"

namespace StandIn {
namespace {

constexpr int kMinutesBetweenNews = 4;

template <class... Values>
void SendToAll(Peers& peers, MessageId id, const Values&... fields) {
  for (const auto& [key, user] : peers.users.all()) {
    Session* session = user.hasTeam() ? peers.game.SessionOf(key) : nullptr;
    if (session) session->Send(id, fields...);
  }
}

/// Tells everybody that a made-up user has got a star player. The time decides which user and which player, because a
/// roll of the dice here would change all rolls after it.
void TellOfASigning(Peers& peers) {
  constexpr uint8_t kSigned = 1, kAnyCondition = 0, kEnchant = 1;
  constexpr int kFirstKind = 5, kLastKind = 7, kFans = 10;
  auto stars = PlayerTBL::FindRows(
      [](const PlayerData& player) { return player.kind >= kFirstKind && player.kind <= kLastKind; });
  if (stars.empty()) return;
  int number = TruncToInt(TimeSpan{peers.now().ticks()}.totalMinutes()) / kMinutesBetweenNews;
  const User& fan = peers.users.all().at(Users::kFirstMadeUpKey + number % kFans);
  const PlayerData& star = *stars[number % stars.size()];
  SendToAll(peers, PROTOCOL_TYPE::E_BROADCAST_MESSAGE, kSigned, kAnyCondition, fan.teamName, star.playerID, kEnchant,
            /*price*/ int64_t{0});
}

}  // namespace

void SendNotice(Peers& peers, const std::string& text) { SendToAll(peers, PROTOCOL_TYPE::E_NOTICE, text); }

void SpreadNews(Peers& peers) {
  peers.After(TimeSpan::FromMinutes(kMinutesBetweenNews), [&peers] {
    TellOfASigning(peers);
    SpreadNews(peers);
  });
}

}  // namespace StandIn
