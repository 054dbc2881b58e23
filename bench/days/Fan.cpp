/*
 * Lets a made-up user live through day after day and measures what the days bring. LiveADay signs
 * in, runs the registered habits part by part and checks the purse at the end. The other methods
 * are mostly tools for habits and purchases: those for the shop and the market send a request,
 * take its answer with Await and throw if it is refused, while Settle waits for whatever is still
 * on the way. A callback set in the constructor books each transaction in the ledger, and adds
 * gains to earned_ only while isEarning_ is set, so the part of the day decides what counts as
 * earned.
 */
#include "bench/days/Fan.h"

#include "bench/days/Habit.h"
#include "cards/CardManager.h"
#include "cards/PlayerFactory.h"
#include "cards/recipes/PlayerMaterial.h"
#include "cards/tables/PlayerTBL.h"
#include "cards/utility/SearchUtility.h"
#include "economy/MoneyUtility.h"
#include "economy/ads/AdMessages.h"
#include "economy/market/AuctionMessages.h"
#include "economy/shop/PurchaseMessages.h"
#include "engine/base/Date.h"
#include "net/GlobalProtocol.h"
#include "standin/mail/Mails.h"
#include "standin/market/Market.h"
#include "standin/shop/Catalogue.h"
#include "team/roster/RosterUtility.h"
#include "ui/screens/WaitingUI.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"

Fan::Fan(int seed, DateTime firstDay) : seed_(seed), firstDay_(firstDay) {
  holdsEvents = true;
  // The global random numbers and the dice of the peers both start from the seed, so fans with
  // equal seeds begin alike.
  Random::Seed(seed);
  peers.dice.seed(seed);
  peers.onTransaction = [this](std::string_view what, const StandIn::Account& account) {
    // The account passed in is the state before the transaction; peers.user already holds the
    // state after it.
    Worth before = Worth::Of(account), after = Worth::Of(peers.user);
    ledger.Book(what, before, after);
    if (!isEarning_) return;
    // Only gains count, each part by itself: a change that costs 500 gold and brings goods worth
    // 800 adds 800 to the goods and takes nothing off the gold.
    earned_.gold += std::max(0., after.gold - before.gold);
    earned_.diamonds += std::max(0., after.diamonds - before.diamonds);
    earned_.goods += std::max(0., after.goods - before.goods);
  };
}

void Fan::Must(Net::Result result, std::source_location where) {
  // The default for `where` is filled in at the call, so the error names the line whose request
  // failed, not this one.
  if (!result.isOK()) throw GameError(Format("refused: {0}, line {1}", where.file_name(), where.line()));
}

void Fan::Buy(int product) {
  using namespace Net::GProtocol;
  Must(OnSend_R_SHOP_BUY(product, 0));
  PacketRead in = Await(PROTOCOL_TYPE::A_SHOP_BUY);
  Net::GoodsBuyData bought;
  bool hasPaid = false;
  OnRecv_A_SHOP_BUY(in, bought, hasPaid);
  if (!hasPaid) throw GameError(Format("product {0} was refused", product));
  Manage::App::Utility::RefreshMoney(bought.remainCash, bought.remainPoint, bought.remainMileage, -1);
}

const StandIn::Goods& Fan::ShelfOf(int itemID) {
  using enum GoodsBuyMethod;
  std::span<const StandIn::Goods> all = StandIn::Catalogue();
  const auto goods = std::ranges::find_if(all, [&](const StandIn::Goods& each) {
    // The first match in the catalogue is taken, even if a later one is cheaper per item.
    return each.itemID == itemID && each.price > 0 && (each.pays == Gold || each.pays == Diamond);
  });
  if (goods == all.end()) throw GameError(Format("the shop does not sell item {0}", itemID));
  return *goods;
}

int Fan::Stock(int itemID, int count) {
  const ItemManager& items = ItemManager::Inst();
  while (items.GetItemCount(itemID) < count) {
    Buy(ShelfOf(itemID).id);
    // The answers have to be read before the items are counted again, or the loop would buy too
    // many. If the fan already has enough, nothing is bought.
    Settle();
  }
  return items.GetUniqueID(itemID);
}

std::vector<Auction::DefaultInfo> Fan::OffersOf(int playerID) {
  using namespace Net::GProtocol;
  Must(OnSend_R_AUCTION_GOODS_GRAPH(playerID, 1, 0));
  PacketRead in = Await(PROTOCOL_TYPE::A_AUCTION_GOODS_GRAPH);
  AuctionOffers offers;
  Auction::WeeklyPrice week;
  Must(OnRecv_A_AUCTION_GOODS_GRAPH(in, offers, week));
  return offers;
}

std::vector<Auction::DefaultInfo> Fan::LowestPrices(std::span<const int> playerIDs) {
  using namespace Net::GProtocol;
  constexpr size_t kMostInARequest = 255;
  AuctionOffers prices;
  // Long lists are split: 600 players are asked for in requests of 255, 255 and 90. An empty list
  // sends none and returns no prices.
  for (; !playerIDs.empty(); playerIDs = playerIDs.subspan(std::min(playerIDs.size(), kMostInARequest))) {
    auto asked = playerIDs.first(std::min(playerIDs.size(), kMostInARequest));
    Must(OnSend_R_AUCTION_BASEPRICE({asked.begin(), asked.end()}, false));
    PacketRead in = Await(PROTOCOL_TYPE::A_AUCTION_BASEPRICE);
    AuctionOffers part;
    bool isAddList = false;
    Must(OnRecv_A_AUCTION_BASEPRICE(in, part, isAddList));
    prices.insert(prices.end(), part.begin(), part.end());
  }
  return prices;
}

std::optional<Auction::DefaultInfo> Fan::CheapestFor(const PlayerMaterial& slot) {
  auto accepts = [&](int playerID, int enchant) {
    return slot.Accepts(*PlayerFactory::BuildNewCard(playerID, enchant, 0));
  };
  std::vector<int> players;
  for (const PlayerData& player : PlayerTBL::Rows()) {
    const PlayerMaterialData& wanted = slot.data;
    // In a recipe, -1 stands for any kind, team or player. These cheap comparisons come first, so
    // that cards are built only for players who pass them.
    bool isOfKind = (wanted.kind == -1 || player.kind == wanted.kind) &&
                    (wanted.team == -1 || player.teamNo == wanted.team) &&
                    (wanted.playerID == -1 || player.playerID == wanted.playerID);
    // Each player is tried at the highest enchant level; one whose card does not fit even then is
    // not looked up on the market.
    if (isOfKind && accepts(player.playerID, StandIn::Market::kHighestEnchant)) players.push_back(player.playerID);
  }
  auto lowest = LowestPrices(players);
  // A price of 0 means that nobody offers this player. Left in, such entries would be sorted to
  // the front and cost a request each.
  std::erase_if(lowest, [](const auto& offer) { return offer.price <= 0; });
  std::ranges::sort(lowest, {}, &Auction::DefaultInfo::price);

  std::optional<Auction::DefaultInfo> cheapest;
  for (const Auction::DefaultInfo& first : lowest) {
    // A player's lowest price is the least that any of his offers can cost, so the search can stop
    // early. With lowest prices of 100, 300 and 500, and a fitting card found for 400 at the first
    // player, the second is still looked up but the third is not.
    if (cheapest && first.price >= cheapest->price) break;
    for (const Auction::DefaultInfo& offer : OffersOf(first.playerID)) {
      bool isBetter = offer.count > 0 && (!cheapest || offer.price < cheapest->price);
      // The lowest offer may have too low a level for the slot, so each better offer is checked
      // with its own enchant level.
      if (isBetter && accepts(offer.playerID, offer.enchant)) cheapest = offer;
    }
  }
  return cheapest;
}

void Fan::Buy(const Auction::DefaultInfo& offer) {
  using namespace Net::GProtocol;
  Must(OnSend_R_AUCTION_BUY(offer));
  PacketRead in = Await(PROTOCOL_TYPE::A_AUCTION_BUY);
  Auction::DefaultInfo bought;
  Must(OnRecv_A_AUCTION_BUY(in, bought));
}

void Fan::WatchAdvert(ADCategory category) {
  // The clock moves on before the advert is reported as complete, so the report comes a minute
  // after whatever the fan did last.
  DateTime::MoveNow(TimeSpan::FromSeconds(60));
  Net::GProtocol::OnSend_N_COMMERCIAL_INFO(ADAction::Complete, category);
}

void Fan::Settle() {
  constexpr int kFramesOnTheWay = 3;
  do {
    // Some frames pass before the waiting screen is looked at, so at least one round runs even if
    // the screen is not showing yet.
    Frames(kFramesOnTheWay);
    TellUnawaited();
  } while (WaitingUI::main->isActive());
}

int Fan::power() { return Manage::Utility::GetTeamPower(1, true); }

std::map<PlayerPosition, int> Fan::WeakestStarters() const {
  std::map<PlayerPosition, int> weakest;
  for (const StandIn::LineupPlace& place : peers.user.lineup) {
    Ptr<PlayerBase> card = Manage::Utility::FindPlayerCard(place.uniqueID);
    auto position = PlayerPosition(place.position);
    // The fan never replaces the player whom they have created themselves.
    if (!card || card->isMyPlayer || position == PlayerPosition::Max) continue;
    int power = card->GetPower(card->isPitcher());
    // The first card at a position enters its own power, and later ones can only lower it:
    // starters with 80 and 75 leave 75. A position without a card that counts is missing from the
    // map.
    int& least = weakest.try_emplace(position, power).first->second;
    least = std::min(least, power);
  }
  return weakest;
}

bool Fan::Owns(const PlayerData& person) const {
  // Several cards can show the same person, so the person's number is compared, not the card's id.
  // An id of 0 means that there is no card, as in a mail without one.
  auto isHe = [&](int playerID) { return playerID != 0 && PlayerTBL::GetPlayerNO(playerID) == person.playerNO; };
  return std::ranges::any_of(peers.user.cards, [&](const auto& entry) { return isHe(entry.second.playerID); }) ||
         std::ranges::any_of(peers.user.Of<StandIn::Mails>().held,
                             [&](const StandIn::Mail& mail) { return isHe(mail.player.playerID); });
}

Ptr<PlayerBase> Fan::Favourite() const { return Manage::Utility::FindPlayerCard(favouriteID); }

CardList Fan::SpareCards() {
  CardList spare;
  for (const auto& card : CardManager::Inst().GetPlayers()) {
    if (!card->isMyPlayer && !card->isLock && !card->IsIncludeToRoster()) spare.push_back(card);
  }
  std::ranges::sort(spare, {}, &PlayerBase::price);
  return spare;
}

Ptr<PlayerBase> Fan::SpareFor(const PlayerMaterial& slot) {
  if (slot.bRegister() || slot.data.isValid()) return nullptr;
  CardList cards = slot.GetRegisterPossibleList();
  // Cards that fit may still be locked or in a lineup. They are taken out before the cheapest is
  // chosen, so that no recipe uses them up.
  std::erase_if(cards, [](const auto& card) { return card->isLock || card->IsIncludeToRoster(); });
  return cards.empty() ? nullptr : *std::ranges::min_element(cards, {}, &PlayerBase::price);
}

bool Fan::Awaits(const PlayerMaterial& slot) const {
  return std::ranges::any_of(peers.user.Of<StandIn::Mails>().held, [&](const StandIn::Mail& mail) {
    return mail.player.playerID != 0 && slot.Accepts(*mail.player.Build());
  });
}

void Fan::OnUnawaited(PROTOCOL_TYPE id, PacketRead& in) { GlobalProtocol::OnRecvMessage(id, in); }

Day Fan::LiveADay() {
  // The day is counted up first, because isFirstDay and Used refer to the day that is now being
  // played.
  ++day_;
  // The time is worked out from the first day, so the minutes that adverts skipped do not add up
  // from day to day.
  DateTime::SetNow(firstDay_ + TimeSpan::FromDays(day_ - 1));
  // Starts the event in which monster cards can be made. It also runs when a real user starts the stand-in.
  peers.monsterEvent.Run(TimeSpan::FromDays(14));
  // A seed of 23 gives 1 + 3 = 4 and the name Fan23.
  isFirstDay() ? SignInAsNewUser(1 + seed_ % 10, Format("Fan{0}", seed_)) : SignIn();
  Listen();
  for (auto time : {Habit::Play, Habit::Claim, Habit::Open, Habit::Field, Habit::Craft, Habit::Grow}) {
    // After the last part this stays false, so whatever the next sign-in brings is booked but not
    // counted as earned.
    isEarning_ = time <= Habit::Claim;
    if (time == Habit::Field) SpendGold();
    // The list starts with the habit that was registered last, and the order between source files
    // is not fixed. Habits of the same part must therefore not rely on each other's order.
    for (const Habit* habit = Habit::first; habit; habit = habit->next) {
      if (habit->time != time) continue;
      habit->live(*this);
      // Late answers are read before the next habit starts, and so before isEarning_ can change.
      Settle();
    }
  }
  CheckPurse();
  const auto& career = peers.user.Of<StandIn::Seasons>().career;
  // What was earned is the sum since the first day, while the rest is the state at the end of this
  // one. 30 wins, 15 losses and 5 draws give 60 per cent; before the first game the divisor is 1,
  // and the result 0.
  return {.earned = earned_,
          .gold = double(peers.user.gold),
          .diamonds = double(peers.user.cash),
          .cards = double(peers.user.cards.size()),
          .power = double(power()),
          .level = double(kept().level),
          .won = 100. * career.wins / std::max(career.wins + career.losses + career.draws, 1)};
}

void Fan::HandOver(const std::string& file) {
  StandIn::User& user = peers.users.Edit(peers.user.userKey);
  user.accountID.clear();
  user.ticket = {};
  // The changes are committed before the copy is made, so that the file holds the user without the
  // old account and ticket.
  peers.users.Commit();
  peers.users.database.CopyTo(file);
}

void Fan::SpendGold() {
  constexpr double kShare = 0.9;
  // The budget is set once: with 100000 gold it is 90000, and a purchase for 7000 leaves 83000.
  // Offers are looked for again after each purchase, as it may change what is worth buying.
  for (double budget = kShare * peers.user.gold; budget > 0;) {
    Purchase::Offer best;
    for (const Purchase* purchase = Purchase::first; purchase; purchase = purchase->next) {
      std::optional<Purchase::Offer> offer = purchase->find(*this);
      // Compares power per gold without dividing. 2 points for 7000 beat 1 point for 3700, as 1 *
      // 7000 is less than 2 * 3700. The empty offer at the start loses to the first real one,
      // because both sides are then 0.
      if (offer && offer->power * best.gold >= best.power * offer->gold) best = std::move(*offer);
    }
    if (!best.buy || best.gold > budget) return;
    best.buy();
    Settle();
    budget -= best.gold;
  }
}

void Fan::CheckPurse() {
  // This holds only if every change of gold or diamonds since the first day went through
  // onTransaction. Both are whole numbers, so they can be compared exactly; goods are not
  // compared.
  Worth booked = ledger.Balance(), own = Worth::Of(peers.user);
  if (booked.gold != own.gold || booked.diamonds != own.diamonds)
    throw GameError(
        Format("{0} gold and {1} diamonds are not booked", own.gold - booked.gold, own.diamonds - booked.diamonds));
  const UserBase& client = UserBase::Inst();
  // The client keeps its own count of the money, from the answers it has read, so this must come
  // after the last Settle.
  int64_t gold = client.GetMoney(E_GAME_MONEY::eGM_POINT), diamonds = client.GetMoney(E_GAME_MONEY::eGM_CASH);
  if (gold != peers.user.gold || diamonds != peers.user.cash)
    throw GameError(Format("the client shows {0} gold and {1} diamonds, but he has {2} and {3}", gold, diamonds,
                           peers.user.gold, peers.user.cash));
}
