#include "cards/PlayerBase.h"
#include "engine/ui/Button.h"
#include "match/core/Team.h"
#include "tests/support/match/MatchScene.h"

namespace {

using enum Match::StateType;

/// The user's team is the away team.
class SubstitutionScreens : public MatchScene {
 protected:
  SubstitutionScreens() {
    driver.Resize(1280, 720);
    Start(Match::PlayModuleType::SingleView);
  }

  void CallTime(const std::function<bool()>& when) {
    PlayUntil([&] { return match().GetGameState() == TurnEnd && !match().gameInfo.isThreeOuts() && when(); });
    match().gameInterface.OnManualMode(true);
    PlayUntil([] { return match().GetGameState() == PitchAndSteal || match().GetGameState() == PlayerStatusView; });
    if (match().GetGameState() == PlayerStatusView) match().gameInterface.OnSkip();
    PlayUntil(PitchAndSteal, 1);
    match().gameInterface.OnGamePause();
    driver.Wait(0.3f);
    driver.Tap("PausePopupUI/button_Change");
    PlayUntil(Pause, 1);
  }
  void WatchOn() { match().ChangeModule(Match::PlayModuleType::SingleView, true); }
  void SendIn(int seat) {
    driver.Tap(Format("benchRows.{0}", seat));
    driver.Tap(Format("benchRows.{0}/button_Change", seat));
  }
  bool CanConfirm() { return driver.Get<Button>("button_Confirm")->enabled(); }
  static Match::Team& team() { return match().userTeam(); }
};

TEST_F(SubstitutionScreens, APinchHitterCanBeTriedAndTakenBack) {
  CallTime([] { return true; });
  Ref<Match::Player> starter = team().curBatter(), reserve = team().GetChangeableSubBatters()[1];
  EXPECT_FALSE(CanConfirm());
  SendIn(0);
  EXPECT_FALSE(driver.IsShown("benchRows.0"));
  driver.Tap("button_Reset");
  EXPECT_FALSE(CanConfirm());
  SendIn(1);
  EXPECT_EQ(team().curBatter(), starter);
  driver.Tap("button_Confirm");
  PlayUntil(ChangePlayer, 1);
  driver.Wait(0.5f);
  SaveFrame("change-announced");
  EXPECT_EQ(team().curBatter(), reserve);
  EXPECT_EQ(driver.TextOf("botTeam/unit_OutPlayer/names.label_Name"), starter->playerBase->name());
  EXPECT_TRUE(driver.Sees("Pinch hitter"));
  WatchOn();
  PlayUntil(TurnEnd, 60);
}

TEST_F(SubstitutionScreens, APitcherHasToFaceABatterBeforeHeLeaves) {
  CallTime([] { return match().defenseTeam->isMyTeam(); });
  team().pitcher()->recorder->Reset();
  driver.Tap("benchRows.0");
  EXPECT_TRUE(driver.IsShown("go_ImpossibleChange"));
  EXPECT_FALSE(driver.IsShown("benchRows.0/button_Change"));
  driver.Tap("PlayerChangeUI/Btn_Close");
  driver.Wait(0.3f);
  driver.Tap("Btn_Continue");
  PlayUntil(PitchAndSteal, 1);
  WatchOn();

  CallTime([] { return team().pitcher()->recorder->GetRecord(PitcherRecord::Type::OpponentBat) > 0; });
  Ref<Match::Player> reliever = team().GetChangeableSubPitchers()[0], left = team().GetDefender(PlayerPosition::LF);
  driver.Tap("benchRows.0");
  SaveFrame("change-pitcher");
  driver.Tap("benchRows.0/button_Change");
  driver.Tap("defenceRows.6");
  driver.Tap("defenceRows.8");
  SaveFrame("change-fielders");
  driver.Tap("defenceRows.8/button_Change");
  for (auto [row, position] : {std::pair(6, "LF"), std::pair(8, "RF")})
    EXPECT_EQ(driver.TextOf(Format("defenceRows.{0}/label_Position", row)), position);
  driver.Tap("button_Confirm");
  PlayUntil(ChangePlayer, 1);
  driver.Wait(0.5f);
  SaveFrame("change-announced-two");
  EXPECT_EQ(team().pitcher(), reliever);
  EXPECT_EQ(team().GetDefender(PlayerPosition::RF), left);
  WatchOn();
  PlayUntil(TurnEnd, 60);
}

TEST_F(SubstitutionScreens, AnEmptyBenchSaysSo) {
  CallTime([] { return match().defenseTeam->isMyTeam(); });
  int reserves = Count(team().GetChangeableSubBatters());
  for (int i = 0; i < reserves; ++i) {
    driver.Tap(Format("defenceRows.{0}", i + 1));
    EXPECT_FALSE(driver.IsShown("go_EmptyBench"));
    SendIn(i);
  }
  driver.Tap("defenceRows.8");
  EXPECT_TRUE(driver.IsShown("go_EmptyBench"));
  SaveFrame("change-nobody-left");
}

}  // namespace
