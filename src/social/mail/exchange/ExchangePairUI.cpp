#include "social/mail/exchange/ExchangePairUI.h"

#include "cards/utility/ItemUtility.h"
#include "economy/items/ItemToolTip.h"
#include "economy/items/exchange/ItemExchangeManager.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

/// For instance "+ Condition Drink x2 + 6,000 Gold".
static std::string FurtherCosts(const ItemExchangeData& offer) {
  using namespace Manage::Utility;
  std::string text;
  auto add = [&](int itemID, int count) {
    if (count > 0) text += (text.empty() ? "+ " : " + ") + GetItemName(itemID, count, {.isLineBreak = true});
  };
  for (int slot = 1; slot < Count(offer.MaterialUID); ++slot) add(offer.MaterialUID[slot], offer.MaterailCount[slot]);
  add(GetItemDataByCategory(ITEM_EFFECT_CATEGORY::GameMoney)->uID, offer.Cost);
  return text;
}

void ExchangePairUI::Describe(Fields& f) {
  FIELDS(uiSrcItem, uiDstItem, label_SrcItemName, label_DstItemName, label_Further);
}

void ExchangePairUI::Apply(const ItemExchangeData& offer) const {
  auto show = [](const Ref<Unit::ItemUnitUI>& item, const Ref<Label>& name, ItemUnit unit) {
    item->SetToolTip(&ItemToolTip::Inst());
    item->Apply(unit, true);
    UIUtil::SetLabel(name, Manage::Utility::GetItemName(unit.itemID, 0, {.isLineBreak = true}));
  };
  show(uiSrcItem, label_SrcItemName, {offer.MaterialUID[0], offer.MaterailCount[0]});
  show(uiDstItem, label_DstItemName, {offer.RewardItem, 0});
  std::string further = FurtherCosts(offer);
  UIUtil::SetActive(UIUtil::SetLabel(label_Further, further), !further.empty());
}
