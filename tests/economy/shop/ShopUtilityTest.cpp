#include "economy/packs/players/PackPlayers.h"
#include "economy/shop/ShopUtility.h"
#include "economy/shop/tables/RulePlayerOptionListTBL.h"
#include "economy/shop/tables/RuleTeamItemListTBL.h"
#include "tests/support/GameTest.h"
#include "tests/support/Tables.h"
#include "user/UserBase.h"

using namespace Manage::Utility;

namespace {

class ShopUtility : public GameTest {
 protected:
  ~ShopUtility() override { UserBase::Inst().SetTeamNo(0); }
};

constexpr int kTeamCheckPack = 113, kTeamSelectPack = 114, kRosterPack = 115;

TEST_F(ShopUtility, ATeamSelectionPackNeedsAListForEveryTeam) {
  EXPECT_EQ(GetRosterPlayerList(kRosterPack)->size(), 20u);
  EXPECT_TRUE(GetRosterPlayerList(101)->empty());
  EXPECT_FALSE(GetRosterPlayerList(0));
  for (auto [rows, hasList] : {std::pair("114,1,115\n114,2,115", true),
                               {"114,1,115\n114,2,101", false},
                               {"7,1,115", false},
                               {"114,1,114", false}}) {
    TableText packs(RuleTeamItemListTBL::Inst(), rows);
    EXPECT_EQ(IsRosterPlayerListItem(kTeamSelectPack), hasList) << rows;
  }
}

TEST_F(ShopUtility, APackCanDependOnTheUsersClubAndItsPriceOnTheChosenOptions) {
  EXPECT_EQ(ExchangeTeamCheckGoodsItemUID(kTeamCheckPack), kTeamCheckPack);
  UserBase::Inst().SetTeamNo(3);
  EXPECT_EQ(ExchangeTeamCheckGoodsItemUID(kTeamCheckPack), 123);

  TableText options(RulePlayerOptionListTBL::Inst(),
                    "1,1,1,0,0,900402,5,0\n1,4,1,70,79,0,1000,0\n1,4,2,80,89,0,600,800");
  auto costs = [](int index) {
    constexpr auto kOverall = ShopOptionFilterType::Overall;
    return Format("{0} {1} {2} {3}", GetShopPackageOptionCost(1, kOverall, index),
                  GetShopPackageOptionRealCost(1, kOverall, index), GetRealCostByIsSale(1, kOverall, index),
                  GetShopPackageOptionText(1, kOverall, index));
  };
  EXPECT_EQ(costs(0), "0 0 0 ");
  EXPECT_EQ(costs(1), "1000 1000 0 Overall 70–79");
  EXPECT_EQ(costs(2), "600 800 800 Overall 80–89");
  EXPECT_EQ(costs(3), "0 0 0 ");
}

}  // namespace
