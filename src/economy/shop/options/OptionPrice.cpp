#include "economy/shop/options/OptionPrice.h"

#include "economy/shop/GoodsData.h"
#include "economy/shop/ShopUtility.h"
#include "economy/shop/tables/RulePlayerOptionListTBL.h"
#include "economy/shop/tables/RulePlayerOptionTBL.h"

using namespace Manage::Utility;

OptionPrice::OptionPrice(const GoodsData& goods) : OptionPrice(goods, ShopOptionFilterType::Count) {
  using enum ShopOptionFilterType;
  const RulePlayerOptionData* rule = GetShopPackageOptionData(goods.itemUID);
  if (!rule) return;
  int64_t options = 0, usual = 0;
  for (auto filter : {League, Division, Position, Overall}) {
    int chosen = goods.selOption[ToInt(filter) - 1];
    options += GetShopPackageOptionCost(rule->optionType, filter, chosen);
    usual += GetShopPackageOptionRealCost(rule->optionType, filter, chosen);
  }
  int packs = AtOrEmpty(goods.slotData, goods.selSlotIndex).saleCount;
  if (before == 0) before = now;
  now += packs * options;
  before += packs * usual;
}

OptionPrice::OptionPrice(const GoodsData& goods, ShopOptionFilterType filter) {
  GoodsSlotData slot = AtOrEmpty(goods.slotData, goods.selSlotIndex);
  const RulePlayerOptionData* rule = GetShopPackageOptionData(goods.itemUID);
  if (filter == ShopOptionFilterType::Count) {
    now = slot.salePrice;
    // For a pack with options, `realPrice` is the usual price of a single pack.
    before = int64_t{slot.realPrice} * (rule ? slot.saleCount : 1);
  } else if (rule) {
    int chosen = goods.selOption[ToInt(filter) - 1];
    now = slot.saleCount * GetShopPackageOptionCost(rule->optionType, filter, chosen);
    before = slot.saleCount * GetRealCostByIsSale(rule->optionType, filter, chosen);
  }
}
