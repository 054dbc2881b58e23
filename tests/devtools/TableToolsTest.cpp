#include "match/camera/CameraTypes.h"
#include "match/physics/tables/BallDataTBL.h"
#include "match/running/tables/OverrunPathTBL.h"
#include "match/stadium/tables/StadiumOptionColorTBL.h"
#include "match/stadium/tables/StadiumOptionTBL.h"
#include "tests/devtools/ToolTest.h"
#include "tests/support/GameTest.h"

namespace {

using GameSetting::GrapicQuality;

class TableTools : public WithTools<GameTest> {
 protected:
  /// The cells of a table's text, with each number in one spelling.
  static std::vector<std::string> Values(std::string_view text) {
    std::vector<std::string> cells = Split(Trim(Replace(text, "\n", ",")), ',');
    for (std::string& cell : cells) {
      if (auto number = TryParseDouble(cell)) cell = Checkout::NumberText(static_cast<float>(*number));
    }
    return cells;
  }

  void ExpectSavingToChangeNothing(const char* button, std::string_view table) {
    std::string before = *Resources::BuiltIn().Read(Format("TBL/{0}.csv", table));
    driver.Tap(button);
    EXPECT_EQ(Values(SavedTable(table)), Values(before));
  }
};

TEST_F(TableTools, AnEditedPitchIsWhatTheGameLoads) {
  Open("pitch");
  ExpectSavingToChangeNothing("저장(S)", "BallData");

  driver.TapKey("X");
  for (int i = 0; i < 8; ++i) driver.Tap("point/next");
  driver.Type("position/value", "0.5 1 18");
  driver.Tap("저장(S)");
  EXPECT_THAT(driver.TextOf("outcome/value"), testing::HasSubstr("수정(U)"));
  for (auto button : {"제로위치", "수정(U)", "구질추가", "저장(S)", "던지기(T)"}) driver.Tap(button);
  driver.Wait(0.2f);
  SavePictures("PitchTool");
  ASSERT_TRUE(BallDataTBL::Inst().Initialize());
  EXPECT_EQ(BallDataTBL::GetBallData(2, false)->SPMax[8], Vec3(0.5f, 1, 18));
  EXPECT_THAT(SavedTable("BallData"), testing::HasSubstr("New pitch"));
}

TEST_F(TableTools, APitchTableThatFailsToLoadIsNotSavedOver) {
  Open("pitch");
  Resources::Override("TBL/BallData_zero.csv", "1\n2\n7\nCut short\n4\n0\n");
  Log::Capture log;
  driver.Tap("ballDataFile/next");
  driver.Tap("저장(S)");
  EXPECT_EQ(SavedTable("BallData_zero"), "");
}

TEST_F(TableTools, AWiderCurveMakesTheRunnersPathLonger) {
  Open("overrun");
  ExpectSavingToChangeNothing("Save", "OverrunPathTBL");
  OverrunPathData before = *OverrunPathTBL::GetData(0, 2);

  driver.Tap("leg/next");
  std::string length = driver.TextOf("fTotal/value");
  driver.Type("fBZAngle/value", "-3");
  driver.Type("5");
  EXPECT_EQ(driver.TextOf("fTotal/value"), length) << "a value counts when its typing ends";
  driver.PressKey(Key::Enter);
  EXPECT_NE(driver.TextOf("fTotal/value"), length);
  driver.Tap("Save");
  driver.Tap("Play");
  driver.Wait(4);
  SavePictures("OverrunTool");
  ASSERT_TRUE(OverrunPathTBL::Inst().Initialize());
  EXPECT_EQ(OverrunPathTBL::Rows().size(), 10);
  EXPECT_GT(OverrunPathTBL::GetData(0, 2)->fTotalDist, before.fTotalDist + 1);
  EXPECT_GT(OverrunPathTBL::GetData(0, 2)->vMidPos.z, before.vMidPos.z);
}

TEST_F(TableTools, AnEditedColourIsWhatTheGameLoads) {
  Open("colours");
  ExpectSavingToChangeNothing("SaveTable", "StadiumOptionColorTBL");

  EXPECT_EQ(driver.TextOf("quality/value"), "Middle") << "the one that the game starts with";
  driver.Tap("quality/previous");
  driver.Type("day/value", "FF4040FF");
  driver.Tap("ColorSave");
  driver.Tap("SetDefaltColor");
  driver.Tap("ColorLoad");
  driver.Tap("useOverrideColorOption");
  driver.Tap("SaveTable");
  SavePictures("ColourTool");
  ASSERT_TRUE(StadiumOptionColorTBL::Inst().Initialize());
  EXPECT_EQ(StadiumOptionColorTBL::GetData(1, GrapicQuality::Low)->colorData[0].day, Color::Bytes(255, 64, 64, 255));
}

TEST_F(TableTools, TheExportedOptionsKeepTheStadiumsLook) {
  Open("colours");
  auto grass = [] {
    const StadiumMaterial& material = FindIf(StadiumOptionTBL::GetData(2, GrapicQuality::Low)->objects, [](auto& part) {
                                        return part.szObject == "GRASS";
                                      })->materials.at(0);
    return std::tuple(material.szMaterial, material.textures.at(0).color, material.textures.at(0).szTexture);
  };
  auto before = grass();
  driver.Tap("Export");
  auto folder = std::filesystem::directory_iterator(saved / "[ExportFiles]/[StadiumOption]")->path();
  Resources::Override("TBL/StadiumOptionTBL.csv", *Files::Read(folder / "StadiumOptionTBL.txt"));
  ASSERT_TRUE(StadiumOptionTBL::Inst().Initialize());
  EXPECT_EQ(grass(), before);
}

TEST_F(TableTools, TheViewerShowsAStadiumAtNight) {
  Open("stadium");
  SavePictures("StadiumList");
  driver.Tap("Foxfire Field");
  driver.Tap("toggle");
  driver.Tap("grid_IG/" + NameOf(CameraType{3}));
  EXPECT_FALSE(driver.IsShown("camList"));
  driver.Tap("toggle_Color");
  driver.Drag("slider", {200, 0});
  EXPECT_EQ(driver.TextOf("blend"), "2");
  SavePictures("StadiumViewer");
}

}  // namespace
