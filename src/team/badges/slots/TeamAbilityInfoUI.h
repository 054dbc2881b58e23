#pragma once

#include "team/badges/screen/BadgeRequests.h"
#include "ui/screens/UIBase.h"

class TeamAbilityUI;
class Toggle;

/// Shows the badges that help the pitchers or batters of roster A or B. A roster can wear three of them: a circle, a
/// square and a hexagon.
class TeamAbilityInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  void Apply();

  BadgeRequests requests;

 private:
  void OnClickRoster(int rosterNo);
  void OnClickEquip(TEAM_ABILITY_EFFECT_CATEGORY shape);

  Ref<Toggle> toggle_RosterA, toggle_RosterB;
  std::vector<Ref<TeamAbilityUI>> lstTeamAbility;
};
