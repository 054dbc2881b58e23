#pragma once

#include "cards/PlayerBase.h"
#include "cards/lists/PlayerListGroupUI.h"
#include "team/inventory/PlayerInvenTypes.h"
#include "team/scene/TeamManageSubScene.h"
#include "ui/boxes/MessageTypes.h"

class PlayerInvenSceneUI;

/// The card inventory: switches between its tabs, and reacts to its buttons by asking the server or opening other
/// screens.
class PlayerInvenScene : public TeamManageSubScene {
 public:
  using ListState = TeamManage::PlayerInven::ListState;
  using UIDs = const std::vector<int>&;

  explicit PlayerInvenScene(TeamManageScene& scene) : TeamManageSubScene(scene, Type::PlayerInven) {}

  /// Empty for the staff tab.
  static CardList GetPlayerList(ListState state);
  static bool Check_RosterB();

  void Enter() override;
  void Exit() override;
  void Refresh() override { Apply(); }
  std::function<void()> Restorer() override;
  void Adjust() override;
  void Adjust(UIDs staffUIDs);
  void Apply();
  void Apply(ListState state);

  /// Locks or unlocks the cards; those that don't fit into one request follow after its answer.
  void SendLock(std::vector<int> uids, bool isLock);
  void SendStaffLock(std::vector<int> uids, bool isLock);

  /// The cards that did not fit into the request that is under way.
  std::vector<int> playersToLock, staffToLock;

 private:
  /// Draws the current tab.
  void Apply(const PlayerListGroupUI::View& view);
  void ShowList(const PlayerListGroupUI::View& view);
  void OnClickTab(ListState state);
  void OnMsgRosterPurchase(MsgID id);

  void OnClickPlus(bool isPlayer);
  void BuyRoom(bool isPlayer);

  void OnSendPlayerLock(UIDs uids, bool isLock);
  void OnClickRelease(UIDs uids);
  void OnClickMoveEnchant(UIDs uids);
  void OnClickMoveTraining(UIDs uids);
  void OnClickPlayerDetail(int uid);
  void OnClickStaffLock(bool isLock, UIDs uids);
  void OnClickStaffRelease(UIDs uids);
  /// Finds the selected card. If it is gone, tells the user, redraws the list without it and returns null.
  Ptr<PlayerBase> FindSelected(int uid);

  Ref<PlayerInvenSceneUI> uiInvenScene;
  ListState sceneState = ListState::RosterA;
};
