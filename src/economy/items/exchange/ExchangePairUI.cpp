#include "economy/items/exchange/ExchangePairUI.h"

#include "economy/items/ItemToolTip.h"
#include "economy/items/ItemUtility.h"
#include "economy/items/exchange/ItemExchangeManager.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

void ExchangePairUI::Describe(Fields& f) { FIELDS(uiSrcItem, uiDstItem, label_SrcItemName, label_DstItemName); }

void ExchangePairUI::Apply(const ItemExchangeData& offer) const {
  auto show = [](const Ref<Unit::ItemUnitUI>& item, const Ref<Label>& name, ItemUnit unit) {
    item->SetToolTip(&ItemToolTip::Inst());
    item->Apply(unit, true);
    UIUtil::SetLabel(name, Manage::Utility::GetItemName(unit.itemID, 0, {.isLineBreak = true}));
  };
  show(uiSrcItem, label_SrcItemName, {offer.MaterialUID[0], offer.MaterailCount[0]});
  show(uiDstItem, label_DstItemName, {offer.RewardItem, 0});
}
