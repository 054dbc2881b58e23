#pragma once

#include "cards/PlayerBase.h"
#include "cards/equipment/SetInfo.h"
#include "team/scene/TeamManageSubScene.h"

class PlayerEquipmentSceneUI;

/// The page where a card gets its equipment, in two steps: the user picks the card, then the pieces that it is to wear.
class PlayerEquipmentScene : public TeamManageSubScene {
 public:
  explicit PlayerEquipmentScene(TeamManageScene& scene)
      : TeamManageSubScene(scene, Type::PlayerEquip, WayBack::Skips) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;
  /// Restarts the current step.
  void Refresh() override;

 private:
  using StepType = PlayerEquipManage::StepType;

  /// Chooses the card for which another screen has opened this page.
  void TakeOver(const Ptr<PlayerBase>& card, int rosterNo);
  void BindPlayerSelect();
  void BindEquipSelect();
  /// Begins that step, with no piece chosen.
  void ChangeStepState(StepType selStepType);
  void ApplyPlayerSelectUI();
  // `ApplyPlayerList` and `ApplyEquipList` redraw the card and scroll the list beside it to the top. `SetSelected` only
  // redraws the card and the marks in the list.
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
