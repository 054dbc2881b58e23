#include "ui/look/UILabelOption.h"

#include "engine/scene/FieldList.h"
#include "ui/look/UILabelOptionTBL.h"

COMPONENT(UILabelOption)

void UILabelOption::Describe(Fields& f) { FIELDS(isUsed, labelOptionID, uiLabel); }

void UILabelOption::OnCreate() {
  if (!uiLabel) uiLabel = object().GetInChildren<Label>();
  Refresh();
}

void UILabelOption::Refresh() {
  const LabelOptionData* option = UILabelOptionTBL::GetData(labelOptionID);
  if (isUsed && option && uiLabel) option->ApplyTo(*uiLabel);
}

void UILabelOption::SetIsUsed(bool bUsed) {
  isUsed = bUsed;
  Refresh();
}

void UILabelOption::SetOptionID(int uID) {
  labelOptionID = uID;
  Refresh();
}
