#pragma once

#include "cards/PlayerBase.h"
#include "team/equipment/list/EquipOptionBoxes.h"

class Label;
class ScrollView;
class Toggle;
class WrapContent;
namespace PlayerEquipManage {
class SetInfo;
}

/// The first step of giving a card its equipment: the user's cards by roster, and the button that leads to the
/// equipment.
class EquipmentPlayerSelectStepUI : public UIBase {
 public:
  using RosterType = TeamManage::Equip::RosterType;
  using PlayerFilterType = TeamManage::Equip::PlayerFilterType;
  using PlayerSortType = TeamManage::Equip::PlayerSortType;

  void Describe(Fields& f) override;
  void Init() override;
  /// Lists the cards that pass the position filter, and scrolls to the top.
  void Apply(const PlayerEquipManage::SetInfo& setInfo, CardList cards);
  void SetPlayerSelected(int uID);

  Callback<int> onClickCard;
  // Called when the user picks another roster, filter or sort; the listener then calls `Apply`.
  Callback<RosterType> onRosterFilter;
  Callback<PlayerFilterType> onPosFilter;
  Callback<PlayerSortType> onPlayerSort;
  Callback<> onNextStep;

 private:
  void FillRow(Object& row, int place, int index);
  void OnRoster(RosterType type);
  void OnClickPosFilterBoxOpen();
  void OnClickPlayerSortBoxOpen();
  void OnInGameOnOff();

  std::array<Ref<Toggle>, 3> uiRosterFilterItems;
  Ref<Label> label_curFilterName, label_curSortName;
  Ref<ScrollView> uiScrollView;
  Ref<WrapContent> uiWrapContent;
  Ref<Object> uiNullGroup;
  Ref<EquipManagePlayerFilterBoxUI> uiPlayerFilterBox;
  Ref<EquipManagePlayerSortBoxUI> uiPlayerSortBox;
  Ref<Toggle> toggle_InGame;

  CardList cards_;
  int selectedUID_ = 0;
  RosterType roster_ = RosterType::RosterA;
  PlayerFilterType filter_ = PlayerFilterType::PosAll;
  PlayerSortType sort_ = PlayerSortType::HighOverall;
};
