#include "match/presentation/matchup/MatchSkillInfo.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/resources/CardUtility.h"
#include "cards/rosters/PlayerSynergyTBL.h"
#include "cards/rosters/SynergyIDs.h"
#include "cards/tables/SkillGradeTBL.h"
#include "cards/tables/SkillListTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ClipPlayer.h"
#include "match/actors/Player.h"
#include "ui/controls/ToolTip.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GamePlay/Item/SkillInfo", MatchSkillInfo)

namespace {

constexpr std::string_view kBegin = "Eff_InfoUI_Skill_Icon_Begin", kIdle = "Eff_InfoUI_Skill_Icon_Idle";
constexpr UIColor kGold{255, 228, 0}, kGrey{143, 143, 143};

}  // namespace

void MatchSkillInfo::Describe(Fields& f) {
  FIELDS(sprite_Icon, label_Name, frame_ToolTip, animation);
  METHOD(EndEffectBegin);
}

void MatchSkillInfo::ApplySkill(const Match::Player& player, Look look) {
  constexpr int kNoSkill = 910113;
  const SkillData* skill = SkillListTBL::Find(player.playerBase->skillUID);
  const SkillGradeData* grade = skill ? SkillGradeTBL::Find(skill->skillGrade) : nullptr;
  bool isActive = skill && player.skillCaster.GetisSkillActive();

  // A skill without an icon leaves no gap where the icon would be.
  UIUtil::SetActive(animation, grade != nullptr);
  if (grade) Card::Utility::SetCardIcon(sprite_Icon, grade->gradeIcon);
  UIUtil::SetAlpha(sprite_Icon, look.bAlpha && !isActive ? 0.5f : 1);
  UIUtil::SetActive(frame_ToolTip, skill != nullptr);
  if (skill) frame_ToolTip->SetString(StringId{skill->skillExplainID});
  SetGlow(isActive);

  const std::string& name = Manage::Utility::GetString(skill && skill->nameID > 0 ? skill->nameID : kNoSkill);
  bool standsOut = look.isOtherCard || isActive || (skill && look.isDebuff);
  UIUtil::SetLabel(label_Name, Manage::Utility::SetNotUseNewLineText(name), standsOut ? kGold : kGrey);
}

void MatchSkillInfo::ApplySynergy(const Match::Player& player, const Synergy::IDs& synergyIDs) {
  constexpr StringId kNoSynergy{910114}, kAndMore{910125};
  using namespace Manage::Utility;
  std::vector<const SkillData*> skills;
  std::string lines;
  for (const SynergyData* synergy : synergyIDs.GetAdjustSynergyList(player.playerID())) {
    const SkillData* skill = SkillListTBL::Find(synergy->skillUID);
    if (!skill) continue;
    skills.push_back(skill);
    lines += Format("{0} ( {1} )\n", GetString(skill->nameID), GetString(skill->skillExplainID));
  }
  bool isActive = !skills.empty() && FindIf(player.skillCaster.skills, [&](const Ptr<Match::SkillInfo>& own) {
    return own->isActive && own->skillData->uniqueID == skills[0]->uniqueID;
  });
  SetGlow(isActive);
  UIUtil::SetColor(sprite_Icon, skills.empty() ? CustomColor::Color_10 : CustomColor::Color_13);
  UIUtil::SetActive(frame_ToolTip, !skills.empty());
  if (skills.empty()) {
    UIUtil::SetLabel(label_Name, kNoSynergy, CustomColor::Color_11);
    return;
  }
  std::string more = Count(skills) > 1 ? " " + GetStringFormat(kAndMore, Count(skills) - 1) : "";
  UIUtil::SetLabel(label_Name, GetString(skills[0]->nameID) + more, isActive ? kGold : kGrey);
  frame_ToolTip->SetString(CustomColor::Color_12.ToString(lines));
}

void MatchSkillInfo::SetGlow(bool isActive) {
  if (!isActive) return animation->Rewind(kBegin);
  if (!animation->IsPlaying()) animation->Play(kBegin);
}

void MatchSkillInfo::EndEffectBegin() { animation->Play(kIdle); }
