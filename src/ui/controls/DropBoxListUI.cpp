#include "ui/controls/DropBoxListUI.h"

#include "app/text/TextUtility.h"
#include "ui/screens/UIUtil.h"

COMPONENT(DropBoxListUI)

void DropBoxListUI::Describe(Fields& f) {
  FIELD(sprite_SelectBox);
  FIELD(label_Desc);
}

void DropBoxListUI::Apply(int textID, int position, bool isActive) {
  stringID = textID;
  index = position;
  ActiveSelectBox(isActive);
}

void DropBoxListUI::ActiveSelectBox(bool isActive) {
  using namespace Manage::Utility;
  UIUtil::SetLabel(label_Desc, GetStringFormat(940668, isActive ? "000000FF" : "88809EFF", GetString(stringID)));
  UIUtil::SetActive(sprite_SelectBox, isActive);
}
