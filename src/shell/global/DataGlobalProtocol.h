#pragma once

#include "economy/ads/ADTypes.h"
#include "net/NetworkTypes.h"
#include "net/Result.h"
#include "ui/boxes/MessageTypes.h"

class PlayerBase;
class Roster;
struct PriceKey;
struct TodayPlayerInfo;
namespace Brackwood {
struct Result;
}
enum class GoodsCategory : int;
namespace Net {
struct ItemOpenInfo;
struct PlayerSkillResultInfo;
}  // namespace Net
namespace UserPackage {
struct UserPackageItem;
}

/// The receiver of last resort, and the requests that any scene may send.
///
/// A handler calls the message's parser, which updates the managers, and then decides what the user sees.
class DataGlobalProtocol : public Singleton<DataGlobalProtocol> {
 public:
  void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in);
  void OnRecvMessageAx(PROTOCOL_TYPE_AX id, PacketRead& in);
  void OnRecvMessageCx(PROTOCOL_TYPE_CX id, PacketRead& in);

  /// Sets the totals, of which a negative one means unchanged, and redraws the top bar.
  void RefreshMoney(int64_t nRemainCash, int64_t nRemainPoint, int64_t nRemainMileage, int nRemainTrainingPoint);

  // Release: these ask the user first. A long list goes out in several requests, each after the answer to the last.
  void OnSend_R_TEAMCARD_RELEASE(const std::vector<int>& uIDs);
  void OnSend_R_TEAMSTAFF_RELEASE(const std::vector<int>& uIDs);
  Net::Result OnRecv_A_TEAMCARD_RELEASE(PacketRead& in, std::vector<Ptr<PlayerBase>>& players);
  Net::Result OnRecv_A_TEAMSTAFF_RELEASE(PacketRead& in);

  // Card details
  Net::Result OnRecv_A_TEAMCARD_SKILL_REGRANT(PacketRead& in, Net::PlayerSkillResultInfo& info);
  void OnSend_R_TEAMCARD_PLAYSTYLE_REGRANT(int pBaseUID, int itemInvenUID, int itemUID);
  Net::Result OnRecv_A_TEAMCARD_PLAYSTYLE_REGRANT(PacketRead& in);
  Net::Result OnSend_R_CARD_PRICE(int nPlayerID, int nUniqueID, uint8_t btEnchant, uint8_t btRank);
  Net::Result OnRecv_A_CARD_PRICE(PacketRead& in);
  void OnSend_R_AUCTION_WEEKLY_GRAPH(int nPlayerUID, uint8_t btEnchant, uint8_t btRank);
  /// Takes the keys whose price is known out of the list, and asks for the rest.
  void OnSend_R_AUCTION_BASEPRICE_EX(std::vector<PriceKey>& lstReq);
  bool OnSend_R_USER_LINEUP(int userIndex, uint8_t userDivision);
  bool OnRecv_A_USER_LINEUP(PacketRead& in);

  // Shop
  void OnSend_R_SHOP_BUY(int goodsID, int slotIndex, std::array<uint8_t, 4> option = {}, uint8_t isADReward = 0);
  /// Whether a bought item is announced with a toast.
  static bool IsMessageDisplay(int nItemUID, int nItemInvenUID);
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
  bool OnOpen_RandomItemOpenInfo(const Net::ItemOpenInfo& openInfo);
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
  /// Empty for an unknown code.
  static std::string_view AdjustEventName(uint8_t type);

  // Store, achievements and adverts; their sources are in platform/
  bool OnSend_R_Init(std::string_view playerID, std::string_view productID, std::string_view itemID,
                     std::string_view phoneNumber);
  bool OnRecv_A_Init(PacketRead& in);
  void OnPurchase(const Brackwood::Result& result);
  bool OnSend_R_Verify(std::string_view playerID, std::string_view purchases, bool isRemain,
                       std::string_view phoneNumber);
  void OnRecv_A_Verify(PacketRead& in);
  Net::Result Recv_A_Verify(PacketRead& in);
  void OnRecv_E_GOOGLE_ACHIEVEMENT(PacketRead& in);
  void OnSend_N_COMMERCIAL_INFO(ADAction actionType, ADCategory commercialMenu, int param = -1);
  /// The type is an `AdvertisingData::Type`.
  void OnSend_R_COMMERCIAL_BOX_REWARD(int type);
  void OnRecv_A_COMMERCIAL_BOX_REWARD(PacketRead& in);
  void OnSend_R_COMMERCIAL_BINGO_INFO();
  void OnRecv_A_COMMERCIAL_BINGO_INFO(PacketRead& in);
  void OnSend_R_COMMERCIAL_BINGO_SLOT_OPEN(int index);
  void OnRecv_A_COMMERCIAL_BINGO_SLOT_OPEN(PacketRead& in);

  /// The user invited to a friendly match, until the server has answered.
  int vsUserIndex = 0;
  std::string vsUserName;

 private:
  void OnRecv_E_USER_LOGOUT(PacketRead& in);

  void OnMsgPlayerRelease(MsgID id);
  void OnMsgStaffRelease(MsgID id);

  void OnRecv_SkillRegrant(PacketRead& in);
  void OnRecv_A_TEAMCARD_RECORD(PacketRead& in);
  void OnRecv_A_AUCTION_WEEKLY_GRAPH(PacketRead& in);
  void OnRecv_A_AUCTION_BASEPRICE_EX(PacketRead& in);
  void OnRecv_E_AUCTION_ITEM_SOLD(PacketRead& in);

  void OnRecv_A_SHOP_BUY(PacketRead& in);
  static void MessagePlayerDelay();
  static void MessageStaffDelay();

  void OnRecv_A_SHOP_LIST(PacketRead& in);
  void OnRecv_A_SHOP_BIGSALE_LIST(PacketRead& in);
  void OnRecv_A_SHOP_PREMIUM_BUFF_LIST(PacketRead& in);
  void OnRecv_A_SHOP_COMEBACK_LIST(PacketRead& in);
  void OnRecv_A_SHOP_SPECIAL_LIST(PacketRead& in);
  void OnRecv_A_SHOP_EVENT(PacketRead& in);
  void OnRecv_E_SHOP_MISSION_CONDITION(PacketRead& in);
  void OnRecv_A_SHOP_USER_PACKAGE_LIST(PacketRead& in);
  void OnRecv_A_SHOP_USER_PACKAGE_CHOICE_UPDATE(PacketRead& in);

  void OnRecv_A_SHOP_DAILY_CARD_LIST(PacketRead& in);
  void OnRecv_A_SHOP_DAILY_CARD_UPDATE_BUY(PacketRead& in);
  void OnRecv_A_SHOP_DAILY_CARD_CHECK(PacketRead& in);
  void OnRecv_E_SHOP_CHAIN_LIST(PacketRead& in);
  void ChainGoodsListEmpty();
  void ChainGoodsAllPuchased();
  void OnRecv_A_SHOP_MISSION_LIST(PacketRead& in);
  void OnRecv_A_MISSION_PRODUCT_RECV(PacketRead& in);

  void OnRecv_E_CARD_OPEN(PacketRead& in);
  void OnRecv_E_STAFF_OPEN(PacketRead& in);
  void OnRecv_E_CARD_SELECT(PacketRead& in);
  void OnRecv_E_PACKAGE_OPEN(PacketRead& in);
  void OnRecv_E_MONEYPACK_OPEN(PacketRead& in);
  void OnRecv_A_AGENT_INFO(PacketRead& in);
  void OnRecv_A_AGENT_START(PacketRead& in);
  void OnRecv_A_AGENT_UPDATE(PacketRead& in);

  void OnRecv_E_DAILY_UPDATE(PacketRead& in);
  void OnRecv_E_COMEBACK_MISSION_CHECK(PacketRead& in);
  void OnRecv_E_DAILY_MISSION_CHECK(PacketRead& in);
  void OnRecv_E_CLUB_MISSION_CHECK(PacketRead& in);
  void OnRecv_E_ACHIEVEMENT_CHECK(PacketRead& in);
  void OnRecv_E_MISSION_CHECK_COMPLETE(PacketRead& in);

  void OnRecv_A_EXERCISE_INVITE_SEND(PacketRead& in);
  void OnRecv_A_EXERCISE_INVITE_SEND_CANCEL(PacketRead& in);
  void OnRecv_E_EXERCISE_INVITE(PacketRead& in);
  void OnRecv_A_EXERCISE_INVITE_JOIN(PacketRead& in);
  void OnRecv_E_EXERCISE_INVITE_DENY(PacketRead& in);
  void OnRecv_E_EXERCISE_INFO(PacketRead& in);
  void OnRecv_A_FRIEND_REQUEST(PacketRead& in);
  void OnRecv_E_FRIEND_REQUEST(PacketRead& in);

  void OnRecv_E_CLUB_JOIN_FINISH(PacketRead& in);
  void OnRecv_A_CLUB_CONNECT(PacketRead& in);
  void OnRecv_A_CLUB_BUFF_INFO(PacketRead& in);
  void OnRecv_E_CLUB_NEWSFEED(PacketRead& in);
  void OnRecv_E_CLUB_REDBEAN_UPDATE(PacketRead& in);

  void OnRecv_A_TUTORIAL_COMPLETE(PacketRead& in);
  void OnRecv_E_CONTENTS_NOTIFY(PacketRead& in);
  void OnRecv_E_CONTENTS_NOTIFY_EX(PacketRead& in);
  void OnRecv_A_EVENT_POPUP_INFO(PacketRead& in);
  void OnRecv_A_USER_CASH_INFO(PacketRead& in);
  void OnRecv_A_ITEM_EXCHANGE_INFO(PacketRead& in);
  void OnRecv_A_SERVER_EVENT_INFO(PacketRead& in);
  void OnRecv_E_ADJUST_FUNNEL_UPDATE(PacketRead& in);

  /// The ids that the open confirmation is about.
  std::vector<int> tempRelUIDs, tempRelStaffUIDs;
  /// Confirmed, and waiting for their turn.
  std::vector<int> unsentUIDs_, unsentStaffUIDs_;
};
