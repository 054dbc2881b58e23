#pragma once

#include "economy/market/AuctionRecords.h"
#include "economy/market/prices/WeeklyPrice.h"
#include "net/Result.h"

class PacketRead;
struct PriceKey;

// Messages of the player market for looking, buying and favourites. Those about the user's own listings are in
// `ListingMessages.h`.
namespace Net::GProtocol {

using AuctionOffers = std::vector<Auction::DefaultInfo>;

/// A card of the same player can have different enchant levels and ranks. Reads how many cards of each such version are
/// offered, and at which price.
AuctionOffers ReadVersions(PacketRead& in, int playerID);

/// Asks for the players whom the market shows first.
Result OnSend_R_AUCTION_INITIAL_LIST();
Result OnRecv_A_AUCTION_INITIAL_LIST(PacketRead& in);
/// Asks for the lowest price of each player. `isAddList`, which the answer repeats, is true if the players are added to
/// those on the screen.
Result OnSend_R_AUCTION_BASEPRICE(const std::vector<int>& lstPlayerID, bool isAddList);
Result OnRecv_A_AUCTION_BASEPRICE(PacketRead& in, AuctionOffers& lstInfo, bool& isAddList);
/// Asks for the offers of all versions of a player's card, and for the week's prices of one version.
Result OnSend_R_AUCTION_GOODS_GRAPH(int playerID, uint8_t enchant, uint8_t rank);
Result OnRecv_A_AUCTION_GOODS_GRAPH(PacketRead& in, AuctionOffers& lstInfo, Auction::WeeklyPrice& graph);
Result OnSend_R_AUCTION_WEEKLY_PRICE(int playerID, uint8_t enchant, uint8_t rank);
/// Also updates the price of the user's own cards of that version.
Result OnRecv_A_AUCTION_WEEKLY_PRICE(PacketRead& in, Auction::WeeklyPrice& graph);
Result OnSend_R_AUCTION_BASEPRICE_EX(const std::vector<PriceKey>& lstReq);
Result OnRecv_A_AUCTION_BASEPRICE_EX(PacketRead& in);
Result OnSend_R_AUCTION_CARD_PRICE_DIFF(const std::vector<int>& lstPlayerID);
Result OnRecv_A_AUCTION_CARD_PRICE_DIFF(PacketRead& in, AuctionOffers& lstInfo);

enum class MarketRefusal : int { NoLongerOnSale = 1, PriceChanged, TooLittleGold };
Result OnSend_R_AUCTION_BUY(const Auction::DefaultInfo& offer);
Result OnRecv_A_AUCTION_BUY(PacketRead& in, Auction::DefaultInfo& bought);
Result OnSend_R_AUCTION_BUY_HISTORY();
Result OnRecv_A_AUCTION_BUY_HISTORY(PacketRead& in, AuctionOffers& lstInfo);

// These get a card for tickets. First the server sends the card's price in gold, from which the number of tickets is
// calculated.
enum class TicketPriceRefusal : uint8_t { NotForTickets = 1 };
Result OnSend_R_AUCTION_BASEPRICE_FROM_DB(int playerID, uint8_t enchant, uint8_t rank);
Result OnRecv_A_AUCTION_BASEPRICE_FROM_DB(PacketRead& in, Auction::DefaultInfo& info);
enum class TicketRefusal : uint8_t { TooFewTickets = 1, NotForTickets, NotOnSale, PricesOutOfDate };
Result OnSend_R_MARKET_CARD_DIRECT_BUY(bool isPremium, const Auction::DefaultInfo& card, int useItemCount, int itemUID);
Result OnRecv_A_MARKET_CARD_DIRECT_BUY(PacketRead& in, Auction::DefaultInfo& taken);

Result OnSend_N_AUCTION_FAVORITE_ADD(int playerID);
Result OnSend_N_AUCTION_FAVORITE_REMOVE(int playerID);

}  // namespace Net::GProtocol
