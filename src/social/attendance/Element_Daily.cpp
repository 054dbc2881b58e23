#include "social/attendance/Element_Daily.h"

#include "app/text/TextUtility.h"
#include "economy/items/ItemToolTip.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/DailyCheckBox/Element_Daily", Element_Daily)

void Element_Daily::Describe(Fields& f) {
  FIELDS(label_Day, sprite_Day, itemUI, group_Normal, group_Animation, sprite_Block, sprite_Later);
  METHOD(End_Animation);
}

void Element_Daily::Apply(int nDay, const ItemUnit& item) {
  constexpr StringId kDay{936023};
  day = nDay;
  gift = item;
  UIUtil::SetLabel(label_Day, Manage::Utility::GetStringFormat(kDay, day));
  itemUI->SetToolTip(&ItemToolTip::Inst());
  itemUI->SetViewer({.isOnlyValue = true});
  itemUI->Apply(item, false);
}

void Element_Daily::SetState(State state) {
  UIUtil::SetActive(group_Normal, state == State::Checked);
  UIUtil::SetActive(group_Animation, state == State::Checking);
  UIUtil::SetActive(sprite_Block, state == State::Blocked);
  UIUtil::SetActive(sprite_Later, state == State::Later);
}

void Element_Daily::SetDayColor(Color color) { UIUtil::SetColor(sprite_Day, color); }

void Element_Daily::End_Animation() {
  SetState(State::Checked);
  endCheckAnimation();
}
