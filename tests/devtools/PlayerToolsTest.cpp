#include "devtools/playermodel/ScaleTool.h"
#include "engine/scene/World.h"
#include "engine/ui/Keyboard.h"
#include "league/tables/TeamListTBL.h"
#include "tests/devtools/ToolTest.h"
#include "tests/support/GameTest.h"

namespace {

class PlayerTools : public WithTools<GameTest> {
 protected:
  ~PlayerTools() override { EXPECT_THAT(log.errors, testing::IsEmpty()); }

  static Vec3 PlaceOf(const char* bone) { return World::Inst().Find(bone)->position(); }
  void Choose(const std::string& bone) {
    while (driver.TextOf("bone/value") != bone) driver.Tap("bone/next");
  }

  Log::Capture log;
};

TEST_F(PlayerTools, TheModelTakesEachRole) {
  Open("model");
  driver.Wait(0.5f);
  float standing = PlaceOf("Bip001 Head").y;
  SavePictures("Model");
  driver.TapKey("W");
  driver.TapKey("S");
  driver.Wait(0.5f);
  EXPECT_LT(PlaceOf("Bip001 Head").y, standing - 0.3f);
  SavePictures("ModelCatcher");
}

TEST_F(PlayerTools, ADragTurnsTheModelAndWithCtrlItTurnsTheLight) {
  Open("player");
  auto angles = [](const char* name) { return World::Inst().Find(name)->localAngles(); };
  Vec3 hand = PlaceOf("R_Hand_throw"), light = angles("Directional Light");
  Keyboard::KeyDown("Left Ctrl");
  driver.Drag("Turntable", {-80, 0});
  Keyboard::KeyUp("Left Ctrl");
  EXPECT_NE(angles("Directional Light"), light);
  EXPECT_EQ(PlaceOf("R_Hand_throw"), hand);
  driver.Drag("Turntable", {-80, 0});
  EXPECT_NE(PlaceOf("R_Hand_throw"), hand);

  driver.Type("teamType/value", "4");
  driver.Tap("SetTeamData");
  EXPECT_THAT(driver.TextOf("uniform/value"),
              testing::StartsWith(std::to_string(TeamListTBL::GetData(904)->homeUniform())));
}

TEST_F(PlayerTools, AnIdWithoutAPlayerGivesACustomCharacterOfTheUsualBuild) {
  Open("player");
  for (auto [id, says] : {std::pair{"0", "PlayerID : Custom Character"}, {"99", "PlayerID : not found PlayerID"}}) {
    driver.Type("playerID/value", "1016");
    driver.Tap("AtkEquip");
    driver.Type("playerID/value", id);
    driver.Tap("AtkEquip");
    driver.Wait(0.5f);
    SavePictures(Format("Player{0}", id));
    EXPECT_TRUE(driver.Sees(says)) << id;
    driver.Tap("tabs/build");
    EXPECT_EQ(driver.TextOf("rows/build/value"), "1200002");
    driver.Tap("tabs/player");
  }
}

TEST_F(PlayerTools, ABoneCanBeScaledWithoutItsChildren) {
  Open("player");
  driver.Type("playerID/value", "1016");
  driver.Tap("Pitch left");
  driver.Wait(0.7f);
  SavePictures("PlayerTool");
  driver.Tap("tabs/build");
  int build = ParseInt(driver.TextOf("rows/build/value"));
  Choose("Bip001 Spine");
  Vec3 head = PlaceOf("Bip001 Head");
  driver.Tap("SetEditObject");
  driver.Type("scale/value", "1.5 1.5 1.5");
  driver.Tap("bone/next");
  EXPECT_LT(glm::distance(PlaceOf("Bip001 Head"), head), 0.01f);
  SavePictures("ScaleTool");

  driver.Tap("SaveTable");
  auto* spine = FindIf(ScaleDataTBL::GetData(build)->bones, [](auto& bone) { return bone.szName == "Bip001 Spine"; });
  ASSERT_TRUE(spine);
  EXPECT_EQ(std::pair(spine->localScale, spine->bSolo), std::pair(Vec3(1.5f), true));

  Ref<ScaleTool> tool = driver.Get<ScaleTool>("[Tool]");
  EXPECT_FALSE(tool->Export("../outside"));
  EXPECT_TRUE(tool->Export("stout"));
  driver.Tap("LoadCustomScaleData");
  EXPECT_EQ(driver.TextOf("custom/value"), "stout");
}

}  // namespace
