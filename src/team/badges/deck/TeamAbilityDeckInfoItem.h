#pragma once

#include "team/badges/deck/TeamBadgeLevels.h"

class Button;
class Label;
class Panel;
class TouchArea;
namespace Unit {
class TeamAbilityUnitUI;
}

/// One row in the list of badges: a level of the team badge, or an enchant badge. A tap switches between what the badge
/// gives and what it asks for.
class TeamAbilityDeckInfoItem : public Component {
 public:
  void Describe(Fields& f) override;

  /// `lstInfo` are the clubs' badges of this level that the roster can wear.
  void ApplyTeamBadge(const TeamAbilityData& shown, TeamBadgeLevels::Badges lstInfo,
                      TeamBadgeLevels::TeamCounts dicMyTeam, bool isEquip);
  void ApplyEnchant(const TeamAbilityData& shown, bool isActive, bool isEquip);

  void OnClickItem();
  void OnRegisterInfo();

  Callback<const TeamAbilityData&> onRegisterInfo;

 private:
  void ApplyBadge(const TeamAbilityData& shown, bool isActive, bool isEquip);
  void ApplyGroupUI(bool isTitleState);
  bool isTeam() const;

  Ref<Unit::TeamAbilityUnitUI> unit_TeamAbility;
  Ref<Panel> panel_Icon;
  Ref<Object> go_TitleGroup, go_DescGroup;
  Ref<Label> label_Desc, label_Equip, label_Enchant;
  Ref<Button> button_Equip;
  Ref<TouchArea> go_EquipGroup;

  const TeamAbilityData* info = nullptr;
  TeamBadgeLevels::Badges lstInfo;
  TeamBadgeLevels::TeamCounts dicMyTeam;
};
