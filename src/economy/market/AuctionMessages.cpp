#include "economy/market/AuctionMessages.h"

#include "cards/PlayerPriceManager.h"
#include "cards/utility/SearchUtility.h"
#include "economy/market/AuctionManager.h"
#include "net/Request.h"

namespace Net::GProtocol {

using enum PROTOCOL_TYPE;

Result OnSend_R_AUCTION_WEEKLY_PRICE(int playerID, uint8_t enchant, uint8_t rank) {
  return Request(R_AUCTION_WEEKLY_PRICE, playerID, enchant, rank);
}

Result OnRecv_A_AUCTION_WEEKLY_PRICE(PacketRead& in, Auction::WeeklyPrice& graph) {
  if (Result result = Answer<int>(R_AUCTION_WEEKLY_PRICE, in); !result.isOK()) return result;
  graph.playerID = in.ReadInt32();
  graph.enchant = in.ReadByte();
  in.Into(graph.todayInfo.price, graph.todayInfo.date);
  for (int left = in.ReadCount(); left > 0; --left) graph.AddAuctionInfo({in.ReadInt32(), in.ReadInt64()});
  graph.rank = in.ReadByte();
  graph.Sort();
  Manage::Utility::RefreshPlayerPrice(graph.playerID, graph.enchant, graph.rank, graph.todayInfo.price);
  return Result::OK;
}

Result OnSend_R_AUCTION_BASEPRICE_EX(const std::vector<PriceKey>& lstReq) {
  return Request(R_AUCTION_BASEPRICE_EX, Counted<int16_t>(lstReq, [](PacketWriter& out, const PriceKey& key) {
                   out.Write(key.playerID, uint8_t(key.enchant), uint8_t(key.rank));
                 }));
}

Result OnRecv_A_AUCTION_BASEPRICE_EX(PacketRead& in) {
  Answered(R_AUCTION_BASEPRICE_EX);
  auto prices = in.ReadList<int16_t>([&] {
    int playerID, remainSec;
    uint8_t enchant, rank;
    int64_t price;
    in.Into(playerID, enchant, price, remainSec, rank);
    return PlayerPrice(playerID, enchant, rank, price, remainSec);
  });
  for (const PlayerPrice& price : prices) PlayerPriceManager::Inst().Add(price);
  return Result::OK;
}

Result OnRecv_E_AUCTION_ITEM_SOLD(PacketRead& in, int64_t& tradeNo) {
  uint8_t listed, sold;
  in.Into(listed, tradeNo, sold);
  AuctionManager& market = AuctionManager::Inst();
  market.registCount = market.lobbyInfo.sellCount = listed;
  market.lobbyInfo.soldCount = sold;
  return Result::OK;
}

Result OnSend_N_AUCTION_FAVORITE_ADD(int playerID) { return Notify(N_FAVORITE_ADD, playerID); }
Result OnSend_N_AUCTION_FAVORITE_REMOVE(int playerID) { return Notify(N_FAVORITE_REMOVE, playerID); }

}  // namespace Net::GProtocol
