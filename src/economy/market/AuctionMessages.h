#pragma once

#include "economy/market/WeeklyPrice.h"
#include "net/Result.h"

class PacketRead;
struct PriceKey;

// The player market.
namespace Net::GProtocol {

Result OnSend_R_AUCTION_WEEKLY_PRICE(int playerID, uint8_t enchant, uint8_t rank);
/// Also gives today's price to the user's cards of that design.
Result OnRecv_A_AUCTION_WEEKLY_PRICE(PacketRead& in, Auction::WeeklyPrice& graph);
Result OnSend_R_AUCTION_BASEPRICE_EX(const std::vector<PriceKey>& lstReq);
Result OnRecv_A_AUCTION_BASEPRICE_EX(PacketRead& in);
Result OnRecv_E_AUCTION_ITEM_SOLD(PacketRead& in, int64_t& tradeNo);
Result OnSend_N_AUCTION_FAVORITE_ADD(int playerID);
Result OnSend_N_AUCTION_FAVORITE_REMOVE(int playerID);

}  // namespace Net::GProtocol
