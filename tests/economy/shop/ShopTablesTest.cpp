#include "economy/shop/tables/RuleItemTBL.h"
#include "economy/shop/tables/RulePackageTBL.h"
#include "economy/shop/tables/RulePlayerMarketTopTBL.h"
#include "economy/shop/tables/RulePlayerOptionTBL.h"
#include "social/missions/tables/MissionDailyTBL.h"
#include "tests/support/Tables.h"

TEST(ShopTables, TheFirstRowWithAnIdCounts) {
  TableText packages(RulePackageTBL::Inst(), "7,0,1,0\n7,0,2,0");
  TableText items(RuleItemTBL::Inst(), "7,first,0,0,0\n7,second,0,0,0");
  TableText lists(RulePlayerMarketTopTBL::Inst(), "7,0,1,1,1\n7,0,2,1,1");
  TableText options(RulePlayerOptionTBL::Inst(), "7,0,1,0,0,0,0\n7,0,2,0,0,0,0");
  TableText missions(MissionDailyTBL::Inst(), "7,0,0,1,1,1,1,icon,0,0\n7,0,0,2,1,1,1,icon,0,0");
  for (const TableText* table : {&packages, &items, &lists, &options, &missions}) EXPECT_TRUE(table->isLoaded);
  EXPECT_EQ(RulePackageTBL::GetData(7)->packageCount, 1);
  EXPECT_EQ(RuleItemTBL::GetData(7)->name, "first");
  EXPECT_EQ(RulePlayerMarketTopTBL::GetData(7)->topType1, 1);
  EXPECT_EQ(RulePlayerOptionTBL::GetData(7)->optionType, 1);
  EXPECT_EQ(MissionDailyTBL::GetData(7)->nMission_Type, 1);
}
