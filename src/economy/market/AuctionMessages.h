#pragma once

#include "economy/market/AuctionRecords.h"
#include "economy/market/WeeklyPrice.h"
#include "net/Result.h"

class PacketRead;
struct PriceKey;

// The player market: looking, buying and favourites. What concerns the user's own listings is in `ListingMessages.h`.
namespace Net::GProtocol {

using AuctionOffers = std::vector<Auction::DefaultInfo>;

/// The part of an answer that says how many copies of each version of a player are offered at which price.
AuctionOffers ReadVersions(PacketRead& in, int playerID);

/// For the players whom the market shows first.
Result OnSend_R_AUCTION_INITIAL_LIST();
Result OnRecv_A_AUCTION_INITIAL_LIST(PacketRead& in);
/// For the lowest price of each player; `isAddList` comes back with the answer.
Result OnSend_R_AUCTION_BASEPRICE(const std::vector<int>& lstPlayerID, bool isAddList);
Result OnRecv_A_AUCTION_BASEPRICE(PacketRead& in, AuctionOffers& lstInfo, bool& isAddList);
/// For the offers of all versions of a player, and the week's prices of one.
Result OnSend_R_AUCTION_GOODS_GRAPH(int playerID, uint8_t enchant, uint8_t rank);
Result OnRecv_A_AUCTION_GOODS_GRAPH(PacketRead& in, AuctionOffers& lstInfo, Auction::WeeklyPrice& graph);
Result OnSend_R_AUCTION_WEEKLY_PRICE(int playerID, uint8_t enchant, uint8_t rank);
/// Also gives today's price to the user's cards of that design.
Result OnRecv_A_AUCTION_WEEKLY_PRICE(PacketRead& in, Auction::WeeklyPrice& graph);
Result OnSend_R_AUCTION_BASEPRICE_EX(const std::vector<PriceKey>& lstReq);
Result OnRecv_A_AUCTION_BASEPRICE_EX(PacketRead& in);
Result OnSend_R_AUCTION_CARD_PRICE_DIFF(const std::vector<int>& lstPlayerID);
Result OnRecv_A_AUCTION_CARD_PRICE_DIFF(PacketRead& in, AuctionOffers& lstInfo);

Result OnSend_R_AUCTION_BUY(const Auction::DefaultInfo& offer);
Result OnRecv_A_AUCTION_BUY(PacketRead& in, Auction::DefaultInfo& bought);
Result OnSend_R_AUCTION_BUY_HISTORY();
Result OnRecv_A_AUCTION_BUY_HISTORY(PacketRead& in, AuctionOffers& lstInfo);

// With tickets; the server first tells the price that they stand for.
Result OnSend_R_AUCTION_BASEPRICE_FROM_DB(int playerID, uint8_t enchant, uint8_t rank);
Result OnRecv_A_AUCTION_BASEPRICE_FROM_DB(PacketRead& in, Auction::DefaultInfo& info);
Result OnSend_R_MARKET_CARD_DIRECT_BUY(bool isPremium, const Auction::DefaultInfo& card, int useItemCount, int itemUID);
Result OnRecv_A_MARKET_CARD_DIRECT_BUY(PacketRead& in, Auction::DefaultInfo& taken);

Result OnSend_N_AUCTION_FAVORITE_ADD(int playerID);
Result OnSend_N_AUCTION_FAVORITE_REMOVE(int playerID);

}  // namespace Net::GProtocol
