#pragma once

#include "net/Result.h"
#include "ui/boxes/MessageTypes.h"

class PacketRead;
class PlayerBase;
struct PriceKey;

/// What any scene may ask of the server, where that takes more than sending a message. Each is defined with its
/// feature, beside the answer; a plain request is called where it is built, in `Net::GProtocol`.
class DataGlobalProtocol : public Singleton<DataGlobalProtocol> {
 public:
  /// Sets the totals, of which a negative one means unchanged, and redraws the top bar.
  void RefreshMoney(int64_t nRemainCash, int64_t nRemainPoint, int64_t nRemainMileage, int nRemainTrainingPoint);

  // Release: these ask the user first. A long list goes out in several requests, each after the answer to the last.
  void OnSend_R_TEAMCARD_RELEASE(const std::vector<int>& uIDs);
  void OnSend_R_TEAMSTAFF_RELEASE(const std::vector<int>& uIDs);
  Net::Result OnRecv_A_TEAMCARD_RELEASE(PacketRead& in, std::vector<Ptr<PlayerBase>>& players);
  Net::Result OnRecv_A_TEAMSTAFF_RELEASE(PacketRead& in);

  // What a card is worth
  Net::Result OnSend_R_CARD_PRICE(int nPlayerID, int nUniqueID, uint8_t btEnchant, uint8_t btRank);
  void OnSend_R_AUCTION_WEEKLY_GRAPH(int nPlayerUID, uint8_t btEnchant, uint8_t btRank);
  /// Takes the keys whose price is known out of the list, and asks for the rest.
  void OnSend_R_AUCTION_BASEPRICE_EX(std::vector<PriceKey>& lstReq);

  // Buying
  void OnSend_R_SHOP_BUY(int goodsID, int slotIndex, std::array<uint8_t, 4> option = {}, uint8_t isADReward = 0);
  bool OnSend_R_Init(std::string_view playerID, std::string_view productID, std::string_view itemID,
                     std::string_view phoneNumber);
  bool OnSend_R_Verify(std::string_view playerID, std::string_view purchases, bool isRemain,
                       std::string_view phoneNumber);

  /// The offers of the main menu; each box decides whether it has anything to show.
  static void OnOpenDirectBox();

  // Other users
  void OnSend_R_EXERCISE_INVITE_SEND(int userIndex, const std::string& userName);
  bool OnSend_R_GET_TEAMNAME_BY_PID(const std::string& pid);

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
