/*
 * Fills the detail panel from one card: three captions, both faces, and three texts from the
 * card's `StaffData`. A null card leaves the panel as it was.
 */
#include "cards/staff/StaffDetailUI.h"

#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffTBL.h"
#include "cards/staff/widgets/StaffCardUI.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(StaffDetailUI)

void StaffDetailUI::Describe(Fields& f) {
  FIELDS(frontCard, backCard, stringUIs, label_Career, label_Championship, label_Advance);
}

void StaffDetailUI::Apply(const Ptr<StaffBase>& staff) {
  if (!staff) return;
  // The captions have consecutive ids: 941036, 941037 and 941038.
  for (int i = 0; i < 3; ++i) stringUIs.Apply(i, StringId{941036 + i});
  for (const auto& face : {frontCard, backCard}) {
    face->Apply(staff);
    face->SetEnableCollider(false);
  }
  // The member pointer picks which text to show. A card without `staffData` gets id 0, so it ends
  // in a dash just like a row whose text id is 0.
  auto show = [&](const Ref<Label>& label, StringId StaffData::* text) {
    StringId id = staff->staffData ? *staff->staffData.*text : StringId{};
    UIUtil::SetLabel(label, id.value != 0 ? Text(id) : Text("-"));
  };
  show(label_Career, &StaffData::detailInfoCareer);
  show(label_Championship, &StaffData::detailInfoChampionship);
  show(label_Advance, &StaffData::detailInfoAdvance);
}
