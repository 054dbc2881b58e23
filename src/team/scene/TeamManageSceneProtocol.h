#pragma once

#include "net/IProtocol.h"
#include "team/roster/RosterMessages.h"

class PlayerEnchantUI;
class PlayerTrainingUI;
class PlayerUpgradeSceneUI;
class Roster;
class TeamManageScene;
class TradeScene;
struct OptimizerData;
struct TeamAbilityData;
namespace TeamManage {
class SetInfo;
}

/// The requests of team management, and what the user sees of their answers.
// Partial: the messages of items are missing.
class TeamManageSceneProtocol : public SceneProtocol<TeamManageScene> {
 public:
  void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) override;

  void OnSend_R_TEAMCARD_SWAPLINEUP(const TeamManage::SetInfo& setInfo);
  void OnSend_R_TEAMCARD_SWAPLINEUP_POSITION(const TeamManage::SetInfo& setInfo);
  void OnSend_R_TEAMCARD_SWAPINVEN(const TeamManage::SetInfo& setInfo);
  void OnSend_R_TEAMSTAFF_SWAPINVEN(const TeamManage::SetInfo& setInfo);
  void OnSend_R_LINEUP_OPTIMIZE(int rosterNo, bool isBatters, const std::vector<OptimizerData>& lineup);
  /// The slot changes at once, and changes back if that is refused.
  void EquipBadge(const Ptr<Roster>& roster, const TeamAbilityData& badge);
  /// Takes the badges off for the change of players that follows; they come back if that is refused.
  void GiveUpBadges(const Ptr<Roster>& roster, const std::vector<const TeamAbilityData*>& badges);

  void OnSend_R_PLAYER_INVENTORY_EXTEND(int invenNum);
  void OnSend_R_STAFF_INVENTORY_EXTEND(int invenNum);
  // A long list goes out in several requests, each after the answer to the last.
  void OnSend_R_TEAMCARD_RELEASE(const std::vector<int>& uIDs);
  void OnSend_R_TEAMSTAFF_RELEASE(const std::vector<int>& uIDs);
  void OnSend_R_TEAMCARD_LOCK(std::vector<int> uIDs, bool isLock);
  void OnSend_R_TEAMSTAFF_LOCK(std::vector<int> uIDs, bool isLock);

 private:
  void RefreshOrAlert(Net::Result result, int refusal);
  void OnRecv_A_TEAMCARD_SWAPINVEN(PacketRead& in);
  void OnRecv_A_TEAMSTAFF_SWAPINVEN(PacketRead& in);
  void OnRecv_A_LINEUP_OPTIMIZE(PacketRead& in);
  /// False for any other message.
  bool OnRecvBadgeMessage(PROTOCOL_TYPE id, PacketRead& in);
  static void ReportBadgeBonus(int rosterNo);
  void RegisterBadges(const Ptr<Roster>& roster, std::span<const int> ids);
  void OnRecv_A_TEAM_ABILITY_REGIST(PacketRead& in);
  void AfterChangeOfPlayers(Net::Result result, const Net::GProtocol::BadgeBonus& before);
  void OnRecv_A_ROSTER_PURCHASE(PacketRead& in);
  void OnRecv_A_PLAYER_INVENTORY_EXTEND(PacketRead& in);
  void OnRecv_A_STAFF_INVENTORY_EXTEND(PacketRead& in);
  void OnRecv_A_TEAMCARD_RELEASE(PacketRead& in);
  void OnRecv_A_TEAMSTAFF_RELEASE(PacketRead& in);
  void OnRecv_A_TEAMCARD_LOCK(PacketRead& in);
  void OnRecv_A_TEAMSTAFF_LOCK(PacketRead& in);
  void AdjustSubScene();
  void RefreshAfterPayment();

  // The answers of card growth lie with their tabs. Each tab's first function is false for a message of another.
  using Handler = void (TeamManageSceneProtocol::*)(PacketRead&);
  bool Dispatch(PROTOCOL_TYPE id, PacketRead& in, const std::map<PROTOCOL_TYPE, Handler>& handlers);
  /// Null while another sub-scene is the current one.
  Ref<PlayerUpgradeSceneUI> growthHub() const;
  void GoBackAndTell(StringId notice);
  /// For a refusal which says that the client's prices are out of date.
  void SyncPricesAndGoBack();

  bool OnRecvEnchant(PROTOCOL_TYPE id, PacketRead& in);
  Ref<PlayerEnchantUI> enchantTab() const;
  void OnRecv_A_TEAMCARD_ENCHANT_CARD_PRICE(PacketRead& in);
  void OnRecv_A_TEAMCARD_ENCHANT_EXP(PacketRead& in);
  void OnRecv_A_TEAMCARD_ENCHANT(PacketRead& in);
  void OnRecv_A_TEAMCARD_ENCHANT_RESTORE(PacketRead& in);
  void OnRecv_A_TEAMCARD_PRICE_SYNC(PacketRead& in);

  bool OnRecvTraining(PROTOCOL_TYPE id, PacketRead& in);
  Ref<PlayerTrainingUI> trainingTab() const;
  void OnRecv_A_TEAMCARD_TRAINING(PacketRead& in);
  void OnRecv_A_TEAMCARD_TRAINING_RESET(PacketRead& in);
  void OnRecv_A_TEAMCARD_TRAINING_TRANSFER(PacketRead& in);

  bool OnRecvRankUp(PROTOCOL_TYPE id, PacketRead& in);
  void OnRecv_A_RANK_UP_ENCHANT_DEST_CHOICE(PacketRead& in);
  void OnRecv_A_RANK_UP_ENCHANT(PacketRead& in);

  bool OnRecvAwakening(PROTOCOL_TYPE id, PacketRead& in);
  void OnRecv_A_TEAMCARD_AWAKE_EXP(PacketRead& in);
  void OnRecv_A_TEAMCARD_AWAKE(PacketRead& in);

  bool OnRecvPotential(PROTOCOL_TYPE id, PacketRead& in);
  void OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_OPEN(PacketRead& in);
  void OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_CHANGE(PacketRead& in);
  void OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_REFRESH(PacketRead& in);
  void OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_GROWUP(PacketRead& in);
  void OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_EXPAND(PacketRead& in);

  bool OnRecvStatsTransfer(PROTOCOL_TYPE id, PacketRead& in);
  void OnRecv_A_TEAMCARD_STAT_TRANSFER(PacketRead& in);

  bool OnRecvTrade(PROTOCOL_TYPE id, PacketRead& in);
  /// Null while another sub-scene is the current one.
  Ptr<TradeScene> tradeScene() const;
  void OnRecv_A_TEAMCARD_TRADE(PacketRead& in);
  void OnRecv_A_TEAMCARD_TRADE_SELECT(PacketRead& in);
  void OnRecv_A_TEAMCARD_TRADE_REOFFER(PacketRead& in);
  void OnRecv_A_TEAMCARD_OFFER_CHECK(PacketRead& in);
  void OnRecv_A_TEAMSTAFF_TRADE(PacketRead& in);
  void OnRecv_A_TEAMSTAFF_TRADE_SELECT(PacketRead& in);
  void OnRecv_A_TEAMSTAFF_TRADE_REOFFER(PacketRead& in);
  void OnRecv_A_TEAMSTAFF_TRADE_CHECK(PacketRead& in);

  /// Puts back what `GiveUpBadges` took off.
  Callback<> restoreBadges_;
  /// Gives a roster the badges that the server has for it.
  Callback<> undoRegistration_;
  /// What did not fit into the lock request that is under way.
  std::vector<int> cardsToLock_, staffToLock_;
};
