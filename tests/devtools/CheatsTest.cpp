#include "devtools/cheats/cheat_batter.h"
#include "devtools/cheats/cheat_util.h"
#include "match/actors/PlayerManager.h"
#include "match/core/DataManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "tests/devtools/ToolTest.h"
#include "tests/support/match/MatchScene.h"

using namespace Match;

class Cheats : public WithTools<MatchScene> {
 protected:
  Cheats() { Open("match"); }
  void UntilTheFirstPitch() {
    PlayUntil([] { return TestMatch() != nullptr; });
    PlayUntil(StateType::PlayerStatusView);
  }
};

TEST_F(Cheats, SteerTheTestMatchAndNoOther) {
  UntilTheFirstPitch();
  GameInfo& game = match().gameInfo;
  for (auto button : {"DecInning", "IncInning", "IncStrikeCount", "DecOutCount", "IncScore home"}) driver.Tap(button);
  EXPECT_EQ(std::tuple(game.inning(), game.strikeCount, game.outCount, game.homeScore()), std::tuple(2, 1, 0, 1));

  driver.Tap("tabs/runner");
  driver.Tap("Bases loaded");
  for (int base = 0; base < 3; ++base) {
    EXPECT_EQ(match().playerMgr.GetPlayer(kRunnerRoles[base]).get(), match().attackTeam->batters[7 - base].get());
  }
  driver.Tap("tabs/pitcher");
  driver.Tap("ChangePitcher");
  EXPECT_EQ(match().defenseTeam->pitcher().get(), match().defenseTeam->pitchers[5].get());
  PlayUntil(StateType::PlayerStatusView);
  driver.Tap("tabs/utility");
  SavePictures("MatchTool");

  auto testMatch = std::exchange(Instance::dataMgr, MakePtr<DataManager>(GameMode::Season));
  driver.Get<cheat_util>("[Tool]")->IncScore(true);
  Instance::dataMgr = testMatch;
  EXPECT_EQ(game.homeScore(), 1);
}

TEST_F(Cheats, AnExportKeepsTheSavedHits) {
  Ref<cheat_batter> batter = driver.Get<cheat_batter>("[Tool]");
  std::string file = saved / "[ExportFiles]/[Hitpos]/Hitpos.txt";
  Files::Write(file, "liner,0,1,0,12,-5,250,2,0,0\nbunt,0,1,0,-20,0,40,0,0,0\n");
  UntilTheFirstPitch();
  driver.Tap("tabs/batter");
  driver.Type("entryName/value", "liner");
  driver.Type("sliceAngle/value", "0.000015");
  driver.Tap("hitSlice");
  driver.Tap("ExportHitpos");
  EXPECT_EQ(Files::Read(file), "liner,0,0.6,0,30,20,230,1,1.5E-05,0\nbunt,0,1,0,-20,0,40,0,0,0\n");
  driver.Tap("saved/next");
  EXPECT_EQ(batter->current.hitForce, 40);
  SavePictures("BatterCheats");

  EXPECT_FALSE(batter->ExportHitpos("a,b"));
  Files::Append(file, "damaged,1\n");
  EXPECT_FALSE(batter->ExportHitpos("fly"));
  EXPECT_THAT(*Files::Read(file), testing::EndsWith("damaged,1\n"));
}
