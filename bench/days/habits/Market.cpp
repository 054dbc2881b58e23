#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/tables/PlayerTBL.h"
#include "economy/market/AuctionMessages.h"
#include "standin/mail/Mails.h"

using namespace Net::GProtocol;

namespace {

/// The starters whom nobody is on his way to replace: a bought player comes by mail, and is fielded the next day.
std::map<PlayerPosition, int> ToReplace(const Fan& fan) {
  std::map<PlayerPosition, int> weakest = fan.WeakestStarters();
  for (const StandIn::Mail& mail : fan.peers.user.Of<StandIn::Mails>().held) {
    if (const PlayerData* player = PlayerTBL::Find(mail.player.playerID)) weakest.erase(player->mainPosition);
  }
  return weakest;
}

/// The cheapest of his versions.
void BuyPlayer(Fan& fan, const Auction::DefaultInfo& wanted) {
  AuctionOffers offers = fan.OffersOf(wanted.playerID);
  fan.Buy(At(offers, std::ranges::find(offers, wanted.price, &Auction::DefaultInfo::price) - offers.begin()));
}

/// The player who would improve the lineup most for his price.
std::optional<Purchase::Offer> FindPlayer(Fan& fan) {
  constexpr size_t kMostLookedAt = 255;
  // A smaller step is cheaper by growth, which a new player has to begin again.
  constexpr int kLeastStep = 40;
  // He saves for a star, but not for weeks.
  constexpr int kPatience = 4;
  std::map<PlayerPosition, int> weakest = ToReplace(fan);
  std::vector<std::pair<int, int>> better;
  for (const PlayerData& player : PlayerTBL::Rows()) {
    auto place = weakest.find(player.mainPosition);
    if (place != weakest.end() && player.playerStatus >= place->second + kLeastStep && !fan.Owns(player))
      better.emplace_back(player.playerStatus - place->second, player.playerID);
  }
  // The smallest steps are what he can pay.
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
