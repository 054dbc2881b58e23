#pragma once

#include "cards/rosters/TeamAbilityTypes.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "ui/screens/UIBase.h"

struct TeamAbilityData;
namespace Unit {
class TeamAbilityUnitUI;
}
namespace TeamAbility {
GAME_ENUM(EquipType, int, Equip, Select, Max)
}

/// One of a roster's slots for badges, with the badge in it or the one that is about to go there.
class TeamAbilityUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  /// Prepares the slot for `TeamAbilityEquipBoxUI`, where a tag says "equipped" or "selected" in place of the button.
  void InitState(TeamAbility::EquipType state);
  /// The badge may be null.
  void Apply(const TeamAbilityData* data, TEAM_ABILITY_EFFECT_CATEGORY type);
  void OnClickButton();

  Callback<TEAM_ABILITY_EFFECT_CATEGORY> onClickButton;

 private:
  Ref<Unit::TeamAbilityUnitUI> uiTeamAbility;
  Ref<Object> button_Ok;
  Ref<Sprite> sprite_State;
  Ref<Label> label_State, label_NoTeamAbility;
  TEAM_ABILITY_EFFECT_CATEGORY type = TEAM_ABILITY_EFFECT_CATEGORY::Circle;
};
