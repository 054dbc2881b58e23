#include "devtools/cheats/DevRunner.h"
#include "devtools/cheats/HeldCheats.h"
#include "devtools/cheats/cheat_batter.h"
#include "devtools/cheats/cheat_pitcher.h"
#include "devtools/cheats/cheat_runner.h"
#include "devtools/cheats/cheat_util.h"
#include "engine/scene/World.h"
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

TEST_F(Cheats, SteerTheTestMatch) {
  UntilTheFirstPitch();
  GameInfo& game = match().EditInfo();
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
}

TEST_F(Cheats, DoNothingInAMatchThatIsReported) {
  UntilTheFirstPitch();
  driver.Tap("tabs/runner");
  driver.Tap("Second");
  auto state = [] {
    const GameInfo& game = match().gameInfo;
    std::vector<const Player*> men{match().defenseTeam->pitcher().get()};
    for (E_PLAYER_POSITION role : kRunnerRoles) men.push_back(match().playerMgr.GetPlayer(role).get());
    return std::tuple(game.inning(), game.strikeCount, game.ballCount, game.outCount, game.homeScore(),
                      game.awayScore(), men, match().GetGameState(), Time::scale);
  };
  auto before = state();
  auto testMatch = std::exchange(Instance::dataMgr, MakePtr<DataManager>(GameMode::Season));
  driver.Get<cheat_util>("[Tool]")->stop = true;
  for (const auto& cheat : World::Inst().Find("[Tool]")->components()) {
    Fields described{.wantsMethods = true};
    cheat->Describe(described);
    for (const Fields::Method& button : described.methods) {
      button.call();
      EXPECT_EQ(state(), before) << button.name;
    }
  }
  Instance::dataMgr = testMatch;
}

TEST(Game, ContainsNoCheatClass) {
  std::string program = *Files::Read(Files::Combine(Files::ProgramFolder(), "baseball"));
  auto knows = [&](const std::type_info& type) {
    return memmem(program.data(), program.size(), type.name(), std::strlen(type.name())) != nullptr;
  };
  EXPECT_TRUE(knows(typeid(GameManager)));
  for (const std::type_info* cheat :
       {&typeid(CheatManager), &typeid(cheat_pitcher), &typeid(cheat_batter), &typeid(cheat_runner),
        &typeid(cheat_defenser), &typeid(cheat_util), &typeid(cheat_camera), &typeid(DevRunner)}) {
    EXPECT_FALSE(knows(*cheat)) << cheat->name();
  }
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
