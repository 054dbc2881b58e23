#pragma once

#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "ui/screens/UIBase.h"

struct TeamAbilityData;
struct TeamAbilityInfo;
namespace Unit {
class TeamAbilityUnitUI;
}

/// A badge and how far the user has come with it, in the badge tree or in the box that puts badges into slots. A tap
/// selects it.
class TeamAbilityItem : public UIBase {
 public:
  void Describe(Fields& f) override;

  /// Without a badge the cell is empty, and keeps its place.
  void Apply(const TeamAbilityData* data);
  void OnClickItem();

  /// Called after the selection has changed.
  Callback<> onClick;

 private:
  void SetState(const TeamAbilityInfo& info);
  void SetRegistStateSprite(const TeamAbilityInfo& info);
  void SetSelect(const TeamAbilityInfo& info, bool isSelected);

  Ref<Unit::TeamAbilityUnitUI> teamAbility;
  Ref<Sprite> sprite_BG, sprite_Icon, sprite_Block, sprite_Sandglass, sprite_Select, sprite_State;
  Ref<Object> go_Timer, go_Owned, go_BMEffect, sprite_Equip, sprite_RegistState, sprite_RedBean;
  Ref<Label> label_RegistState;
  int teamAbilityID = 0;
};
