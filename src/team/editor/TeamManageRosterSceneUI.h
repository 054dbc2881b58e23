#pragma once

#include "team/editor/RosterChoiceBoxUI.h"
#include "team/editor/RosterInventories.h"
#include "team/editor/RosterSteps.h"
#include "team/editor/TeamManageLineupGroupUI.h"

class Toggle;
class ToolTip;

/// The screen of the roster editor: the field, the panel for the current step of an exchange, and an inventory.
class TeamManageRosterSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// Draws everything from the editing state. Give `uiInvenGroup` its cards first.
  void Adjust(const TeamManage::SetInfo& setInfo);

  Callback<TeamManage::LineupType> onChangeLineupType;
  Callback<bool> onChangeDH;
  Callback<> onPreview, onAutoLineup, onClickSort, onClickFilter, onClickSwap;

  Ref<TeamManageLineupGroupUI> uiLineupGroup;
  Ref<TeamManageInvenGroupUI> uiInvenGroup;
  Ref<TeamManageStaffInvenGroupUI> uiStaffInvenGroup;
  Ref<RosterChoiceBoxUI> uiChoiceBox;
  Ref<RosterWaitStepUI> uiWaitStep;
  Ref<RosterSelectStepUI> uiSelectStep;
  Ref<RosterChangeStepUI> uiChangeStep;
  Ref<RosterChangeStaffStepUI> uiChangeStaffStep;

 private:
  void SetTopGroupUI(const TeamManage::SetInfo& setInfo);
  void SetLimitCount(const TeamManage::SetInfo& setInfo);
  void SetInvenGroup(const TeamManage::SetInfo& setInfo);
  void SetSwapSprite(bool isPlayerLineup);
  void SetSkillEvent();
  void OnSortFilterCloseEvent();

  TStateManager<TeamManage::StepType> stateMgr;
  Ref<Toggle> toggle_Pitcher, toggle_Batter, toggle_DH;
  Ref<Object> goPitcherToolTip, sprite_Player, sprite_Staff, go_Event;
  /// The marks on the sort and the filter button, lit while that button's box is open.
  Ref<Object> sprite_SortSelectBG, sprite_FilterSelectBG;
  Ref<Label> label_LimitCount;
  Ref<ToolTip> toolTip_Event;
};
