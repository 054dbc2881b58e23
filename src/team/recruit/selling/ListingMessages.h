#pragma once

#include "economy/market/AuctionRecords.h"
#include "net/Result.h"

class PacketRead;

// Messages about the user's own cards on the market.
namespace Net::GProtocol {

using AuctionListings = std::vector<Auction::DefaultRegistInfo>;

Result OnSend_R_AUCTION_REGIST_COUNT();
Result OnRecv_A_AUCTION_REGIST_COUNT(PacketRead& in);
enum class ListingInfoRefusal : int { NoSuchCard = 1, Barred };
/// Asks which prices are allowed for a card, and which offers of the same player the market has.
Result OnSend_R_AUCTION_REGIST_INFO(int uniqueID, int playerID, uint8_t enchant, uint8_t rank);
Result OnRecv_A_AUCTION_REGIST_INFO(PacketRead& in, Auction::DefaultRegistInfo& listing,
                                    std::vector<Auction::DefaultInfo>& offers);
enum class ListingRefusal : int { NoSuchCard = 1, BadPrice, TooLittleGold, InLineup, OnLoan, TooMany, Barred };
Result OnSend_R_AUCTION_REGIST(int uniqueID, int64_t price, bool isLock);
Result OnRecv_A_AUCTION_REGIST(PacketRead& in, Auction::DefaultRegistInfo& listing);
/// The server's reasons to refuse a request about an existing listing, such as to list an unsold card again.
enum class ListedRefusal : int { DoneAlready = 1, BadPrice, TooLittleGold };
Result OnSend_R_AUCTION_REREGIST_INFO(int64_t tradeNo);
Result OnRecv_A_AUCTION_REREGIST_INFO(PacketRead& in, Auction::DefaultRegistInfo& listing,
                                      std::vector<Auction::DefaultInfo>& offers);
Result OnSend_R_AUCTION_REREGIST(const Auction::DefaultRegistInfo& listing);
Result OnRecv_A_AUCTION_REREGIST(PacketRead& in, Auction::DefaultRegistInfo& listing);

Result OnSend_R_AUCTION_REGIST_HISTORY();
Result OnRecv_A_AUCTION_REGIST_HISTORY(PacketRead& in, AuctionListings& listings);
/// Collects the price of sold cards.
Result OnSend_R_AUCTION_SOLD_RECV(const std::vector<int64_t>& lstTradeNo);
Result OnRecv_A_AUCTION_SOLD_RECV(PacketRead& in, Auction::RegistReward& reward);
/// Takes an unsold card back.
Result OnSend_R_AUCTION_FAILED_RECV(int64_t tradeNo);
Result OnRecv_A_AUCTION_FAILED_RECV(PacketRead& in, Auction::DefaultInfo& card);
Result OnRecv_E_AUCTION_ITEM_SOLD(PacketRead& in, int64_t& tradeNo);

// These sell a listed card to the market itself instead of to another user. The market pays at once.
enum class SaleRefusal : uint8_t { NoSuchListing = 1, NoLongerOnSale, Closed, QuoteChanged, NoCoupon, SoldMeanwhile };
Result OnSend_R_AUCTION_EVENT_SELL_INFO(int64_t tradeNo);
Result OnRecv_A_AUCTION_EVENT_SELL_INFO(PacketRead& in);
Result OnSend_R_AUCTION_EVENT_SELL(const Auction::EventSellInfo& info, int couponUID);
Result OnRecv_A_AUCTION_EVENT_SELL(PacketRead& in, Auction::EventSellResult& sale);

}  // namespace Net::GProtocol
