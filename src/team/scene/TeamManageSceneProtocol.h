#pragma once

#include "net/IProtocol.h"
#include "team/roster/RosterMessages.h"

class Roster;
class TeamManageScene;
struct OptimizerData;
struct TeamAbilityData;
namespace TeamManage {
class SetInfo;
}

/// The requests of team management, and what the user sees of their answers.
// Partial: the messages of trade-in, growth, equipment and the badge screens are missing.
class TeamManageSceneProtocol : public IProtocol {
 public:
  bool Initialize(IScene& obj) override;
  void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) override;

  void OnSend_R_TEAMCARD_SWAPLINEUP(const TeamManage::SetInfo& setInfo);
  void OnSend_R_TEAMCARD_SWAPLINEUP_POSITION(const TeamManage::SetInfo& setInfo);
  void OnSend_R_TEAMCARD_SWAPINVEN(const TeamManage::SetInfo& setInfo);
  void OnSend_R_TEAMSTAFF_SWAPINVEN(const TeamManage::SetInfo& setInfo);
  void OnSend_R_LINEUP_OPTIMIZE(int rosterNo, bool isBatters, const std::vector<OptimizerData>& lineup);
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

  Ref<TeamManageScene> scene;
  /// Puts back what `GiveUpBadges` took off.
  Callback<> restoreBadges_;
  /// What did not fit into the lock request that is under way.
  std::vector<int> cardsToLock_, staffToLock_;
};
