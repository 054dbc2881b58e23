/*
 * Draws one entry of a list, whose text colour and select box both show whether it is chosen.
 */
#include "ui/controls/DropBoxListUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(DropBoxListUI)

void DropBoxListUI::Describe(Fields& f) { FIELDS(sprite_SelectBox, label_Desc); }

void DropBoxListUI::Apply(int textID, int position, bool isActive) {
  // The ID must be stored first, because `ActiveSelectBox` builds the label from it, also when
  // called alone later.
  stringID = textID;
  index = position;
  ActiveSelectBox(isActive);
}

void DropBoxListUI::ActiveSelectBox(bool isActive) {
  constexpr StringId kColored{940668};
  using namespace Manage::Utility;
  UIUtil::SetLabel(label_Desc, GetStringFormat(kColored, isActive ? "000000FF" : "88809EFF", GetString(stringID)));
  UIUtil::SetActive(sprite_SelectBox, isActive);
}
