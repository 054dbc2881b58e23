#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/utility/SearchUtility.h"
#include "team/recruit/selling/ListingMessages.h"

using namespace Net::GProtocol;

namespace {

void CashIn(Fan& fan) {
  Fan::Must(OnSend_R_AUCTION_REGIST_HISTORY());
  PacketRead list = fan.Await(PROTOCOL_TYPE::A_AUCTION_REGIST_HISTORY);
  AuctionListings listings;
  Fan::Must(OnRecv_A_AUCTION_REGIST_HISTORY(list, listings));
  std::vector<int64_t> sold;
  for (const Auction::DefaultRegistInfo& listing : listings) {
    if (listing.stat == Auction::AuctionRegistState::SaleOk) sold.push_back(listing.defInfo.tradeNo);
  }
  if (sold.empty()) return;
  Fan::Must(OnSend_R_AUCTION_SOLD_RECV(sold));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_AUCTION_SOLD_RECV);
  Auction::RegistReward reward;
  Fan::Must(OnRecv_A_AUCTION_SOLD_RECV(in, reward));
}

/// Offers a card at a price at which it is sold within minutes.
void List(Fan& fan, const PlayerBase& card) {
  constexpr int kPercent = 90;
  int uniqueID = card.uniqueID;
  Fan::Must(OnSend_R_AUCTION_REGIST(uniqueID, card.price * kPercent / 100, card.isLock));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_AUCTION_REGIST);
  Auction::DefaultRegistInfo listing;
  Fan::Must(OnRecv_A_AUCTION_REGIST(in, listing));
  Manage::Utility::RemovePlayerCard(Manage::Utility::FindPlayerCard(uniqueID));
}

/// Sells the most expensive spare cards, because their gold brings more power than their experience would.
void SellSpareCards(Fan& fan) {
  constexpr int kMostListings = 10, kTooGoodToUseUp = 15000;
  CardList spare = Fan::SpareCards();
  std::erase_if(spare, std::mem_fn(&PlayerBase::isNoTransfer));
  for (int i = 0; i < std::min(kMostListings, Count(spare)); ++i) {
    Ptr<PlayerBase> dearest = spare[Count(spare) - 1 - i];
    if (dearest->price < kTooGoodToUseUp) return;
    List(fan, *dearest);
  }
}

const Habit kCashIn(Habit::Open, &CashIn);
const Habit kSelling(Habit::Grow, &SellSpareCards);

}  // namespace
