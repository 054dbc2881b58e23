#include "economy/market/AuctionMessages.h"

#include "cards/utility/SearchUtility.h"
#include "economy/market/AuctionManager.h"
#include "economy/market/prices/PlayerPriceManager.h"
#include "gamelog/LogSystem.h"
#include "net/Request.h"
#include "user/Balances.h"
#include "user/items/ItemManager.h"

namespace Net::GProtocol {

using enum PROTOCOL_TYPE;
using Auction::DefaultInfo;
using Auction::WeeklyPrice;

namespace {

/// Reads what a card cost on each day, and ignores days before the last seven.
void ReadDays(PacketRead& in, WeeklyPrice& graph) {
  auto days = in.ReadList([&] { return WeeklyPrice::DayInfo{.date = in.ReadInt32(), .price = in.ReadInt64()}; });
  for (const WeeklyPrice::DayInfo& day : days) graph.AddAuctionInfo(day);
  graph.Sort();
}

DefaultInfo ReadLowestPrice(PacketRead& in) { return {.playerID = in.ReadInt32(), .price = in.ReadInt64()}; }

}  // namespace

AuctionOffers ReadVersions(PacketRead& in, int playerID) {
  return in.ReadList([&] {
    DefaultInfo offer{.playerID = playerID};
    in.Into(offer.enchant, offer.price, offer.count, offer.rank);
    return offer;
  });
}

Result OnSend_R_AUCTION_INITIAL_LIST() { return Request(R_AUCTION_INITIAL_LIST); }

Result OnRecv_A_AUCTION_INITIAL_LIST(PacketRead& in) {
  Answered(R_AUCTION_INITIAL_LIST);
  auto shown = in.ReadIDs();
  AuctionManager::Inst().recruitInfo.SetSearchResult(std::move(shown));
  return Result::OK;
}

Result OnSend_R_AUCTION_BASEPRICE(const std::vector<int>& lstPlayerID, bool isAddList) {
  return Request(R_AUCTION_BASEPRICE, Counted<uint8_t>(lstPlayerID), isAddList);
}

Result OnRecv_A_AUCTION_BASEPRICE(PacketRead& in, AuctionOffers& lstInfo, bool& isAddList) {
  Answered(R_AUCTION_BASEPRICE);
  lstInfo = in.ReadList([&] { return ReadLowestPrice(in); });
  isAddList = in.ReadByte() == 1;
  return Result::OK;
}

Result OnSend_R_AUCTION_GOODS_GRAPH(int playerID, uint8_t enchant, uint8_t rank) {
  return Request(R_AUCTION_GOODS_GRAPH, playerID, enchant, rank);
}

Result OnRecv_A_AUCTION_GOODS_GRAPH(PacketRead& in, AuctionOffers& lstInfo, WeeklyPrice& graph) {
  if (Result result = Answer<int>(R_AUCTION_GOODS_GRAPH, in); !result.isOK()) return result;
  graph.playerID = in.ReadInt32();
  graph.enchant = in.ReadByte();
  in.Into(graph.todayInfo.date, graph.todayInfo.price);
  lstInfo = ReadVersions(in, graph.playerID);
  ReadDays(in, graph);
  graph.rank = in.ReadByte();
  return Result::OK;
}

Result OnSend_R_AUCTION_WEEKLY_PRICE(int playerID, uint8_t enchant, uint8_t rank) {
  return Request(R_AUCTION_WEEKLY_PRICE, playerID, enchant, rank);
}

Result OnRecv_A_AUCTION_WEEKLY_PRICE(PacketRead& in, WeeklyPrice& graph) {
  if (Result result = Answer<int>(R_AUCTION_WEEKLY_PRICE, in); !result.isOK()) return result;
  graph.playerID = in.ReadInt32();
  graph.enchant = in.ReadByte();
  in.Into(graph.todayInfo.price, graph.todayInfo.date);
  ReadDays(in, graph);
  graph.rank = in.ReadByte();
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

Result OnSend_R_AUCTION_CARD_PRICE_DIFF(const std::vector<int>& lstPlayerID) {
  return Request(R_AUCTION_CARD_PRICE_DIFF, Counted<uint8_t>(lstPlayerID));
}

Result OnRecv_A_AUCTION_CARD_PRICE_DIFF(PacketRead& in, AuctionOffers& lstInfo) {
  Answered(R_AUCTION_CARD_PRICE_DIFF);
  lstInfo = in.ReadList([&] { return ReadLowestPrice(in); });
  return Result::OK;
}

Result OnSend_R_AUCTION_BUY(const DefaultInfo& offer) {
  return Request(R_AUCTION_BUY, offer.playerID, offer.enchant, offer.price, offer.rank);
}

Result OnRecv_A_AUCTION_BUY(PacketRead& in, DefaultInfo& bought) {
  if (Result result = Answer<int>(R_AUCTION_BUY, in); !result.isOK()) return result;
  int64_t gold;
  in.Into(bought.tradeNo, bought.playerID, bought.enchant, bought.price, gold, bought.rank);
  ApplyBalance(E_GAME_MONEY::eGM_POINT, gold);
  return Result::OK;
}

Result OnSend_R_AUCTION_BUY_HISTORY() { return Request(R_AUCTION_BUY_HISTORY); }

Result OnRecv_A_AUCTION_BUY_HISTORY(PacketRead& in, AuctionOffers& lstInfo) {
  if (Result result = Answer<int>(R_AUCTION_BUY_HISTORY, in); !result.isOK()) return result;
  lstInfo = in.ReadList([&] {
    DefaultInfo bought;
    in.Into(bought.tradeNo, bought.playerID, bought.enchant, bought.price, bought.rank);
    return bought;
  });
  return Result::OK;
}

Result OnSend_R_AUCTION_BASEPRICE_FROM_DB(int playerID, uint8_t enchant, uint8_t rank) {
  return Request(R_AUCTION_BASEPRICE_FROM_DB, playerID, enchant, rank);
}

Result OnRecv_A_AUCTION_BASEPRICE_FROM_DB(PacketRead& in, DefaultInfo& info) {
  if (Result result = Answer(R_AUCTION_BASEPRICE_FROM_DB, in); !result.isOK()) return result;
  in.Into(info.playerID, info.enchant, info.rank, info.price);
  return Result::OK;
}

Result OnSend_R_MARKET_CARD_DIRECT_BUY(bool isPremium, const DefaultInfo& card, int useItemCount, int itemUID) {
  return Request(R_MARKET_CARD_DIRECT_BUY, isPremium, card.playerID, useItemCount, card.enchant, card.rank, itemUID);
}

Result OnRecv_A_MARKET_CARD_DIRECT_BUY(PacketRead& in, DefaultInfo& taken) {
  if (Result result = Answer(R_MARKET_CARD_DIRECT_BUY, in); !result.isOK()) return result;
  uint8_t isPremium;
  int ticketUID, ticketsLeft;
  in.Into(isPremium, ticketUID, ticketsLeft, taken.playerID, taken.enchant, taken.rank);
  ItemManager::Inst().ChangeItemCount(ticketUID, ticketsLeft);
  return Result::OK;
}

Result OnSend_N_AUCTION_FAVORITE_ADD(int playerID) {
  Result result = Notify(N_FAVORITE_ADD, playerID);
  Log::LogSystem::OnSend_Bookmark_Log(playerID);
  return result;
}
Result OnSend_N_AUCTION_FAVORITE_REMOVE(int playerID) { return Notify(N_FAVORITE_REMOVE, playerID); }

}  // namespace Net::GProtocol
