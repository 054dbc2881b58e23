#pragma once

#include "app/tables/Table.h"
#include "user/items/ItemTypes.h"

/// A badge on an item's icon; "0" stands for an empty text.
struct ItemOptionData {
  std::string image, type, value;
};

struct ItemTBLData {
  ITEM_FILTER filter() const { return static_cast<ITEM_FILTER>(itemFilter); }
  ITEM_EFFECT_CATEGORY effectCategory() const { return static_cast<ITEM_EFFECT_CATEGORY>(itemEffectCategory); }
  std::string GetItemName() const { return Text(itemName).str(); }
  bool IsSelectTeamCardPack() const { return effectCategory() == ITEM_EFFECT_CATEGORY::CardPack_TeamSelect; }

  int uID;
  StringId itemName;
  int itemFilter, itemUseMethod, itemEffectCategory, itemEffectValue;
  int itemProperty;
  StringId itemDesc;
  std::string itemIcon;
  ItemOptionData optionTop;
  ItemOptionData optionBottom;
  std::string equipGradeIamage;
};

/// Every item that the game knows: packs, tickets, materials, uniforms, equipment and the kinds of money.
class ItemTBL : public KeyedTable<ItemTBL, ItemTBLData, &ItemTBLData::uID> {
 public:
  /// The first item of the category.
  static const ItemTBLData* GetDataByCategory(ITEM_EFFECT_CATEGORY category);
  static std::vector<const ItemTBLData*> GetDataListByCategory(ITEM_EFFECT_CATEGORY category);

 private:
  ItemTBLData ReadRow(const Row& row) override;
};
