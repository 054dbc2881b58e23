#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/CardMessages.h"
#include "cards/utility/SearchUtility.h"

using namespace Net::GProtocol;

namespace {

/// Prefers the cheaper card, because all cards gain the same by growing, but a cheap one grows for less; at the same
/// price, the better one.
bool IsRatherRaised(const PlayerBase& card, const PlayerBase& other) {
  auto priceAtFirst = [](const PlayerBase& it) { return StandIn::MarketPrice(it.playerID(), 1, 0); };
  return std::pair(priceAtFirst(card), -card.overall()) < std::pair(priceAtFirst(other), -other.overall());
}

/// From the second week on, chooses the starter whom the fan raises before all others, and another one once he is
/// awakened. The card is locked, so that it is not used up as material.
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
