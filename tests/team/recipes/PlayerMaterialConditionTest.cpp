#include "cards/recipes/PlayerMaterial.h"
#include "team/recipes/PlayerMaterialConditionUI.h"
#include "tests/support/GameTest.h"

TEST_F(GameTest, AConditionForMaterialShowsOnlyWhatIsSet) {
  auto view = Show(R"(<Use template="Legend/MaterialPlayerConditionRegisterUI"/>)")
                  ->GetInChildren<Unit::PlayerMaterialConditionUI>();
  view->Apply(PlayerMaterial({.kind = 5, .team = 2, .overall = 80, .enchant = 5, .rank = -1, .position = 100}));
  SavePictures("material-condition");
  PlayerMaterial material({.kind = -1, .team = -1, .overall = 80, .enchant = -1, .rank = -1, .position = -1});
  view->Apply(material);
  EXPECT_TRUE(driver.Sees("80") && driver.Sees("or more"));
  EXPECT_FALSE(driver.IsShown("go_Team") || driver.IsShown("go_Position") || driver.IsShown("go_GrowGroup"));
  material.data = {.overall = -1, .enchant = 5, .rank = 2, .position = 200};
  view->Apply(material);
  EXPECT_EQ(driver.TextOf("label_Position") + driver.TextOf("label_Rank"), "Pitcher2");
  EXPECT_FALSE(driver.IsShown("go_Enchant") || driver.IsShown("go_OverAll"));
}
