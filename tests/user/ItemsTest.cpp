#include "tests/support/Tables.h"
#include "user/items/ItemManager.h"

TEST(Items, AStackGrowsAndIsRemovedWhenUsedUp) {
  LoadTables();
  ItemManager& items = ItemManager::Inst();
  items.Initialize();
  items.AddItem(0, 101, 9, false, 0, 0);
  items.AddItem(1, 101, 2, false, 0, 0);
  items.AddItem(1, 101, 3, false, 0, 0);
  items.AddItem(2, 301, 0, true, 60, 0b100);
  items.UseItem(1, 4);
  EXPECT_EQ(items.GetItemCountByEffCategory(ITEM_EFFECT_CATEGORY::PlayerPack), 1);
  items.UseItem(1, 1);
  EXPECT_FALSE(items.GetItemByItemID(101));
  EXPECT_EQ(items.GetUnifomItemIDByRosterNo(2), 301);
  EXPECT_EQ(items.GetUnifomItemIDByRosterNo(1), 0);
}

TEST(Items, AUniformThatHasRunOutIsTakenOffLikeAnyOther) {
  LoadTables();
  ItemManager& items = ItemManager::Inst();
  items.Initialize();
  items.AddItem(2, 301, 0, true, /*seconds*/ 60, 0b100);
  DateTime::MoveNow(TimeSpan::FromMinutes(2));
  EXPECT_EQ(items.GetUnifomItemIDByRosterNo(2), 0);
  items.UnEquipUniform(2, 0);
  DateTime::SetNow(std::nullopt);
  EXPECT_EQ(items.GetItemByUniqueID(2)->nEquipSlot, 0);
}
