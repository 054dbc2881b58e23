#pragma once

#include "cards/links/TeamManageSubSceneType.h"
#include "ui/screens/UIBase.h"

class Label;
class Roster;
class Sprite;
namespace Unit {
class TeamAbilityUnitUI;
class TeamPowerUnitUI;
}  // namespace Unit

/// One entry on the first page of team management. A roster's entry shows its power, value and badges, or the price if
/// the user has not bought it yet.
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

  /// The sub-scene to which the entry leads.
  TeamManageSubSceneType btnType{};
  Ref<Label> label_Title, label_Desc, label_CostValue;
  Ref<Object> goTeamInfo, go_LockGroup, go_EventGroup;
  Ref<Sprite> sprite_CostIcon;
  Ref<Unit::TeamPowerUnitUI> uiTeamPower;
  /// The roster's badges: the circle, the square, the hexagon, and one picture for the team badge and the enchant badge
  /// together.
  std::vector<Ref<Unit::TeamAbilityUnitUI>> uiTeamAbilityInfo;
};

/// The menu on the first page of team management.
class TeamManageLobbySceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Draws the menu. If the power of a roster has changed, tells the server, and shows the change to the user.
  void Apply();

  Callback<TeamManageSubSceneType> onClickScene;

 private:
  void OnClickSceneType(TeamManageSubSceneType type);
  void OnClickEvent();

  std::vector<Ref<TeamManageLobbyItemUI>> uiTeamManageLobbyItemList;
  Ref<Object> go_EventBanner;
};
