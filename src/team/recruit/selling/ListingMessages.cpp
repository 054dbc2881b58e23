/*
 * Sends the requests about the user's own listings and reads the answers. Values have no names in
 * the packet, so the order of the reads, and the type of each target, must match what the server
 * writes. Answers that can be refused check the result first and return before they read or store
 * anything else, so a refusal leaves the out parameters and the shared state as they were. On
 * success, counts and quotes go to `AuctionManager` and gold goes to `ApplyBalance`, before the
 * caller updates any page.
 */
#include "team/recruit/selling/ListingMessages.h"

#include "economy/market/AuctionManager.h"
#include "economy/market/AuctionMessages.h"
#include "net/Request.h"
#include "user/Balances.h"
#include "user/items/ItemManager.h"

namespace Net::GProtocol {

using enum PROTOCOL_TYPE;
using Auction::DefaultInfo;
using Auction::DefaultRegistInfo;

Result OnSend_R_AUCTION_REGIST_COUNT() { return Request(R_AUCTION_REGIST_COUNT); }

Result OnRecv_A_AUCTION_REGIST_COUNT(PacketRead& in) {
  // This answer carries no result to check, so the request is only marked as answered, and the
  // function returns `OK` in every case.
  Answered(R_AUCTION_REGIST_COUNT);
  uint8_t most, listed;
  in.Into(most, listed);
  AuctionManager::Inst().registCountMax = most;
  AuctionManager::Inst().registCount = listed;
  return Result::OK;
}

Result OnSend_R_AUCTION_REGIST_INFO(int uniqueID, int playerID, uint8_t enchant, uint8_t rank) {
  return Request(R_AUCTION_REGIST_INFO, uniqueID, playerID, enchant, rank);
}

Result OnRecv_A_AUCTION_REGIST_INFO(PacketRead& in, DefaultRegistInfo& listing, std::vector<DefaultInfo>& offers) {
  if (Result result = Answer<int>(R_AUCTION_REGIST_INFO, in); !result.isOK()) return result;
  DefaultInfo& card = listing.defInfo;
  in.Into(listing.uID, card.playerID, card.enchant, listing.minPrice, listing.maxPrice, listing.avgPrice, card.rank);
  // The offers don't repeat the player's id, so it is passed in and must have been read before.
  offers = ReadVersions(in, card.playerID);
  Auction::SortVersions(offers);
  AuctionManager::Inst().registUID = listing.uID;
  return Result::OK;
}

Result OnSend_R_AUCTION_REGIST(int uniqueID, int64_t price, bool isLock) {
  return Request(R_AUCTION_REGIST, uniqueID, price, isLock);
}

Result OnRecv_A_AUCTION_REGIST(PacketRead& in, DefaultRegistInfo& listing) {
  if (Result result = Answer<int>(R_AUCTION_REGIST, in); !result.isOK()) return result;
  uint8_t listed;
  int64_t gold;
  // `listing` gets only what the answer holds; the caller needs `uID` to find the card and remove
  // it.
  in.Into(listing.defInfo.playerID, listing.defInfo.enchant, listing.uID, listing.defInfo.tradeNo, listed, gold);
  AuctionManager::Inst().registCount = listed;
  ApplyBalance(E_GAME_MONEY::eGM_POINT, gold);
  return Result::OK;
}

Result OnSend_R_AUCTION_REREGIST_INFO(int64_t tradeNo) { return Request(R_AUCTION_REREGIST_INFO, tradeNo); }

Result OnRecv_A_AUCTION_REREGIST_INFO(PacketRead& in, DefaultRegistInfo& listing, std::vector<DefaultInfo>& offers) {
  if (Result result = Answer<int>(R_AUCTION_REREGIST_INFO, in); !result.isOK()) return result;
  DefaultInfo& card = listing.defInfo;
  in.Into(card.playerID, card.enchant, card.tradeNo, listing.prevPrice, listing.minPrice, listing.maxPrice,
          listing.avgPrice);
  // The trade number is still that of the ended listing. It is kept apart because `tradeNo`
  // changes once the card is listed again.
  listing.oldTradeNo = card.tradeNo;
  listing.stat = in.ReadEnum<Auction::AuctionRegistState>();
  card.rank = in.ReadByte();
  offers = ReadVersions(in, card.playerID);
  return Result::OK;
}

// `tradeNo` is still the old number here, since the server gives out the new one only in its
// answer. `userPrice` is the price asked for this time.
Result OnSend_R_AUCTION_REREGIST(const DefaultRegistInfo& listing) {
  const DefaultInfo& card = listing.defInfo;
  return Request(R_AUCTION_REREGIST, card.tradeNo, uint8_t(listing.stat), card.playerID, card.enchant,
                 listing.userPrice, card.rank);
}

Result OnRecv_A_AUCTION_REREGIST(PacketRead& in, DefaultRegistInfo& listing) {
  if (Result result = Answer<int>(R_AUCTION_REREGIST, in); !result.isOK()) return result;
  DefaultInfo& card = listing.defInfo;
  int seconds;
  uint8_t listed;
  int64_t gold;
  // Old and new trade number both come from the server, so the caller can replace the right record
  // without remembering what it asked for.
  in.Into(listing.oldTradeNo, card.tradeNo, seconds, card.playerID, card.enchant, card.price, listed, gold, card.rank);
  // The packet gives a duration and not a point in time, so the timer starts when the answer is
  // read.
  listing.expireTimer.Active(seconds);
  // The answer has no state; a listing that was just accepted is on sale.
  listing.stat = Auction::AuctionRegistState::Sale;
  AuctionManager::Inst().registCount = listed;
  ApplyBalance(E_GAME_MONEY::eGM_POINT, gold);
  return Result::OK;
}

Result OnSend_R_AUCTION_REGIST_HISTORY() { return Request(R_AUCTION_REGIST_HISTORY); }

Result OnRecv_A_AUCTION_REGIST_HISTORY(PacketRead& in, AuctionListings& listings) {
  if (Result result = Answer<int>(R_AUCTION_REGIST_HISTORY, in); !result.isOK()) return result;
  // Comes before the list in the packet, so it must be read first, though it is stored only at the
  // end.
  uint8_t listed = in.ReadByte();
  // Runs once for each listing. The reads are separate statements because their order matters, and
  // each listing gets its own running timer.
  listings = in.ReadList([&] {
    DefaultRegistInfo listing;
    DefaultInfo& card = listing.defInfo;
    in.Into(card.tradeNo, card.playerID, card.enchant, card.price);
    listing.expireTimer.Active(in.ReadInt32());
    listing.stat = in.ReadEnum<Auction::AuctionRegistState>();
    in.Into(listing.btEventSell, card.rank);
    return listing;
  });
  // Follows the list and applies to the market as a whole; each listing has a `btEventSell` of its
  // own besides.
  AuctionManager::Inst().btEventSell = in.ReadByte();
  AuctionManager::Inst().registCount = listed;
  return Result::OK;
}

Result OnSend_R_AUCTION_SOLD_RECV(const std::vector<int64_t>& lstTradeNo) {
  // The length is sent as one byte, so a request can name at most 255 listings.
  return Request(R_AUCTION_SOLD_RECV, Counted<uint8_t>(lstTradeNo));
}

Result OnRecv_A_AUCTION_SOLD_RECV(PacketRead& in, Auction::RegistReward& reward) {
  if (Result result = Answer<int>(R_AUCTION_SOLD_RECV, in); !result.isOK()) return result;
  in.Into(reward.totalGold, reward.commissionPercent, reward.commissionGold);
  // Read by itself as a single byte, whatever the type of the field.
  reward.discountPercent = in.ReadByte();
  int64_t gold;
  in.Into(reward.discountGold, reward.rewardGold, gold);
  reward.lstRewardTradeNo = in.ReadList([&] { return in.ReadInt64(); });
  // The balance comes from `gold`, not from adding up `rewardGold`, which is only kept in
  // `reward`.
  ApplyBalance(E_GAME_MONEY::eGM_POINT, gold);
  return Result::OK;
}

Result OnSend_R_AUCTION_FAILED_RECV(int64_t tradeNo) { return Request(R_AUCTION_FAILED_RECV, tradeNo); }

// Brings neither gold nor a listing count, so `registCount` stays as it is until the next answer
// that has one.
Result OnRecv_A_AUCTION_FAILED_RECV(PacketRead& in, DefaultInfo& card) {
  if (Result result = Answer<int>(R_AUCTION_FAILED_RECV, in); !result.isOK()) return result;
  in.Into(card.tradeNo, card.playerID, card.enchant, card.rank);
  return Result::OK;
}

// An event that no request precedes, so there is nothing to mark as answered and no result to
// check.
Result OnRecv_E_AUCTION_ITEM_SOLD(PacketRead& in, int64_t& tradeNo) {
  uint8_t listed, sold;
  in.Into(listed, tradeNo, sold);
  AuctionManager& market = AuctionManager::Inst();
  // The number of listings is kept in two places, which must stay equal here.
  market.registCount = market.lobbyInfo.btSell = listed;
  market.lobbyInfo.usSold = sold;
  return Result::OK;
}

Result OnSend_R_AUCTION_EVENT_SELL_INFO(int64_t tradeNo) { return Request(R_AUCTION_EVENT_SELL_INFO, tradeNo); }

Result OnRecv_A_AUCTION_EVENT_SELL_INFO(PacketRead& in) {
  // The codes in `SaleRefusal` are single bytes, while the other refusals are read as `int`.
  if (Result result = Answer(R_AUCTION_EVENT_SELL_INFO, in); !result.isOK()) return result;
  // Starts from an empty quote, so nothing of an earlier one remains. The discounted fee and price
  // are not in the answer and have to be filled in before the sale is sent.
  Auction::EventSellInfo quote;
  DefaultInfo& card = quote.playerInfo;
  in.Into(card.tradeNo, card.playerID, card.enchant, quote.priceScout, quote.priceSell, quote.commisionBase,
          quote.commisiionPer, quote.priceMax, quote.priceMin, card.rank);
  AuctionManager::Inst().eventSellInfo = quote;
  return Result::OK;
}

// Sends the discounted fee and price along with the card, so `info` must hold the values for the
// coupon in `couponUID`.
Result OnSend_R_AUCTION_EVENT_SELL(const Auction::EventSellInfo& info, int couponUID) {
  const DefaultInfo& card = info.playerInfo;
  return Request(R_AUCTION_EVENT_SELL, card.tradeNo, card.playerID, card.enchant, info.discountCommisionPer,
                 info.priceDiscountCommision, card.rank, couponUID);
}

Result OnRecv_A_AUCTION_EVENT_SELL(PacketRead& in, Auction::EventSellResult& sale) {
  if (Result result = Answer(R_AUCTION_EVENT_SELL, in); !result.isOK()) return result;
  DefaultInfo& card = sale.playerInfo;
  int64_t gold;
  int couponsLeft, couponUID;
  in.Into(card.tradeNo, card.playerID, card.enchant, sale.rewardGold, gold, card.rank, couponsLeft, couponUID);
  // A value of 0 or less leaves the balance alone.
  if (gold > 0) ApplyBalance(E_GAME_MONEY::eGM_POINT, gold);
  // Runs after a sale without a coupon too, with the id and count that the server sent.
  ItemManager::Inst().ChangeItemCount(couponUID, couponsLeft);
  return Result::OK;
}

}  // namespace Net::GProtocol
