#include "cards/PlayerFactory.h"
#include "cards/tables/PlayerTBL.h"
#include "league/tables/TeamGroupTBL.h"
#include "standin/Answer.h"
#include "standin/deeds/Deeds.h"
#include "standin/growth/Materials.h"
#include "standin/trade/Trades.h"
#include "team/trade/TradeMessages.h"
#include "team/trade/TradeRules.h"
#include "team/trade/TradeTables.h"

namespace {

using namespace StandIn;
using PlayerDeal = Trades::Players;

constexpr uint8_t kCardOffer = 0;

/// The cards of one kind and overall range that a trade may bring.
struct Lot {
  int weight = 0;
  CardList cards;
};

CardList DesignsOf(int kind, const PlayerDeal& deal) {
  CardList designs;
  for (const PlayerData* row : PlayerTBL::FindRows(&PlayerData::kind, kind)) {
    if (Contains(deal.playersGiven, row->playerID)) continue;
    const TeamGroupData* club = TeamGroupTBL::Find(row->teamNo);
    if (!club || (deal.league && club->teamLeague != deal.league)) continue;
    if (!deal.division || club->teamDivision == deal.division)
      designs.push_back(PlayerFactory::BuildNewCardEnchant(row->playerID));
  }
  return designs;
}

std::vector<Lot> LotsOf(const PlayerDeal& deal) {
  std::vector<Lot> lots;
  for (const auto* kind : ManageTradeOfferPlayerKindTBL::GetDataList(deal.points)) {
    const auto* ranges = ManageTradeOfferOverallTBL::GetData(kind->PlayerKind, deal.averageOverall);
    if (!ranges) continue;
    CardList designs = DesignsOf(kind->PlayerKind, deal);
    for (const auto& range : ranges->Ranges(deal.overallUp)) {
      Lot& lot = lots.emplace_back(kind->Probability * range.probability);
      std::ranges::copy_if(designs, std::back_inserter(lot.cards), [&](const auto& card) {
        return range.overallMin <= card->overall() && card->overall() <= range.overallMax;
      });
    }
  }
  return lots;
}

/// Null if the lots are empty.
Ptr<PlayerBase> Draw(Peers& peers, const std::vector<Lot>& lots) {
  std::vector<int> weights;
  for (const Lot& lot : lots) weights.push_back(lot.cards.empty() ? 0 : lot.weight);
  std::optional<int> drawn = DrawByWeight(peers, weights);
  return drawn ? lots[*drawn].cards[peers.Roll(Count(lots[*drawn].cards))] : nullptr;
}

/// Picks at random the cards that the user is offered, none of them twice and none that they have just given away.
std::vector<StandIn::Card> DrawOffers(Peers& peers, const PlayerDeal& deal, int count) {
  std::vector<Lot> lots = LotsOf(deal);
  std::vector<StandIn::Card> offers;
  for (int left = count + deal.offerUp; left > 0; --left) {
    Ptr<PlayerBase> card = Draw(peers, lots);
    if (!card) break;
    for (Lot& lot : lots) std::erase(lot.cards, card);
    offers.push_back({.playerID = card->playerID(), .playStyle = DrawPlayStyle(peers)});
    offers.back().SetGrowth(1, 0);
  }
  return offers;
}

auto OffersOf(const PlayerDeal& deal) {
  return [&deal](PacketWriter& out) {
    out.WriteCount<uint8_t>(deal.offers.size());
    for (uint8_t index = 0; const auto& card : deal.offers)
      out.Write(++index, kCardOffer, /*gold*/ 0, card.playerID, card.price, card.playStyle);
  };
}

template <class... Rest>
void ReplyWithDeal(Session& session, auto result, const PlayerDeal& deal, const Rest&... rest) {
  session.Reply(result, deal.offerUp, deal.overallUp, deal.league, deal.division, session.user().gold,
                session.user().cash, OffersOf(deal), rest...);
}

Trade::Appraisal Appraise(const User& user, const std::vector<int>& ids) {
  CardList cards;
  for (int id : ids) {
    const StandIn::Card& card = user.cards.at(id);
    cards.push_back(PlayerFactory::BuildNewCard(card.playerID, card.enchant, card.rank));
  }
  return Trade::Appraisal::Of(cards);
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_TRADE) {
  using enum Net::GProtocol::TradeRefusal;
  using namespace TeamManage::PlayerTrade;
  User& user = session.user();
  PlayerDeal deal;
  in.Into(deal.offerUp, deal.overallUp, deal.league, deal.division);
  std::vector<int> ids = in.ReadIDs();
  auto refuse = [&](Net::GProtocol::TradeRefusal why) { ReplyWithDeal(session, why, {}); };

  const ManageTradeCountData* terms = ManageTradeCountTBL::Find(Count(ids));
  if (!user.Of<Trades>().players.offers.empty()) return refuse(OffersPending);
  if (!terms || !AreDistinct(ids)) return refuse(WrongNumber);
  for (int id : ids) {
    if (!IsSpare(user, id)) return refuse(user.cards.contains(id) ? InUse : NoSuchCard);
  }
  TradeOptions options{deal.offerUp, deal.overallUp, LeagueOption{deal.league}, DivisionOption{deal.division}};
  int gold = terms->tradeCostMoney + Trade::AddedCost(options, terms->offerCount);
  int cash = terms->tradeCostCash + Trade::LeagueCost(options) + Trade::DivisionCost(options);
  if (user.gold < gold || user.cash < cash) return refuse(NotPaid);

  Trade::Appraisal worth = Appraise(user, ids);
  deal.cardsGiven = Count(ids);
  for (int id : ids) deal.playersGiven.push_back(user.cards.at(id).playerID);
  deal.points = worth.totalOverallPoint;
  deal.averageOverall = worth.averageOverall;
  deal.offers = DrawOffers(session.peers(), deal, terms->offerCount);
  if (deal.offers.empty()) return refuse(NobodyFits);

  user.gold -= gold;
  user.cash -= cash;
  for (int id : ids) Consume(user, id);
  Did(user, Deed::Trade);
  user.Of<Trades>().players = deal;
  ReplyWithDeal(session, kOK, deal, Counted<uint8_t>(ids));
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_TRADE_REOFFER) {
  using enum Net::GProtocol::ReOfferRefusal;
  User& user = session.user();
  PlayerDeal& deal = user.Of<Trades>().players;
  const ManageTradeCountData* terms = ManageTradeCountTBL::Find(deal.cardsGiven);
  if (deal.offers.empty() || !terms) return ReplyWithDeal(session, NoTrade, {});
  if (deal.isReOffered) return ReplyWithDeal(session, HadNewOffers, {});
  bool isCash = in.ReadBoolean();
  int cost = isCash ? terms->reOfferCash : ManageTradeCountTBL::GetReOfferCostOfShown(Count(deal.offers));
  int64_t& purse = isCash ? user.cash : user.gold;
  if (purse < cost) return ReplyWithDeal(session, NotPaid, {});
  purse -= cost;
  deal.isReOffered = true;
  deal.offers = DrawOffers(session.peers(), deal, terms->reOfferCount);
  ReplyWithDeal(session, kOK, deal);
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_TRADE_SELECT) {
  using enum Net::GProtocol::TradeSelectRefusal;
  User& user = session.user();
  PlayerDeal& deal = user.Of<Trades>().players;
  int index = in.ReadByte() - 1;
  if (!HasIndex(deal.offers, index))
    return session.Reply(deal.offers.empty() ? IsOver : NoSuchOffer, kCardOffer, 0, user.gold);
  StandIn::Card& card = user.AddCard(deal.offers[index].playerID);
  card.playStyle = deal.offers[index].playStyle;
  deal = {};
  session.Reply(kOK, kCardOffer, 0, user.gold, card.uniqueID, card.playerID, card.enchant, card.skillUID, card.price,
                card.playStyle, card.rank);
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_OFFER_CHECK) {
  enum State : uint8_t { kNothing, kOffered, kReOffered };
  const PlayerDeal& deal = session.user().Of<Trades>().players;
  session.Reply(uint8_t{deal.offers.empty() ? kNothing : deal.isReOffered ? kReOffered : kOffered}, OffersOf(deal));
}
