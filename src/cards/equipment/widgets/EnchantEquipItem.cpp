/*
 * Fills an equipment icon: one sprite shows the picture that the caller names, and another takes
 * the colour of the grade, or black for grade 0.
 */
#include "cards/equipment/widgets/EnchantEquipItem.h"

#include "cards/equipment/widgets/EquipGradeIconItemUI.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EnchantEquipItem)

void EnchantEquipItem::Describe(Fields& f) { FIELDS(gradeDisplay, gradeColor); }

void EnchantEquipItem::SettingEquipIcon(std::string_view spName, int grade) {
  UIUtil::SetSprite(gradeDisplay, spName);
  UIUtil::SetColor(gradeColor, grade >= 1 && grade <= 5 ? EquipGradeIconItemUI::GetGradeColor(grade) : Color::Black());
}
