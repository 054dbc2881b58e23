/*
 * Looks up items and produces their names, icons and equipment data. GetItemName handles uniforms,
 * player pieces and club buffs itself and leaves other items to NameAndCount. An item's effect
 * value is a key whose meaning depends on its category: a buff id for club buffs, an equipment id
 * for gear. The lookups by id accept unknown items and return null, an empty text or a
 * placeholder.
 */
#include "cards/utility/ItemUtility.h"

#include "app/assets/AssetLoader.h"
#include "app/helpers/Lists.h"
#include "app/text/TextUtility.h"
#include "cards/equipment/EquipGradeTBL.h"
#include "cards/equipment/EquipListTBL.h"
#include "cards/resources/CardUtility.h"
#include "cards/tables/PlayerTBL.h"
#include "cards/tables/SkillGradeTBL.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/utility/SearchUtility.h"
#include "engine/draw/Texture.h"
#include "ui/look/AppAtlas.h"
#include "user/items/ClubBuffTBL.h"
#include "user/items/ItemManager.h"
#include "user/items/ItemTBL.h"

namespace Manage::Utility {
namespace {

using Category = ITEM_EFFECT_CATEGORY;

// Names the pieces by card kind, year and player, or gives "--" if the player has no row.
std::string PieceName(int playerID, int64_t count) {
  constexpr StringId kPiecesOf{900090};
  auto* player = PlayerTBL::GetData(playerID);
  if (!player) return "--";
  return GetStringFormat(kPiecesOf, GetKindNameKor(player->kind), Card::Utility::GetPlayerYearAndName(player), count);
}

// A value of 10 reads "10%" for a percentage, while a fixed amount is money text after a plus
// sign. Other types and unknown buffs give "--".
std::string ClubBuffAmount(int buffID) {
  constexpr int kPercent = 1, kFixedAmount = 2;
  auto* buff = ClubBuffTBL::GetData(buffID);
  if (buff && buff->buffEffType == kPercent) return Format("{0}%", buff->buffValue);
  if (buff && buff->buffEffType == kFixedAmount) return "+" + GetMoneyText(buff->buffValue);
  return "--";
}

std::string NameAndCount(const ItemTBLData& item, int64_t count, const ItemNameStyle& style) {
  // The range test relies on the money filters lying next to each other in ITEM_FILTER.
  bool isMoney = item.filter() >= ITEM_FILTER::GameMoney && item.filter() <= ITEM_FILTER::Mileage;
  // Without `isNameMark` only the amount is shown, even if it is 0: a count of 3 gives "x3".
  if (!style.isNameMark) return isMoney ? GetMoneyText(count) : Format("x{0}", count);
  std::string name = item.GetItemName();
  // Money puts the amount before the name, and only a positive one.
  if (isMoney) return count > 0 ? Format("{0} {1}", GetMoneyText(count), name) : name;
  // Other items put the count after the name, as in "Name x3", and leave out a count of 0. `isLF`
  // moves the count to a second line.
  return count != 0 ? Format(style.isLF ? "{0} \nx{1}" : "{0} x{1}", name, count) : name;
}

}  // namespace

// Ids of 0 and below mean no item and skip the table.
const ItemTBLData* GetItemData(int itemID) { return itemID > 0 ? ItemTBL::GetData(itemID) : nullptr; }
const ItemTBLData* GetItemDataByCategory(Category category) { return ItemTBL::GetDataByCategory(category); }

Category GetItemCategoryByID(int itemID) {
  auto* item = GetItemData(itemID);
  return item ? item->effectCategory() : Category::effect_none;
}

std::string GetItemName(int nItemUID, int64_t nItemCount, const ItemNameStyle& style) {
  constexpr StringId kDays{936459};
  auto* item = GetItemData(nItemUID);
  if (!item) return {};
  Category category = item->effectCategory();
  // The count of a uniform is a number of days. With 0 it is named like an ordinary item.
  if (category == Category::Uniform && nItemCount != 0) {
    return Format("{0} {1}{2}", item->GetItemName(), nItemCount, GetString(kDays));
  }
  // The item row does not say whose pieces these are, so the caller must pass the player id in
  // `style.subValue`.
  if (category == Category::PlayerPiece) return PieceName(style.subValue, nItemCount);
  // Only a buff with neither count nor name shows its strength; otherwise it is treated like other
  // items.
  if (category == Category::ClubBuff && nItemCount == 0 && !style.isNameMark) {
    return ClubBuffAmount(item->itemEffectValue);
  }
  std::string text = NameAndCount(*item, nItemCount, style);
  // `isLineBreak` turns line breaks into spaces, including the one from `isLF`. The special cases
  // above return before this step.
  return style.isLineBreak ? Replace(text, "\n", " ") : text;
}

std::string GetItemName(const ItemUnit& item, const ItemNameStyle& style) {
  return GetItemName(item.itemID, item.itemCount, style);
}

std::string GetItemIconName(int nItemUID) {
  auto* item = GetItemData(nItemUID);
  return item ? item->itemIcon : "";
}

Ptr<Texture> GetItemIcon(std::string_view strIconName) {
  return AssetLoader::LoadAsset<Texture>("Texture/Icon", strIconName);
}

Ptr<Texture> GetItemIcon(int nItemUID) {
  auto* item = GetItemData(nItemUID);
  return item ? GetItemIcon(item->itemIcon) : nullptr;
}

int GetMyItemCount(Category category) { return ItemManager::Inst().GetItemCountByEffCategory(category); }

std::vector<Ptr<ItemData>> GetMyItemList(Category category) {
  return ItemManager::Inst().GatherItemByEffCategory(category);
}

const PlayerEquipData* GetEquipData(int itemID) { return GetEquipData(GetItemData(itemID)); }

// For equipment, the item's effect value is the key in EquipListTBL.
const PlayerEquipData* GetEquipData(const ItemTBLData* itemData) {
  return itemData ? EquipListTBL::GetData(itemData->itemEffectValue) : nullptr;
}

std::vector<Ptr<ItemData>> GetEquipList(bool bPitcher) {
  return Those(GetMyItemList(Category::PlayerEquip), [&](const Ptr<ItemData>& item) {
    auto* equip = EquipListTBL::GetData(item->nItemEffValue);
    // Items without an equipment row are left out of both lists.
    return equip && (bPitcher ? equip->isPitcher() : equip->isBatter());
  });
}

std::string GetEquipGradeIconName(int equipGrade) {
  auto* grade = EquipGradeTBL::GetData(equipGrade);
  return grade ? grade->gradeIcon : "-";
}

// Takes the icon from the item row itself, without a lookup in EquipGradeTBL.
std::string GetEquipGradeIconName(const ItemTBLData* itemData) { return itemData ? itemData->equipGradeIamage : "-"; }

std::string GetSkillGradeIcon(int skillGrade) {
  auto* grade = SkillGradeTBL::GetData(skillGrade);
  return grade ? grade->gradeIcon : "-";
}

Ptr<Atlas> GetEquipAtlas() { return AppAtlas::Utility::GetUIAtlas("A_EQUIP"); }
Ptr<Atlas> GetCommonAtlas() { return AppAtlas::Utility::GetUIAtlas("A_Common"); }

}  // namespace Manage::Utility
