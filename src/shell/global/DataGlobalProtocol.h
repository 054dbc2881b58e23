#pragma once

#include "economy/ads/ADTypes.h"
#include "net/NetworkTypes.h"
#include "net/Result.h"
#include "ui/boxes/MessageTypes.h"

class PlayerBase;
class Roster;
struct PriceKey;
struct TodayPlayerInfo;
enum class GoodsCategory : int;
namespace UserPackage {
struct UserPackageItem;
}

/// Requests that any scene may send. What comes back stands in the same sources: it calls the message's parser, which
/// updates the managers, and then decides what the user sees.
class DataGlobalProtocol : public Singleton<DataGlobalProtocol> {
 public:
  /// Sets the totals, of which a negative one means unchanged, and redraws the top bar.
  void RefreshMoney(int64_t nRemainCash, int64_t nRemainPoint, int64_t nRemainMileage, int nRemainTrainingPoint);

  // Release: these ask the user first. A long list goes out in several requests, each after the answer to the last.
  void OnSend_R_TEAMCARD_RELEASE(const std::vector<int>& uIDs);
  void OnSend_R_TEAMSTAFF_RELEASE(const std::vector<int>& uIDs);
  Net::Result OnRecv_A_TEAMCARD_RELEASE(PacketRead& in, std::vector<Ptr<PlayerBase>>& players);
  Net::Result OnRecv_A_TEAMSTAFF_RELEASE(PacketRead& in);

  // Card details
  void OnSend_R_TEAMCARD_PLAYSTYLE_REGRANT(int pBaseUID, int itemInvenUID, int itemUID);
  Net::Result OnSend_R_CARD_PRICE(int nPlayerID, int nUniqueID, uint8_t btEnchant, uint8_t btRank);
  void OnSend_R_AUCTION_WEEKLY_GRAPH(int nPlayerUID, uint8_t btEnchant, uint8_t btRank);
  /// Takes the keys whose price is known out of the list, and asks for the rest.
  void OnSend_R_AUCTION_BASEPRICE_EX(std::vector<PriceKey>& lstReq);
  bool OnSend_R_USER_LINEUP(int userIndex, uint8_t userDivision);

  // Shop
  void OnSend_R_SHOP_BUY(int goodsID, int slotIndex, std::array<uint8_t, 4> option = {}, uint8_t isADReward = 0);
  void OnSend_R_SHOP_LIST(GoodsCategory category);
  void OnSend_R_SHOP_MONTHLY_LIST();
  void OnSend_R_SHOP_BIGSALE_LIST(uint8_t category);
  void OnSend_R_SHOP_PREMIUM_BUFF_LIST();
  void OnSend_R_SHOP_COMEBACK_LIST();
  void OnSend_R_SHOP_SPECIAL_LIST();
  void OnSend_R_SHOP_EVENT();
  void OnSend_R_SHOP_USER_PACKAGE_LIST();
  void OnSend_R_SHOP_USER_PACKAGE_CHOICE_UPDATE(int nPackageUID, int nShopUID,
                                                const std::vector<UserPackage::UserPackageItem>& ItemList);
  void OnSend_R_SHOP_DAILY_CARD_LIST();
  void OnSend_R_SHOP_DAILY_CARD_UPDATE_BUY(int nShopUID, uint8_t isCommercial);
  void OnSend_R_SHOP_DAILY_CARD_CHECK(const std::vector<TodayPlayerInfo>& lstInfo);
  void OnSend_N_SHOP_CHAIN_LIST();
  void OnSend_R_SHOP_MISSION_LIST();

  // Packs and the card agent
  void OnSend_R_AGENT_INFO(int goodsID);
  void OnSend_R_AGENT_START(int goodsID);
  void OnSend_R_AGENT_UPDATE(int goodsID, const std::vector<Ptr<PlayerBase>>& list);

  /// The offers of the main menu; each box decides whether it has anything to show.
  static void OnOpenDirectBox();

  // Friendly matches
  void OnSend_R_EXERCISE_INVITE_SEND(int userIndex, const std::string& userName);

  // Club
  static void OnCServerConnectResult(const NetworkResult& result);

  // Notices and server events
  void OnSend_N_TEAM_POWER_UPDATE(const std::array<int, 4>& teamPower);
  /// Either roster may be absent.
  void OnSend_R_TEAM_ABILITY_ALL_REGIST(const Ptr<Roster>& rosterA, const Ptr<Roster>& rosterB);
  void OnSend_R_SERVER_EVENT_INFO();
  void OnSend_N_TEAM_ABILITY_FUNCTION_STAT_UPDATE(uint8_t rosterNo, int badgeStatPitcher, int badgeStatBatter);
  bool OnSend_R_GET_TEAMNAME_BY_PID(const std::string& pid);

  // Store and adverts
  bool OnSend_R_Init(std::string_view playerID, std::string_view productID, std::string_view itemID,
                     std::string_view phoneNumber);
  bool OnSend_R_Verify(std::string_view playerID, std::string_view purchases, bool isRemain,
                       std::string_view phoneNumber);
  void OnSend_N_COMMERCIAL_INFO(ADAction actionType, ADCategory commercialMenu, int param = -1);
  /// The type is an `AdvertisingData::Type`.
  void OnSend_R_COMMERCIAL_BOX_REWARD(int type);
  void OnSend_R_COMMERCIAL_BINGO_INFO();
  void OnSend_R_COMMERCIAL_BINGO_SLOT_OPEN(int index);

  /// The user whom this one has invited to a friendly match last.
  std::string vsUserName;

 private:
  void OnMsgPlayerRelease(MsgID id);
  void OnMsgStaffRelease(MsgID id);

  /// The ids that the open confirmation is about.
  std::vector<int> tempRelUIDs, tempRelStaffUIDs;
  /// Confirmed, and waiting for their turn.
  std::vector<int> unsentUIDs_, unsentStaffUIDs_;
};
