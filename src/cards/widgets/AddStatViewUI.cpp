#include "cards/widgets/AddStatViewUI.h"

#include "cards/utility/StatUtility.h"
#include "ui/screens/UIUtil.h"

COMPONENT(Unit::AddStatViewUI)

namespace Unit {

void AddStatViewUI::Init() {
  for (const AddStatUI& row : uiAddStats)
    UIUtil::SetLabel(row.label_Name, Manage::Utility::GetAddStatName(row.statType));
}

void AddStatViewUI::ApplyStatValue(std::span<const int> values) {
  for (const AddStatUI& row : uiAddStats)
    UIUtil::SetLabel(row.label_Value, Format("+{0}", AtOrEmpty(values, row.statType)));
}

void AddStatViewUI::ClearStatValue() {
  for (const AddStatUI& row : uiAddStats) UIUtil::SetLabel(row.label_Value, "-");
}

}  // namespace Unit
