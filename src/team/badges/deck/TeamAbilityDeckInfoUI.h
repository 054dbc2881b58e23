#pragma once

#include "ui/screens/UIBase.h"

class ScrollView;
class TeamAbilityDeckInfoItem;
struct TeamAbilityData;

/// Lists the team badges, with a row for each level, and the enchant badges. Each row shows whether a roster wears the
/// badge or could wear it.
class TeamAbilityDeckInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// Shows the badges for that roster. A roster that is not bought can wear none of them.
  void Apply(int rosterNo);
  void ResetPosition();

  Callback<const TeamAbilityData&> onRegisterInfo;

 private:
  Ref<TeamAbilityDeckInfoItem> AddRow(const Ref<Object>& section, std::string name);

  Ref<ScrollView> uiScroll;
  Ref<Object> uiGrid_Team, uiGrid_Enchant, itemPrefab;
  std::vector<Ref<TeamAbilityDeckInfoItem>> lstTeamItemUI, lstEnchantItemUI;
};
