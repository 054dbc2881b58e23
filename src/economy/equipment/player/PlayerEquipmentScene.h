#pragma once

#include "cards/PlayerBase.h"
#include "economy/equipment/SetInfo.h"
#include "team/scene/TeamManageSubScene.h"

class PlayerEquipmentSceneUI;

/// The page that dresses a card: the user picks one, then what it wears.
class PlayerEquipmentScene : public TeamManageSubScene {
 public:
  explicit PlayerEquipmentScene(TeamManageScene& scene)
      : TeamManageSubScene(scene, Type::PlayerEquip, WayBack::Skips) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;
  /// Starts the step anew.
  void Refresh() override;

 private:
  using StepType = PlayerEquipManage::StepType;

  /// Another screen has sent the user here with a card.
  void TakeOver(const Ptr<PlayerBase>& card, int rosterNo);
  void BindPlayerSelect();
  void BindEquipSelect();
  /// Begins the step, with no equipment chosen.
  void ChangeStepState(StepType selStepType);
  void ApplyPlayerSelectUI();
  // These draw the card, and the list beside it from the top; `SetSelected` only the marks of the list.
  void ApplyPlayerList();
  void ApplyEquipList();
  void SetSelected();
  CardList GetPlayerBaseList() const;

  void OnClickRosterFilter(TeamManage::Equip::RosterType type);
  void OnClickPlayer(int uID);
  void OnClickSlot(int slot);
  void OnClickEquipFilter(TeamManage::Equip::EquipFilterType type);
  void OnEquip();
  void OnUnEquip();

  Ref<PlayerEquipmentSceneUI> uiPlayerEquipment;
  PlayerEquipManage::SetInfo setInfo;
};
