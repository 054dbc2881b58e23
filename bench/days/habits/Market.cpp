#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/tables/PlayerTBL.h"
#include "economy/market/AuctionMessages.h"
#include "standin/mail/Mails.h"

using namespace Net::GProtocol;

namespace {

/// The weakest starters, without those whose replacement is in the mail: a player who was bought comes by mail, and
/// plays from the next day on.
std::map<PlayerPosition, int> ToReplace(const Fan& fan) {
  std::map<PlayerPosition, int> weakest = fan.WeakestStarters();
  for (const StandIn::Mail& mail : fan.peers.user.Of<StandIn::Mails>().held) {
    if (const PlayerData* player = PlayerTBL::Find(mail.player.playerID)) weakest.erase(player->mainPosition);
  }
  return weakest;
}

/// Buys the card of that player which is offered at the given price.
void BuyPlayer(Fan& fan, const Auction::DefaultInfo& wanted) {
  AuctionOffers offers = fan.OffersOf(wanted.playerID);
  fan.Buy(At(offers, std::ranges::find(offers, wanted.price, &Auction::DefaultInfo::price) - offers.begin()));
}

/// Finds the player who would improve the lineup most for his price.
std::optional<Purchase::Offer> FindPlayer(Fan& fan) {
  constexpr size_t kMostLookedAt = 255;
  // For a smaller gain it is cheaper to raise the card that the fan has, because a new one begins at the lowest level.
  constexpr int kLeastStep = 40;
  // The fan saves for an expensive player, up to this many times the gold that they have now.
  constexpr int kPatience = 4;
  std::map<PlayerPosition, int> weakest = ToReplace(fan);
  std::vector<std::pair<int, int>> better;
  for (const PlayerData& player : PlayerTBL::Rows()) {
    auto place = weakest.find(player.mainPosition);
    if (place != weakest.end() && player.playerStatus >= place->second + kLeastStep && !fan.Owns(player))
      better.emplace_back(player.playerStatus - place->second, player.playerID);
  }
  // Only the smallest gains are looked up on the market, because the fan cannot pay for the others.
  std::ranges::sort(better);
  if (better.size() > kMostLookedAt) better.resize(kMostLookedAt);
  std::vector<int> playerIDs;
  for (auto [gain, playerID] : better) playerIDs.push_back(playerID);

  std::optional<Purchase::Offer> best;
  AuctionOffers prices = fan.LowestPrices(playerIDs);
  for (int i = 0; i < Count(prices); ++i) {
    double gold = prices[i].price, power = better[i].first;
    if (gold <= 0 || gold > kPatience * fan.peers.user.gold || (best && power * best->gold <= best->power * gold))
      continue;
    best = {gold, power, [&fan, offer = prices[i]] { BuyPlayer(fan, offer); }};
  }
  return best;
}

const Purchase kPlayers(&FindPlayer);

}  // namespace
