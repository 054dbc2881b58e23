#pragma once

#include "ui/screens/UIBase.h"

class ScrollView;
class TeamAbilityDeckInfoItem;
struct TeamAbilityData;

/// The levels of the team badge, which asks for enough players of one club, and the enchant badges, which ask for
/// enough cards that have grown. Each shows whether a roster wears it or could wear it.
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
