#pragma once

#include "team/badges/production/ProductionFaces.h"
#include "team/badges/screen/BadgeRequests.h"
#include "ui/screens/UIBase.h"

namespace Unit {
class TeamAbilityUnitUI;
}

/// The selected badge, and the next thing to do about it: make it, buy it, wait for it or equip it.
class TeamAbilityManufactureUI : public UIBase {
 public:
  NESTED_ENUM(State, int, Progress, Manufacture, BMManufacture, Complete, Max)

  static State GetState(const TeamAbilityInfo& info);

  void Describe(Fields& f) override;
  void Apply();

  BadgeRequests requests;

 protected:
  void OnUpdate() override;

 private:
  void OnClickItem(const PlayerMaterial& slot);
  void OnClickClose(const TeamAbilityInfo& info);
  void OnClickProgressRight(const TeamAbilityInfo& info);
  void OnClickManufactureRight(const TeamAbilityInfo& info);
  void OnClickBMManufactureRight(const TeamAbilityInfo& info);
  void OnClickEquip(const TeamAbilityInfo& info);
  void AskToPay(const TeamAbilityInfo& info, StringId question, TeamAbilityRewardType rewardType, int cash);

  Ref<Unit::TeamAbilityUnitUI> teamAbilityUI;
  Ref<Object> group_Complete, group_Progress, group_Manufacture, group_BMManufacture;
  TeamAbilityComplete teamAbilityComplete;
  TeamAbilityProgress teamAbilityProgress;
  TeamAbilityManufacture teamAbilityManufacture;
  TeamAbilityBMManufacture teamAbilityBMManufacture;
};
