/*
 * Checks that set bonuses build up with the number of pieces worn, and that every piece of
 * equipment in the item table can be added to the user's equipment just once.
 */
#include "cards/equipment/EquipListTBL.h"
#include "cards/equipment/EquipManager.h"
#include "cards/equipment/EquipSetTBL.h"
#include "tests/support/Tables.h"
#include "user/items/ItemTBL.h"

TEST(Equipment, ASetAddsTheBonusOfEachStepThatIsReached) {
  // Two pieces give kind 12 +1 and four give kind 101 +3. So one piece finds no step, three find
  // the first, and six get both.
  TableText sets(EquipSetTBL::Inst(), "1,1,4,0,2,12,1,0,4,101,3,1,0,-");
  EXPECT_FALSE(EquipSetTBL::GetSetUnit(1, 1));
  EXPECT_EQ(EquipSetTBL::GetSetUnit(1, 3)->accAddStats.size(), 1u);
  EXPECT_THAT(EquipSetTBL::GetSetUnit(1, 6)->accAddStats,
              testing::ElementsAre(AddStatData{AddStatType::B_Power, 1}, AddStatData{AddStatType::B_AllStat, 3}));
}

TEST(Equipment, EveryPieceInTheCatalogueCanBeOwnedOnce) {
  LoadTables();
  EquipManager& equips = EquipManager::Inst();
  for (const auto* item :
       ItemTBL::FindRows(&ItemTBLData::itemEffectCategory, ToInt(ITEM_EFFECT_CATEGORY::PlayerEquip))) {
    EXPECT_TRUE(equips.AddEquip(item->uID, item->uID, 0, 0)) << item->uID;
    EXPECT_FALSE(equips.AddEquip(item->uID, item->uID, 0, 0));
  }
  EXPECT_FALSE(equips.AddEquip(1, 101, 0, 0));
  EXPECT_EQ(equips.lstEquips.size(), EquipListTBL::Rows().size());
}
