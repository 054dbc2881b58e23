#pragma once

#include "team/scene/TeamManageSubSceneType.h"
#include "ui/screens/UIBase.h"

class Label;
class Roster;
class Sprite;
namespace Unit {
class TeamAbilityUnitUI;
class TeamPowerUnitUI;
}  // namespace Unit

/// One entry of the lobby; that of a roster shows its power, value and badges, or its price.
class TeamManageLobbyItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply();

  Callback<TeamManageSubSceneType> onClickAction;

 private:
  void SetRoster(int rosterNo);
  void SetLockInfo();
  void SetTeamAbilityInfo(const Roster& roster);
  bool HasEvent() const;

  /// The place to which the entry leads.
  TeamManageSubSceneType btnType{};
  Ref<Label> label_Title, label_Desc, label_CostValue;
  Ref<Object> goTeamInfo, go_LockGroup, go_EventGroup;
  Ref<Sprite> sprite_CostIcon;
  Ref<Unit::TeamPowerUnitUI> uiTeamPower;
  /// The roster's badges; the last one is the deck's.
  std::vector<Ref<Unit::TeamAbilityUnitUI>> uiTeamAbilityInfo;
};

/// The lobby's menu.
class TeamManageLobbySceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Draws the menu, and reports a change of either roster's power.
  void Apply();

  Callback<TeamManageSubSceneType> onClickScene;

 private:
  void OnClickSceneType(TeamManageSubSceneType type);
  void OnClickEvent();

  std::vector<Ref<TeamManageLobbyItemUI>> uiTeamManageLobbyItemList;
  Ref<Object> go_EventBanner;
};
