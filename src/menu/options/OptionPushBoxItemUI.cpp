/*
 * Shows one kind of notification and reports clicks with that kind, leaving the decision to its
 * owner.
 */
#include "menu/options/OptionPushBoxItemUI.h"

#include "engine/scene/FieldList.h"
#include "menu/options/OptionSwitch.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Option/OptionPushBoxItemUI", OptionPushBoxItemUI)

void OptionPushBoxItemUI::Describe(Fields& f) {
  FIELDS(label_Title, label_Desc, toggle_State);
  METHOD(OnClickToggle);
}

void OptionPushBoxItemUI::Apply(PushType type, StringId titleString, StringId descString) {
  pushType = type;
  UIUtil::SetLabel(label_Title, titleString);
  UIUtil::SetLabel(label_Desc, descString);
}

void OptionPushBoxItemUI::Refresh(bool isPush) { toggle_State->Show(isPush); }

// `onClickToggle` has to be set before the first click; `OptionPushBoxUI::Apply` does so for its
// rows.
void OptionPushBoxItemUI::OnClickToggle() { onClickToggle(pushType, toggle_State->value()); }
