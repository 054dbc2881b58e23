#pragma once

#include "ui/screens/UIBase.h"

struct TeamAbilityData;
namespace Unit {
class TeamAbilityUnitUI;
}

/// One club's team badge in a list to choose from.
class TeamAbilityBadgeIconUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  void Apply(const TeamAbilityData& badge, int selectTeamNo);
  void OnClickBadge();

  Callback<const TeamAbilityData&> onClickBadge;

 private:
  Ref<Object> sprite_SelectBox;
  Ref<Unit::TeamAbilityUnitUI> unit_TeamAbility;
  const TeamAbilityData* info = nullptr;
};
