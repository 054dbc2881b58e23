#include "economy/shop/ShopUtility.h"

#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/shop/tables/PopupImageTBL.h"
#include "economy/shop/tables/RulePackageTBL.h"
#include "economy/shop/tables/RulePlayerOptionListTBL.h"
#include "economy/shop/tables/RulePlayerOptionTBL.h"
#include "economy/shop/tables/RuleTeamCheckTBL.h"
#include "user/UserBase.h"
#include "user/items/ItemTBL.h"

namespace Manage::Utility {
namespace {

const OptionFilterInfo* FindOption(uint8_t optionType, ShopOptionFilterType filterType, int index) {
  return AtOrEmpty(GetShopPackageOptionListByFilter(optionType, filterType), index - 1);
}

}  // namespace

const RulePlayerOptionData* GetShopPackageOptionData(int itemUID) {
  auto* item = GetItemData(itemUID);
  if (!item || item->effectCategory() != ITEM_EFFECT_CATEGORY::OptionCardPack) return nullptr;
  auto* rule = RulePlayerOptionTBL::GetData(item->itemEffectValue);
  return rule && rule->optionType != 0 ? rule : nullptr;
}

std::array<uint8_t, 4> GetShopPackageOptionSalePer(int itemUID) {
  auto* rule = GetShopPackageOptionData(itemUID);
  if (!rule) return {};
  return {rule->leagueSale, rule->divisionSale, rule->positionSale, rule->overallSale};
}

const RulePlayerOptionListData* GetShopPackageOptionList(uint8_t optionType) {
  return RulePlayerOptionListTBL::GetData(optionType);
}

std::vector<const OptionFilterInfo*> GetShopPackageOptionListByFilter(uint8_t optionType,
                                                                      ShopOptionFilterType filterType) {
  auto* list = GetShopPackageOptionList(optionType);
  if (!list) return {};
  std::vector<const OptionFilterInfo*> options;
  for (const OptionFilterInfo& option : list->filterInfoList) {
    if (option.filterType == filterType) options.push_back(&option);
  }
  return options;
}

int64_t GetShopPackageOptionCost(uint8_t optionType, ShopOptionFilterType filterType, int index) {
  auto* option = FindOption(optionType, filterType, index);
  return option ? option->optionCost : 0;
}

int64_t GetShopPackageOptionRealCost(uint8_t optionType, ShopOptionFilterType filterType, int index) {
  int64_t beforeSale = GetRealCostByIsSale(optionType, filterType, index);
  return beforeSale != 0 ? beforeSale : GetShopPackageOptionCost(optionType, filterType, index);
}

int64_t GetRealCostByIsSale(uint8_t optionType, ShopOptionFilterType filterType, int index) {
  auto* option = FindOption(optionType, filterType, index);
  return option ? option->optionRealCost : 0;
}

std::string GetShopPackageOptionText(uint8_t optionType, ShopOptionFilterType filterType, int index) {
  constexpr StringId kOverallRange{936453};
  auto* option = FindOption(optionType, filterType, index);
  if (!option) return {};
  if (filterType != ShopOptionFilterType::Overall) return GetString(option->optionStringID);
  return GetStringFormat(kOverallRange, option->optionValue1, option->optionValue2);
}

const ItemTBLData* GoodsForUserTeam(int itemUID) {
  auto* item = GetItemData(itemUID);
  if (!item || item->effectCategory() != ITEM_EFFECT_CATEGORY::TeamCheckPack) return item;
  return GetItemData(RuleTeamCheckTBL::GetItemID(item->itemEffectValue, uint8_t(UserBase::Inst().TeamNo())));
}

const RulePackageData* PackageForUserTeam(int itemUID) {
  auto* item = GoodsForUserTeam(itemUID);
  bool isPackage = item && item->effectCategory() == ITEM_EFFECT_CATEGORY::Package;
  return isPackage ? RulePackageTBL::GetData(item->itemEffectValue) : nullptr;
}

std::string PackageListText(int itemUID) {
  std::string text;
  const RulePackageData* package = PackageForUserTeam(itemUID);
  if (!package) return text;
  for (const PackageDetailsItem& item : package->lstDetailsItem)
    text += (text.empty() ? "" : "\n") + GetItemName(item.uID, item.itemCount, {.isLineBreak = true});
  return text;
}

int ExchangeTeamCheckGoodsItemUID(int orgItemUID) {
  auto* goods = GoodsForUserTeam(orgItemUID);
  return goods ? goods->uID : orgItemUID;
}

const PopupImageData* HasPopupImageBySpecialProduct(int orgItemUID) {
  auto* goods = GoodsForUserTeam(orgItemUID);
  return goods ? PopupImageTBL::GetData(goods->uID) : nullptr;
}

}  // namespace Manage::Utility
