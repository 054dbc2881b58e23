#pragma once

#include "app/frame/TStateManager.h"
#include "cards/rosters/SetInfo.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;
class Picture;
class PlayerDetailStateUI;
class PlayerInfoBoxUI;
class ProgressBar;
class Sprite;
class StaffInfoBoxUI;
class TeamManagePlayerStatCompareUI;
enum class PowerRankingType : int;

/// In the roster editor the user picks two cards, one after the other, and then exchanges them. Each of these steps has
/// its own panel between the field and the inventory; this is what the panels share.
class RosterStepUI : public UIBase, public IState {
 public:
  void Enter() override { SetActive(true); }
  void Exit() override { SetActive(false); }
  virtual void Apply(const TeamManage::SetInfo& setInfo) = 0;

  /// Called with the unique id of a card that the panel shows.
  Callback<int> onSelectCancel, onDetail;
  Callback<> onChange;

 protected:
  /// Describes the cancel and the detail button of one card.
  void DescribeCard(Fields& f, const char* cancel, const char* detail, const int& uID);
};

/// One bar of the graph that shows the overall of each player in the lineup.
class TeamManagePositionGradeItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const LineupSlot& slot);

 private:
  Ref<ProgressBar> uiSlider;
  Ref<Sprite> sprite_Bar;
  Ref<Label> label_Value, label_Name;
};

/// The panel while nothing is picked: the team's power, value and uniform, and the overall of every slot.
class RosterWaitStepUI : public RosterStepUI {
 public:
  void Describe(Fields& f) override;
  void Apply(const TeamManage::SetInfo& setInfo) override;

  Callback<> onTeamEquipEvent, onTeamPowerEvent, onTeamPriceEvent;

 private:
  // `side` names the pitchers or the batters.
  void SetPower(const Lineup& lineup, PowerRankingType kind, const std::string& side);
  void SetLineupPrice(const Lineup& lineup, const std::string& side);
  void SetGraph(const Lineup& lineup);

  Ref<Label> label_TeamEquip, label_PowerDesc, label_PowerValue, label_LineuPriceDesc, label_LineupPrice;
  Ref<Picture> texture_TeamEmblem;
  Ref<Object> uiGraph, itemPrefab;
};

/// The panel while one card is picked.
class RosterSelectStepUI : public RosterStepUI {
 public:
  void Describe(Fields& f) override;
  void Apply(const TeamManage::SetInfo& setInfo) override;

 private:
  Ref<PlayerInfoBoxUI> uiPlayerInfoBox;
  Ref<TeamManagePlayerStatCompareUI> uiPlayerStatCompareUI;
  Ref<PlayerDetailStateUI> uiPlayerDetailStat;
  int currUID = 0;
};

/// The panel while two cards are picked: compares their stats, and shows what the exchange does to the team's power.
class RosterChangeStepUI : public RosterStepUI {
 public:
  void Describe(Fields& f) override;
  void Apply(const TeamManage::SetInfo& setInfo) override;

  Callback<> onPositionChangeEvent;

 private:
  void SetPowerChange(const TeamManage::SetInfo& setInfo);

  Ref<PlayerInfoBoxUI> uiDestInfoBox, uiSrcInfoBox;
  Ref<TeamManagePlayerStatCompareUI> uiPlayerStatCompare;
  Ref<Label> label_PowerAfter, label_PowerGain, label_PowerLoss;
  Ref<Object> go_OutOfPosition;
  Ref<Button> button_PositionChange;
  int currDestUID = 0, currSrcUID = 0;
};

/// The panel while a staff member is picked.
class RosterChangeStaffStepUI : public RosterStepUI {
 public:
  void Describe(Fields& f) override;
  void Apply(const TeamManage::SetInfo& setInfo) override;

 private:
  Ref<StaffInfoBoxUI> staffBoxUI_Dest, staffBoxUI_Src;
  Ref<TeamManagePlayerStatCompareUI> statUI_Dest, statUI_Src;
  Ref<Label> label_Empty;
  Ref<Button> button_StaffChange;
  int currDestUID = 0, currSrcUID = 0;
};
