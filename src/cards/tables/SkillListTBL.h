/*
 * Holds the skills by unique id, each with one condition and room for three stat bonuses.
 */
#pragma once

#include "app/tables/Table.h"
#include "cards/AddStatData.h"
#include "cards/tables/SkillTermsType.h"

struct SkillData {
  int uniqueID = 0, nameID = 0, skillType = 0, skillGrade = 0;
  // The default is 0, which is none of the named conditions, as they start at 1.
  SkillTermsType termsType{};
  int termsValue = 0, position = 0, subPosition = 0, skillSituation = 0;
  std::array<AddStatData, 3> addStat;
  int skillExplainID = 0;
  std::string skillIcon;
};

/// Every skill: when it applies and which bonuses it gives.
class SkillListTBL : public KeyedTable<SkillListTBL, SkillData, &SkillData::uniqueID> {
  SkillData ReadRow(const Row& row) override;
};
