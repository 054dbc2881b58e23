/*
 * Fills a box that puts a card's old skill beside the new one. Open asks the main UI for the box
 * and passes both ids to Apply, which writes the two halves through ShowSkill and then starts the
 * reveal. Init prepares the fixed description and the icon atlas that both halves share.
 */
#include "economy/carddetail/SkillChangeMessageBoxUI.h"

#include "cards/resources/CardUtility.h"
#include "cards/tables/SkillGradeTBL.h"
#include "cards/tables/SkillListTBL.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/SkillChangeMessageBoxUI", SkillChangeMessageBoxUI)

namespace {

// A skill counts as known only if its grade row exists too; otherwise the name becomes "-" and the
// icon is hidden. A non-null grade therefore implies a non-null skill, which makes reading the
// name id valid.
void ShowSkill(int skillUID, const Ref<Label>& name, const Ref<Sprite>& icon, bool refreshPixel) {
  const SkillData* skill = SkillListTBL::GetData(skillUID);
  const SkillGradeData* grade = skill ? SkillGradeTBL::GetData(skill->skillGrade) : nullptr;
  UIUtil::SetLabel(name, grade ? Text(StringId{skill->nameID}) : Text("-"));
  UIUtil::SetActive(icon, grade != nullptr);
  if (grade) UIUtil::SetSprite(icon, grade->gradeIcon, refreshPixel);
}

}  // namespace

Ref<SkillChangeMessageBoxUI> SkillChangeMessageBoxUI::Open(int newSkillUID, int prevSkillUID) {
  auto box = MainUI::ActiveUI<SkillChangeMessageBoxUI>(UI::SkillChangeMessageBoxUI, "BoxUI/SkillChangeMessageBoxUI");
  // Without a box nothing is applied, and the caller gets the empty reference.
  if (box) box->Apply(newSkillUID, prevSkillUID);
  return box;
}

void SkillChangeMessageBoxUI::Describe(Fields& f) {
  RevealBoxUI::Describe(f);
  FIELDS(label_PrevSkill, sprite_PrevSkill, label_NewSkill, sprite_NewSkill, label_Desc);
}

void SkillChangeMessageBoxUI::Init() {
  constexpr StringId kNewSkill{925251};
  RevealBoxUI::Init();
  UIUtil::SetLabel(label_Desc, kNewSkill);
  sprite_PrevSkill->atlas = sprite_NewSkill->atlas = Card::Utility::GetPlayerCardIconAtlas();
}

void SkillChangeMessageBoxUI::Apply(int newSkillUID, int prevSkillUID) {
  ShowSkill(prevSkillUID, label_PrevSkill, sprite_PrevSkill, false);
  ShowSkill(newSkillUID, label_NewSkill, sprite_NewSkill, true);
  // Comes last, so that the reveal starts with both halves filled in.
  Reveal();
}
