#pragma once

#include "cards/PlayerBase.h"
#include "cards/lists/PlayerListGroupUI.h"
#include "team/inventory/PlayerInvenTypes.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;
class StaffBase;
class StaffListGroupUI;
class Toggle;

/// The screen of the card inventory: tabs, counts, the two lists and the buttons that act on the selection.
class PlayerInvenSceneUI : public UIBase {
 public:
  using ListState = TeamManage::PlayerInven::ListState;
  using OnCards = Callback<const std::vector<int>&>;

  void Describe(Fields& f) override;
  void Init() override;

  void Apply(int allCount, int rosterCount, int nonRosterCount, int invenSize);
  void Apply_PlayerList(CardList list, const PlayerListGroupUI::View& view);
  PlayerListGroupUI::View view() const { return playerGroupUI->view(); }
  void Apply_StaffList(std::vector<Ptr<StaffBase>> staffs);
  // These redraw the given cards where they are in the list, and clear the selection.
  void Adjust(const CardList& list);
  void Adjust(const std::vector<int>& staffUIDs);
  void SetToggle(ListState state);
  /// Empties both lists.
  void OnBack();

  CardList selList() const;
  int selCount() const;

  Callback<ListState> onClickTab;
  Callback<> onClickPlayerPlus, onClickStaffPlus;
  OnCards onClickEnchant, onClickTraining, onClickLock, onClickUnLock, onClickRelease;
  Callback<int> onClickPlayerDetail;
  Callback<bool, const std::vector<int>&> onClickStaffLock;
  OnCards onClickStaffRelease;

 private:
  void Init_StaticText();
  void Apply_StaffCount();
  void SetActiveGroup(bool isPlayer);
  void RefreshPlayerButton();
  void RefreshStaffButton(bool anyLocked, bool anyUnlocked, bool inRosterOrNone);
  bool IsEnablePlayerLock() const;
  bool IsEnablePlayerUnlock() const;
  bool IsEnableCheckPlayerRelease() const;
  /// Runs the action on the selected cards. If there is a `refusal` and a user-created player is among them, shows the
  /// `refusal` as a toast instead.
  void ActOnSelection(const OnCards& action, StringId refusal = {});

  Ref<PlayerListGroupUI> playerGroupUI;
  Ref<StaffListGroupUI> staffGroupUI;
  Ref<Object> playerButtonGroup, staffButtonGroup;
  Ref<Label> label_Empty, label_StaffInvenSize, label_StaffInvenSizeValue, label_PlayerInvenSize,
      label_PlayerInvenSizeValue, label_RosterPlayerCount, label_RosterPlayerCountValue, label_NonRosterPlayerCount,
      label_NonRosterPlayerCountValue;
  Ref<Button> btn_Enchant, btn_Training, btn_Release, btn_UnLock, btn_Lock;
  Ref<Button> btn_StaffRelease, btn_StaffUnLock, btn_StaffLock;
  Ref<Toggle> toggle_RosterA, toggle_RosterB, toggle_NonRoster, toggle_Staff;
  Ref<Button> btn_RosterA, btn_RosterB, btn_NonRoster, btn_Staff;
};
