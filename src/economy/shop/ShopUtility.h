#pragma once

enum class ShopOptionFilterType : int;
struct ItemTBLData;
struct OptionFilterInfo;
struct PopupImageData;
struct RulePlayerOptionData;
struct RulePackageData;
struct RulePlayerOptionListData;

/// What products contain: contents that depend on the user's team, and card packs for which the buyer chooses options,
/// like the league of the players.
namespace Manage::Utility {

/// The options of a card pack; null for items without options.
const RulePlayerOptionData* GetShopPackageOptionData(int itemUID);
inline bool IsShopPackageOptionProduct(int itemUID) { return GetShopPackageOptionData(itemUID); }
/// The discounts on the options for league, division, position and overall, in percent.
std::array<uint8_t, 4> GetShopPackageOptionSalePer(int itemUID);
const RulePlayerOptionListData* GetShopPackageOptionList(uint8_t optionType);
std::vector<const OptionFilterInfo*> GetShopPackageOptionListByFilter(uint8_t optionType,
                                                                      ShopOptionFilterType filterType);

// `index` counts from 1 among the options of that kind (`filterType`); an invalid one gives 0 or an empty text.
int64_t GetShopPackageOptionCost(uint8_t optionType, ShopOptionFilterType filterType, int index);
/// The cost before any discount.
int64_t GetShopPackageOptionRealCost(uint8_t optionType, ShopOptionFilterType filterType, int index);
/// The cost before the discount; 0 for an option that has no discount.
int64_t GetRealCostByIsSale(uint8_t optionType, ShopOptionFilterType filterType, int index);
std::string GetShopPackageOptionText(uint8_t optionType, ShopOptionFilterType filterType, int index);

/// A team-check pack becomes another item for each team. For such a pack, this gives the item for the user's team; for
/// any other item, the item itself. Null for an unknown item, and for a pack that has nothing for this team.
const ItemTBLData* GoodsForUserTeam(int itemUID);
/// The contents of `GoodsForUserTeam`; null if that isn't a package.
const RulePackageData* PackageForUserTeam(int itemUID);
/// These contents as text, one line for each item; empty if there are none.
std::string PackageListText(int itemUID);
/// The id of `GoodsForUserTeam`, or `orgItemUID` if that is null.
int ExchangeTeamCheckGoodsItemUID(int orgItemUID);
const PopupImageData* HasPopupImageBySpecialProduct(int orgItemUID);

}  // namespace Manage::Utility
