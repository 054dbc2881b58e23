#include "economy/shop/options/SelectOptionProductItemUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/lists/PlayerListMenu.h"
#include "economy/shop/GoodsData.h"
#include "economy/shop/GoodsTexts.h"
#include "economy/shop/ShopUtility.h"
#include "economy/shop/options/OptionPrice.h"
#include "economy/shop/tables/RulePlayerOptionListTBL.h"
#include "economy/shop/tables/RulePlayerOptionTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Shop/Item/SelectOption", SelectOptionProductItemUI)

using namespace Manage::Utility;
using Filter = ShopOptionFilterType;

namespace {

constexpr StringId kAny{936446}, kPercentOff{936326};

StringId TitleOf(Filter filter) {
  constexpr StringId kPacks{936440}, kLeague{936436}, kDivision{936437}, kPosition{936438}, kOverall{936439};
  constexpr std::array kTitles{kPacks, kLeague, kDivision, kPosition, kOverall};
  return At(kTitles, filter);
}

std::vector<Text> NamesOf(const GoodsData& goods, Filter filter) {
  std::vector<Text> names;
  if (filter == Filter::Count) {
    for (const GoodsSlotData& slot : goods.slotData) names.push_back(Format("x {0}", slot.saleCount));
    return names;
  }
  const RulePlayerOptionData* rule = GetShopPackageOptionData(goods.itemUID);
  if (!rule) return names;
  int count = Count(GetShopPackageOptionListByFilter(rule->optionType, filter));
  if (count > 0 && filter != Filter::Overall) names.push_back(kAny);
  for (int i = 1; i <= count; ++i) names.push_back(GetShopPackageOptionText(rule->optionType, filter, i));
  return names;
}

int SalePercent(const GoodsData& goods, Filter filter, const OptionPrice& price) {
  if (filter != Filter::Count) return GetShopPackageOptionSalePer(goods.itemUID)[ToInt(filter) - 1];
  return price.isReduced() ? TruncToInt(100.0 * double(price.before - price.now) / double(price.before)) : 0;
}

}  // namespace

void SelectOptionProductItemUI::Describe(Fields& f) {
  FIELDS(label_OptionTitle, label_BeforeCost, label_AfterCost, label_EventDesc, sprite_CostIcon, tog_CommonOption,
         combo_OverallOption, go_BeforeCost, go_EventGroup, uiTooltip);
  METHOD(OnClickToggle);
}

void SelectOptionProductItemUI::Apply(const GoodsData& goods, Filter filter) {
  optionFilter = filter;
  std::vector<Text> names = NamesOf(goods, filter);
  SetActive(!names.empty());
  if (names.empty()) return;
  UIUtil::SetLabel(label_OptionTitle, TitleOf(filter));
  UIUtil::SetActive(uiTooltip, filter == Filter::Division);
  UIUtil::SetSprite(sprite_CostIcon, BuyIconOf(goods));
  UIUtil::SetActive(combo_OverallOption, filter == Filter::Overall);
  ShowToggles(filter == Filter::Overall ? std::vector<Text>() : names);
  if (filter == Filter::Overall) ShowMenu(std::move(names));
  SetCostInfo(goods);
}

void SelectOptionProductItemUI::ShowToggles(const std::vector<Text>& names) {
  for (int i = 0; i < Count(tog_CommonOption); ++i) {
    UIUtil::SetActive(tog_CommonOption[i], HasIndex(names, i));
    if (!HasIndex(names, i)) continue;
    UIUtil::SetLabel(tog_CommonOption[i]->object(), "label_CommonOption", names[i]);
    tog_CommonOption[i]->SetQuietly(i == 0);
  }
}

void SelectOptionProductItemUI::ShowMenu(std::vector<Text> names) {
  combo_OverallOption->SetEntries(std::move(names));
  combo_OverallOption->onClick = {this, [this](int index) {
                                    combo_OverallOption->Select(index);
                                    onSelectOption(optionFilter, index + 1);
                                  }};
}

void SelectOptionProductItemUI::SetCostInfo(const GoodsData& goods) {
  OptionPrice price(goods, optionFilter);
  UIUtil::SetLabel(label_AfterCost, GetMoneyText(price.now));
  UIUtil::SetLabel(label_BeforeCost, GetMoneyText(price.before));
  UIUtil::SetActive(go_BeforeCost, price.isReduced());
  int percent = SalePercent(goods, optionFilter, price);
  UIUtil::SetActive(go_EventGroup, percent != 0);
  UIUtil::SetLabel(label_EventDesc, GetStringFormat(kPercentOff, percent));
}

void SelectOptionProductItemUI::OnClickToggle() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  for (int i = 0; i < Count(tog_CommonOption); ++i) {
    if (tog_CommonOption[i]->value()) onSelectOption(optionFilter, i);
  }
}
