#pragma once

#include "user/items/ItemTypes.h"
#include "user/items/ItemUnit.h"

class Atlas;
class Texture;
struct ItemData;
struct PlayerEquipData;

/// Looks up the names, icons and table rows of items and equipment.
namespace Manage::Utility {

struct ItemNameStyle {
  /// Names the item; otherwise only the count is given.
  bool isNameMark = true;
  /// The player's id, for pieces of a player.
  int subValue = 0;
  /// Puts the count on a line of its own.
  bool isLF = false;
  /// Despite its name, puts everything on one line, even if the name has a line break.
  bool isLineBreak = false;
};

const ItemTBLData* GetItemData(int itemID);
const ItemTBLData* GetItemDataByCategory(ITEM_EFFECT_CATEGORY category);
ITEM_EFFECT_CATEGORY GetItemCategoryByID(int itemID);
/// For instance "Ticket x3" or "1,500 Gold"; empty for an unknown item.
std::string GetItemName(int nItemUID, int64_t nItemCount, const ItemNameStyle& style = {});
std::string GetItemName(const ItemUnit& item, const ItemNameStyle& style = {});
std::string GetItemIconName(int nItemUID);
Ptr<Texture> GetItemIcon(std::string_view strIconName);
Ptr<Texture> GetItemIcon(int nItemUID);
int GetMyItemCount(ITEM_EFFECT_CATEGORY category);
std::vector<Ptr<ItemData>> GetMyItemList(ITEM_EFFECT_CATEGORY category);

const PlayerEquipData* GetEquipData(int itemID);
const PlayerEquipData* GetEquipData(const ItemTBLData* itemData);
/// The user's equipment items for pitchers, or for batters.
std::vector<Ptr<ItemData>> GetEquipList(bool bPitcher);
// The sprite of the grade's icon; "-" for an unknown grade or item.
std::string GetEquipGradeIconName(int equipGrade);
std::string GetEquipGradeIconName(const ItemTBLData* itemData);
std::string GetSkillGradeIcon(int skillGrade);
Ptr<Atlas> GetEquipAtlas();
Ptr<Atlas> GetCommonAtlas();

}  // namespace Manage::Utility
