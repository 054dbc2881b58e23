#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Panel;
class Roster;
class Sprite;
struct TeamAbilityData;
namespace Unit {
class TeamAbilityUnitUI;
}

/// One roster: its team badge and enchant badge with what they give, or its price if the user has not bought it yet.
class TeamAbilityDeckRosterUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  /// Shows that roster; the selected one's panel stands in front.
  void Apply(int rosterNo, int selectRosterNo);
  /// Lets the panel shine for a second.
  void RefreshEffect();
  void OnClickRoster();

  Callback<int> onClickRoster;
  Callback<> onClickRosterAdd;

 protected:
  void OnDisable() override { efx_Equip->SetActive(false); }

 private:
  void ApplyBadges(const Roster& roster);
  void ApplyEnchant(const TeamAbilityData* enchant);
  void ApplyPrice();
  Routine Shine();

  Ref<Panel> panel_Roster;
  Ref<Label> label_RosterName, label_Stat, label_Cost;
  Ref<Sprite> sprite_Cost;
  Ref<Object> sprite_HideBG, go_LockGroup, go_IconGroup, efx_Equip;
  std::vector<Ref<Object>> efx_Enchant;
  Ref<Unit::TeamAbilityUnitUI> unitUI;
  int rosterNo = 0;
  bool isSelect = false, isLock = false;
};
