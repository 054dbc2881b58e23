#include "cards/CardManager.h"
#include "cards/recipes/LegendMaterialTBL.h"
#include "crafting/legend/LegendManager.h"
#include "crafting/legend/LegendUtility.h"
#include "tests/support/GameTest.h"

using namespace Manage::Utility;

namespace {

class LegendUtility : public GameTest {
 protected:
  ~LegendUtility() override {
    CardManager::Inst().Destroy();
    LegendManager::Inst().Initialize();
    LegendManager::Inst().selectCardType = 0;
  }
};

TEST_F(LegendUtility, ALegendIsMarkedWhileTheUserHoldsOneOfItsFixedMaterials) {
  const auto& recipe = LegendMaterialTBL::Rows().front();
  const PlayerMaterialData& wanted = recipe.lstPlayerData.front();
  auto& legends = LegendManager::Inst();
  legends.lstCardInfo = {{Legend::CType::Legend, recipe.legendUID}};
  legends.lstMaterialInfo = {{0, recipe.legendUID, {PlayerMaterial(wanted)}}};
  CardManager::Inst().Initialize(10);
  EXPECT_FALSE(CheckLegendMaterialRegist(Legend::FilterType::Team, 1));

  CardManager::Inst().BuildCard(1, wanted.playerID, wanted.fixEnchant, 0);
  EXPECT_TRUE(CheckLegendMaterialRegist(Legend::FilterType::Team, 1));
  EXPECT_TRUE(CheckLegendMaterialRegist(Legend::FilterType::Release, 1));
  EXPECT_FALSE(CheckLegendMaterialRegist(Legend::FilterType::Team, 2));
  EXPECT_FALSE(CheckLegendMaterialRegist(Legend::FilterType::Release, 99));
  legends.selectCardType = 1;
  EXPECT_FALSE(CheckLegendMaterialRegist(Legend::FilterType::Team, 1));
}

}  // namespace
