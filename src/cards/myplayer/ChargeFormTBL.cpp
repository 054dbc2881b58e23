/*
 * Looks up motions by id, by owner's position and style, or by how they are obtained. `productID`
 * decides the last: 0 is free, above 0 counts as sold, and `kNotOffered` counts as sold but is
 * left out of what can be bought.
 */
#include "cards/myplayer/ChargeFormTBL.h"

#include "cards/myplayer/MyPlayerBase.h"

TABLE(ChargeFormTBL)

namespace {

bool IsFor(const ChargeFormData& form, int position, int style) {
  if (position == MyPlayerBase::kPitcher) return form.formPosition == position && form.formStyle == style;
  // Fielders match whatever the style; a position that is neither of the two matches nothing.
  return position == MyPlayerBase::kFielder && form.formPosition == position;
}

}  // namespace

ChargeFormData ChargeFormTBL::ReadRow(const Row& row) {
  return {.formUID = row.Int(0),
          .formName = row.StringId(1),
          .formPosition = row.Byte(2),
          .formStyle = row.Int(3),
          .productID = row.Int(4),
          .formMotionPathR = row.Text(5),
          .formMotionPathL = row.Text(6),
          .newForm = row.Byte(7),
          .motionIcon = row.Text(8)};
}

const ChargeFormData* ChargeFormTBL::GetData(int formUID) {
  // Ids below 1 are never looked up, so the -1 from `DefaultFormUID` gives null.
  return formUID < 1 ? nullptr : FindRow(&ChargeFormData::formUID, formUID);
}

std::string ChargeFormTBL::GetPathData(int formUID, bool isLeft) {
  const ChargeFormData* form = GetData(formUID);
  if (!form) return "";
  return isLeft ? form->formMotionPathL : form->formMotionPathR;
}

std::vector<const ChargeFormData*> ChargeFormTBL::GetSpecialFormData() {
  return FindRows([](const auto& form) { return form.isSold(); });
}

std::vector<const ChargeFormData*> ChargeFormTBL::GetDataList(int position, int style) {
  return FindRows(
      [&](const auto& form) { return form.isSold() && form.productID != kNotOffered && IsFor(form, position, style); });
}

const ChargeFormData* ChargeFormTBL::GetHaveDataList(int position, int formUID, int style, int defaultStyle) {
  return FindRow([&](const auto& form) {
    // A free motion passes only if its style is `defaultStyle`. For a pitcher it must equal
    // `style` as well: a free motion of style 3 with `defaultStyle` 3 but `style` 2 gives null.
    return form.formUID == formUID && (form.isSold() || form.formStyle == defaultStyle) && IsFor(form, position, style);
  });
}

int ChargeFormTBL::DefaultFormUID(int position, int style) {
  const auto* form = FindRow(
      [&](const auto& row) { return row.productID == 0 && row.formPosition == position && row.formStyle == style; });
  return form ? form->formUID : -1;
}
