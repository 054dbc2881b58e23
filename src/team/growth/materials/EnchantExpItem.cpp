#include "team/growth/materials/EnchantExpItem.h"

#include "app/text/TextUtility.h"
#include "economy/items/ItemToolTip.h"
#include "engine/scene/FieldList.h"
#include "team/growth/materials/RulePlayerExpTBL.h"
#include "ui/controls/CountUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

COMPONENT(EnchantExpItem)

using Manage::Utility::GetStringFormat;

void EnchantExpItem::Describe(Fields& f) { FIELDS(itemUnitUI, label_Name, label_Exp, label_HaveCount, inputField); }

void EnchantExpItem::Apply(const ItemUnit& owned) {
  constexpr StringId kGainedExp{821001}, kAmount{925318};
  owned_ = owned;
  inputField->onAsk = {this, [this](int count) { changeUseCount(itemUID(), count); }};
  itemUnitUI->SetToolTip(&ItemToolTip::Inst());
  itemUnitUI->Apply(owned, false);
  if (const ItemTBLData* item = ItemTBL::Find(owned.itemID)) UIUtil::SetLabel(label_Name, item->itemName);
  UIUtil::SetLabel(label_Exp, GetStringFormat(kGainedExp, RulePlayerExpTBL::ExpOfItem(owned.itemID)));
  UIUtil::SetLabel(label_HaveCount, GetStringFormat(kAmount, owned.itemCount));
}

void EnchantExpItem::SetSelectCount(int count) { inputField->Show(count, owned_.itemCount); }
