#pragma once

#include "cards/CardMessages.h"
#include "economy/MoneyUtility.h"
#include "economy/market/AuctionMessages.h"
#include "economy/market/prices/PlayerPriceManager.h"
#include "economy/shop/PurchaseMessages.h"
#include "economy/shop/offers/PresentOffers.h"
#include "economy/store/StoreMessages.h"
#include "net/Request.h"
#include "social/club/ClubMessages.h"
#include "social/friends/MatchInviteMessages.h"
#include "team/inventory/Releases.h"

/// The messages that any scene may need, in one place. Each call is passed on to the feature that it belongs to.
class DataGlobalProtocol : public Singleton<DataGlobalProtocol> {
 public:
  void RefreshMoney(int64_t nRemainCash, int64_t nRemainPoint, int64_t nRemainMileage, int nRemainTrainingPoint) {
    Manage::App::Utility::RefreshMoney(nRemainCash, nRemainPoint, nRemainMileage, nRemainTrainingPoint);
  }

  void OnSend_R_TEAMCARD_RELEASE(const std::vector<int>& uIDs) { Releases::AskForPlayers(uIDs); }
  void OnSend_R_TEAMSTAFF_RELEASE(const std::vector<int>& uIDs) { Releases::AskForStaff(uIDs); }
  Net::Result OnRecv_A_TEAMCARD_RELEASE(PacketRead& in, std::vector<Ptr<PlayerBase>>& players) {
    return Releases::OnPlayersReleased(in, players);
  }
  Net::Result OnRecv_A_TEAMSTAFF_RELEASE(PacketRead& in) { return Releases::OnStaffReleased(in); }

  Net::Result OnSend_R_CARD_PRICE(int nPlayerID, int nUniqueID, uint8_t btEnchant, uint8_t btRank) {
    return Net::GProtocol::OnSend_R_CARD_PRICE(nPlayerID, nUniqueID, btEnchant, btRank);
  }
  void OnSend_R_AUCTION_WEEKLY_GRAPH(int nPlayerUID, uint8_t btEnchant, uint8_t btRank) {
    Net::GProtocol::OnSend_R_AUCTION_WEEKLY_PRICE(nPlayerUID, btEnchant, btRank);
  }
  void OnSend_R_AUCTION_BASEPRICE_EX(const std::vector<PriceKey>& lstReq) { PlayerPriceManager::Inst().Ask(lstReq); }

  void OnSend_R_SHOP_BUY(int goodsID, int slotIndex, std::array<uint8_t, 4> option = {}, uint8_t isADReward = 0) {
    Net::GProtocol::OnSend_R_SHOP_BUY(goodsID, slotIndex, option, isADReward);
  }
  bool OnSend_R_Init(std::string_view playerID, std::string_view productID, std::string_view itemID,
                     std::string_view phoneNumber) {
    return Net::GProtocol::OnSend_R_IAP_INIT(playerID, productID, itemID, phoneNumber);
  }
  bool OnSend_R_Verify(std::string_view playerID, std::string_view purchases, bool isRemain,
                       std::string_view phoneNumber) {
    return Net::GProtocol::OnSend_R_IAP_VERIFY(playerID, purchases, isRemain, phoneNumber);
  }
  static void OnOpenDirectBox() { PresentMenuOffers(); }

  void OnSend_R_EXERCISE_INVITE_SEND(int userIndex, const std::string& userName) {
    Net::GProtocol::OnSend_R_EXERCISE_INVITE_SEND(userIndex, userName);
  }
  bool OnSend_R_GET_TEAMNAME_BY_PID(const std::string& pid) {
    return Net::Request(PROTOCOL_TYPE::R_GET_TEAMNAME_BY_PID, pid).isOK();
  }
};
