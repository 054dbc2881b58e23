#pragma once

#include "net/IProtocol.h"
#include "net/Result.h"

class TeamManageScene;

/// The requests of team management, and what the user sees of their answers.
// Partial: only what the login, the main menu and the card screens need.
class TeamManageSceneProtocol : public IProtocol {
 public:
  bool Initialize(IScene& obj) override;
  void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) override;

  void OnSend_R_ROSTER_PURCHASE(int purchaseRosterNo);
  void OnSend_R_PLAYER_INVENTORY_EXTEND(int invenNum);
  void OnSend_R_STAFF_INVENTORY_EXTEND(int invenNum);
  // A long list goes out in several requests, each after the answer to the last.
  void OnSend_R_TEAMCARD_RELEASE(const std::vector<int>& uIDs);
  void OnSend_R_TEAMSTAFF_RELEASE(const std::vector<int>& uIDs);
  void OnSend_R_TEAMCARD_LOCK(std::vector<int> uIDs, bool isLock);
  void OnSend_R_TEAMSTAFF_LOCK(std::vector<int> uIDs, bool isLock);

 private:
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
  /// What did not fit into the lock request that is under way.
  std::vector<int> cardsToLock_, staffToLock_;
};
