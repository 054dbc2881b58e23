#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/CardMessages.h"
#include "cards/utility/SearchUtility.h"

using namespace Net::GProtocol;

namespace {

/// Everybody gains as much by growing, and a cheap player's growth costs least; a better one of the same price comes
/// first.
bool IsRatherRaised(const PlayerBase& card, const PlayerBase& other) {
  auto priceAtFirst = [](const PlayerBase& it) { return StandIn::MarketPrice(it.playerID(), 1, 0); };
  return std::pair(priceAtFirst(card), -card.overall()) < std::pair(priceAtFirst(other), -other.overall());
}

/// From his second week on he raises one of his starters above all others, until that one is awakened; then the next.
/// Locked, he is nobody's material.
void ChooseFavourite(Fan& fan) {
  if (fan.isFirstWeek() || (fan.Favourite() && !fan.Favourite()->IsAwakening())) return;
  Ptr<PlayerBase> next;
  for (const StandIn::LineupPlace& place : fan.peers.user.lineup) {
    Ptr<PlayerBase> card = Manage::Utility::FindPlayerCard(place.uniqueID);
    if (!card || card->isMyPlayer || card->IsAwakening()) continue;
    if (!next || IsRatherRaised(*card, *next)) next = card;
  }
  fan.favouriteID = next->uniqueID;
  if (next->isLock) return;
  Fan::Must(OnSend_R_TEAMCARD_LOCK(next->uniqueID, true));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_TEAMCARD_LOCK);
  bool isLock = false;
  CardList locked;
  Fan::Must(OnRecv_A_TEAMCARD_LOCK(in, isLock, locked));
}

const Habit kFavourite(Habit::Open, &ChooseFavourite);

}  // namespace
