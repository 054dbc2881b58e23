/*
 * Maps a grade to its name and two colours, and an equipment type to its icon, then paints one
 * equipment slot from them. The lookups are static, so other widgets can use the same colours
 * without an instance. Apply treats an empty slot as grade 0 and still sets each sprite and the
 * label, so nothing remains of the piece shown before.
 */
#include "cards/equipment/widgets/EquipGradeIconItemUI.h"

#include "cards/equipment/EquipKinds.h"
#include "cards/equipment/EquipListTBL.h"
#include "engine/scene/FieldList.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EquipGradeIconItemUI)

namespace {

struct GradeLook {
  const char* name;
  UIColor color, deco;
};

// Grades count from 1, so grade 1 is C and grade 6 is SSS. Any other grade, such as the 0 of an
// empty slot, gets an empty name and the same table colour for both parts.
GradeLook LookOf(int grade) {
  static constexpr GradeLook kLooks[] = {{"C", {134, 81, 69}, {103, 53, 42}},  {"B", {194, 194, 194}, {125, 125, 125}},
                                         {"A", {217, 194, 63}, {176, 129, 0}}, {"S", {16, 161, 224}, {11, 108, 194}},
                                         {"SS", {255, 140, 131}, {154, 0, 0}}, {"SSS", {196, 0, 208}, {196, 0, 208}}};
  if (HasIndex(kLooks, grade - 1)) return kLooks[grade - 1];
  return {"", ContentsColorTBL::GetColor(8), ContentsColorTBL::GetColor(8)};
}

}  // namespace

std::string EquipGradeIconItemUI::GetGradeName(int grade) { return LookOf(grade).name; }
Color EquipGradeIconItemUI::GetGradeColor(int grade) { return LookOf(grade).color; }
Color EquipGradeIconItemUI::GetDecoColor(int grade) { return LookOf(grade).deco; }

std::string EquipGradeIconItemUI::GetIconSprite(EquipType type) {
  if (const EquipKind* kind = EquipKind::Find(type)) return kind->icon;
  Log::Error("ERROR  getIconSprite{0}", NameOf(type));
  return {};
}

void EquipGradeIconItemUI::Describe(Fields& f) { FIELDS(sprite_EquipIcon, sprite_Deco, sprite_Grade, label_Grade); }

void EquipGradeIconItemUI::Apply(const std::vector<SetEquip>& sets, const EquipUnit* equipUnit) {
  // The unit and its data can each be null; either way the slot counts as empty.
  const PlayerEquipData* piece = equipUnit ? equipUnit->equipData.get() : nullptr;
  int grade = piece ? piece->grade : 0;
  UIUtil::SetColor(sprite_Grade, GetGradeColor(grade));
  // A widget that has an icon sprite gets the decoration colour of grade 0; only one without it
  // shows the grade here.
  UIUtil::SetColor(sprite_Deco, GetDecoColor(sprite_EquipIcon ? 0 : grade));
  UIUtil::SetLabel(label_Grade, GetGradeName(grade));
  UIUtil::SetSprite(sprite_EquipIcon, piece ? GetIconSprite(piece->enum_EquipType()) : "-");
  // Belonging to a set isn't enough for the highlight: the piece's set must be among those that
  // the caller passes.
  bool isInSet = piece && FindIf(sets, [&](const SetEquip& set) { return set.setID == piece->setID; });
  UIUtil::SetColor(sprite_EquipIcon, ContentsColorTBL::GetColor(isInSet ? 13 : 7));
}
