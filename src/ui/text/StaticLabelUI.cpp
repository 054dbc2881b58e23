/*
 * Writes the texts that belong to stored ids into a list of labels, either all at once or one by
 * its index. A changed id is stored before it is shown, so applying the whole list again keeps it.
 */
#include "ui/text/StaticLabelUI.h"

#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

namespace Unit {

COMPONENT(StaticLabelUI)

void StaticLabelUI::StaticLabelItem::Describe(Fields& f) { FIELDS(No, labelText); }

void StaticLabelUI::StaticLabelItem::Apply() const { UIUtil::SetLabel(labelText, No); }

void StaticLabelUI::StaticLabelItem::Apply(StringId id) {
  No = id;
  Apply();
}

void StaticLabelUI::Apply(const Ref<StaticLabelUI>& target, int idx, StringId No) {
  if (target && HasIndex(target->labelStatics, idx)) target->labelStatics[idx].Apply(No);
}

void StaticLabelUI::Describe(Fields& f) { FIELD(labelStatics); }

void StaticLabelUI::Apply() {
  for (const StaticLabelItem& item : labelStatics) item.Apply();
}

}  // namespace Unit
