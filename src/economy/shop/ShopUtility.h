#pragma once

enum class ShopOptionFilterType : int;
struct ItemTBLData;
struct OptionFilterInfo;
struct PopupImageData;
struct RulePlayerOptionData;
struct RulePackageData;
struct RulePlayerOptionListData;

/// What products hold: contents that depend on the user's team, and card packs whose pool the buyer narrows.
namespace Manage::Utility {

/// Null for an item that is no such pack.
const RulePlayerOptionData* GetShopPackageOptionData(int itemUID);
inline bool IsShopPackageOptionProduct(int itemUID) { return GetShopPackageOptionData(itemUID); }
/// For league, division, position and overall.
std::array<uint8_t, 4> GetShopPackageOptionSalePer(int itemUID);
const RulePlayerOptionListData* GetShopPackageOptionList(uint8_t optionType);
std::vector<const OptionFilterInfo*> GetShopPackageOptionListByFilter(uint8_t optionType,
                                                                      ShopOptionFilterType filterType);

// `index` counts from 1 among the options of the filter; a bad one gives 0 or an empty text.
int64_t GetShopPackageOptionCost(uint8_t optionType, ShopOptionFilterType filterType, int index);
/// The cost without a sale.
int64_t GetShopPackageOptionRealCost(uint8_t optionType, ShopOptionFilterType filterType, int index);
/// The same, but 0 when the option is not on sale.
int64_t GetRealCostByIsSale(uint8_t optionType, ShopOptionFilterType filterType, int index);
std::string GetShopPackageOptionText(uint8_t optionType, ShopOptionFilterType filterType, int index);

/// What a team-check pack becomes for the user's team, and any other item itself. Null for an unknown item, and for a
/// pack that holds nothing for this team.
const ItemTBLData* GoodsForUserTeam(int itemUID);
/// Its contents, when that is a package.
const RulePackageData* PackageForUserTeam(int itemUID);
/// They as text, a line for each; empty for any other item.
std::string PackageListText(int itemUID);
/// The id of `GoodsForUserTeam`, or else the item's own.
int ExchangeTeamCheckGoodsItemUID(int orgItemUID);
const PopupImageData* HasPopupImageBySpecialProduct(int orgItemUID);

}  // namespace Manage::Utility
