#include "user/items/ItemTBL.h"

TABLE(ItemTBL)

ItemTBLData ItemTBL::ReadRow(const Row& row) {
  return {.uID = row.Int(0),
          .itemName = row.StringId(1),
          .itemFilter = row.Int(2),
          .itemUseMethod = row.Int(3),
          .itemEffectCategory = row.Int(4),
          .itemEffectValue = row.Int(5),
          .itemProperty = row.Int(6),
          .itemDesc = row.StringId(7),
          .itemIcon = row.Text(8),
          .optionTop = {row.Text(9), row.Text(10), row.Text(11)},
          .optionBottom = {row.Text(12), row.Text(13), row.Text(14)},
          .equipGradeIamage = row.Text(15)};
}

const ItemTBLData* ItemTBL::GetDataByCategory(ITEM_EFFECT_CATEGORY category) {
  return FindRow(&ItemTBLData::itemEffectCategory, ToInt(category));
}

std::vector<const ItemTBLData*> ItemTBL::GetDataListByCategory(ITEM_EFFECT_CATEGORY category) {
  return FindRows(&ItemTBLData::itemEffectCategory, ToInt(category));
}
