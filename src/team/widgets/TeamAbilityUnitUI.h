#pragma once

#include "cards/AddStatData.h"
#include "cards/rosters/TeamAbilityTypes.h"
#include "cards/widgets/UnitSub.h"
#include "ui/screens/UIBase.h"

struct TeamAbilityData;

namespace Unit {

/// Draws one badge (`TeamAbility`), or a roster's team badge and enchant badge in one picture; any may be null.
class TeamAbilityUnitUI : public UIBase {
 public:
  using Category = TEAM_ABILITY_EFFECT_CATEGORY;

  static Ref<Object> GetDeckEffectUI();

  void Describe(Fields& f) override;

  void Apply(const TeamAbilityData* data);
  void Apply(const TeamAbilityData* teamData, const TeamAbilityData* enchantData,
             std::span<const AddStatData> lstBonusStat = {});

  // These draw the parts of the picture that a team badge and an enchant badge share.
  void ApplyTeamData(const TeamAbilityData* data);
  void ApplyEnchantData(const TeamAbilityData* data);
  void ApplyRankData(const TeamAbilityData* data);
  void ApplyAwakenData(const TeamAbilityData* data);

  /// 0 shows the league's mark.
  void SetTeamIcon(int teamNo);
  void SetTeamAbilityBG(Category type);
  void SetTeamAbilityIconBG(Category type, int grade);
  void SetTeamAbilityFrame(Category type, bool isBM);
  void SetTeamAbilityActiveBG(Category type);
  void SetTeamAbilityIcon(std::string_view icon);
  void SetTeamAbilityDesc(StringId stringID);
  /// An id of -1 stands for no text.
  void SetTeamAbilityName(StringId first, StringId second, bool lineBreak);
  /// Writes the text into the name label.
  void SetAddStat(StringId stringID);
  void SetAddStat(const TeamAbilityData& data);
  /// Shows the bonus text in place of the stat lines.
  void SetActiveBonus(bool bActive);
  /// Lights the glow that says the badge helps the player beside it.
  void SetHighlight(bool isLit);
  void SetDeckEffect(bool bActive);

 private:
  void ShowIcon(const Ptr<Atlas>& atlas, std::string_view name, float scale);
  void ShowStatLines(std::span<const AddStatData> stats);

  UnitSub::TeamAbilityInfo abilityInfo;
  std::vector<UnitSub::TeamAbilityAddStat> addStat;
  Ref<Object> go_AddStat, go_TeamBonus;
  Ref<Label> label_BonusStat;
};

}  // namespace Unit
