#include "team/growth/materials/EnchantExpItem.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/items/ItemTBL.h"
#include "economy/items/ItemToolTip.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/TextInput.h"
#include "team/growth/materials/RulePlayerExpTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EnchantExpItem)

using Manage::Utility::GetStringFormat;

void EnchantExpItem::Describe(Fields& f) {
  FIELDS(itemUnitUI, label_Name, label_Exp, label_HaveCount, inputField, btn_Left, btn_Right);
  METHOD(OnClickLeft);
  METHOD(OnClickRight);
  METHOD(OnLongPressLeft);
  METHOD(OnLongPressRight);
  METHOD(OnRelese);
  METHOD(OnChangeInput);
  METHOD(OnClickSubmit);
}

void EnchantExpItem::Apply(const ItemUnit& owned) {
  constexpr StringId kGainedExp{821001}, kAmount{925318};
  owned_ = owned;
  itemUnitUI->SetToolTip(&ItemToolTip::Inst());
  itemUnitUI->Apply(owned, false);
  if (const ItemTBLData* item = ItemTBL::Find(owned.itemID)) UIUtil::SetLabel(label_Name, item->itemName);
  UIUtil::SetLabel(label_Exp, GetStringFormat(kGainedExp, RulePlayerExpTBL::ExpOfItem(owned.itemID)));
  UIUtil::SetLabel(label_HaveCount, GetStringFormat(kAmount, owned.itemCount));
}

void EnchantExpItem::SetSelectCount(int count) {
  selectCount = count;
  inputField->SetQuietly(std::to_string(count));
  btn_Left->SetEnabled(count > 0);
  btn_Right->SetEnabled(count < owned_.itemCount);
}

bool EnchantExpItem::Step(int by) {
  int wanted = selectCount + by;
  changeUseCount(itemUID(), wanted);
  return selectCount == wanted;
}

void EnchantExpItem::Click(int by) {
  if (Step(by)) AppSound::PlayUISound(UIEffectSound::MenuSelect);
}

Routine EnchantExpItem::Hold(int by) {
  constexpr float delayTime = 0.5f;
  do {
    co_await RealSeconds{delayTime};
  } while (Step(by));
}

void EnchantExpItem::OnChangeInput() {
  if (std::optional<int> typed = TryParseInt(inputField->value())) changeUseCount(itemUID(), *typed);
}
