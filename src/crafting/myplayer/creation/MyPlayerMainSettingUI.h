/*
 * Gives the owner of the creation screen one place to listen to all three design tabs. The pages'
 * events come out through the public callbacks, while taps on the tabs enter through the private
 * click methods.
 */
#pragma once

#include "cards/myplayer/MyPlayerBase.h"
#include "crafting/myplayer/view/MyPlayer3DModelUI.h"

class BasicSettingUI;
class CostumeSettingUI;
class PositionSettingUI;
class Toggle;

/// The three tabs on which the user designs a player.
class MyPlayerMainSettingUI : public UIBase {
 public:
  using TabType = MyPlayerTabType;

  void Describe(Fields& f) override;
  void Init() override;
  /// Begins a new design, on the first tab.
  void Apply();
  TabType tabType() const { return tab_; }

  // Called after the user has moved to another tab, but not when Apply returns to the first one.
  Callback<TabType> onClickTab;
  Callback<MyCostumeType> onClickItem;
  Callback<MyCostumeType, bool> onCheckOpenItemList;
  // The first two come from the position page, and enableCheck from the basic page.
  Callback<> onClickPosition, onClickTendency, enableCheck;

 private:
  void OnClick_BasicSetting() { ChooseTab(TabType::BASIC); }
  void OnClick_PositionSetting() { ChooseTab(TabType::POSITION); }
  void OnClick_CostumeSetting() { ChooseTab(TabType::COSTUME); }
  void ChooseTab(TabType tab);
  void SetTabUI(TabType tab);

  Ref<BasicSettingUI> uiBasicSetting;
  Ref<PositionSettingUI> uiPositionSetting;
  Ref<CostumeSettingUI> uiCostumeSetting;
  std::vector<Ref<Toggle>> uiToggles;
  TabType tab_ = TabType::BASIC;
};
