#pragma once

#include "ui/screens/UIBase.h"

class ScrollView;
class TeamAbilityDeckInfoItem;
struct TeamAbilityData;

/// The levels of the team badge and the enchant badges, each with whether a roster wears it or could.
class TeamAbilityDeckInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// Shows the badges for that roster; one that is not bought can wear nothing.
  void Apply(int rosterNo);
  void ResetPosition();

  Callback<const TeamAbilityData&> onRegisterInfo;

 private:
  Ref<TeamAbilityDeckInfoItem> AddRow(const Ref<Object>& section, std::string name);

  Ref<ScrollView> uiScroll;
  Ref<Object> uiGrid_Team, uiGrid_Enchant, itemPrefab;
  std::vector<Ref<TeamAbilityDeckInfoItem>> lstTeamItemUI, lstEnchantItemUI;
};
