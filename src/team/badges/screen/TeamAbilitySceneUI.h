#pragma once

#include "team/badges/screen/BadgeRequests.h"
#include "ui/screens/UIBase.h"

class TeamAbilityDeckUI;
class TeamAbilityInfoUI;
class TeamAbilityManufactureUI;
class TeamAbilityTreeUI;
class Toggle;

/// The badge screen. One tab has the team badges and enchant badges; the other two show the badges for pitchers and for
/// batters as trees, in which each badge leads to those that need it.
class TeamAbilitySceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  void Bind(BadgeRequests requests);
  /// Draws the screen with no badge selected.
  void Apply();
  void Refresh();
  void RefreshEffect();
  /// Turns to the roster that was just bought.
  void RefreshDeckRosterB();

 protected:
  void OnUpdate() override;

 private:
  void OnClickTab(TeamAbilityType tab);
  /// Shows the selected badge beside a tree, or the badges that the roster wears if none is selected.
  void SetState();
  void SetRedBean();

  Ref<Object> teamAbilityPlayerGroup, sprite_BatterRedBean, sprite_PitcherRedBean;
  Ref<TeamAbilityTreeUI> teamAbilityTreeUI;
  Ref<TeamAbilityInfoUI> teamAbilityInfoUI;
  Ref<TeamAbilityManufactureUI> teamAbilityManufactureUI;
  Ref<TeamAbilityDeckUI> teamAbilityDeckUI;
  Ref<Toggle> toggle_Batter, toggle_Pitcher, toggle_Team;
};
