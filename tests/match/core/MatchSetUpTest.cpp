/*
 * Covers the parts a match is assembled from, each on its own: play type, mode data, the count,
 * state switches, interface events, kept records and stepwise loading. Where the order of
 * callbacks matters, listeners write down what they hear and the whole record is compared. Only
 * the loading test runs on the engine fixture and its frames; the others use plain objects.
 */
#include "match/core/GameData.h"
#include "match/core/GameInfo.h"
#include "match/core/GameState.h"
#include "match/core/RescLoader.h"
#include "match/core/TeamKeepData.h"
#include "match/core/TeamManager.h"
#include "match/core/UIEvent.h"
#include "match/modules/GameModule.h"
#include "tests/support/engine/EngineTest.h"

using namespace Match;
using testing::ElementsAre;

namespace {

TEST(MatchSetUpTest, TheComputerPlaysTheFirstHalfInningIfTheUserSkipsIt) {
  using enum PlayPart;
  using enum InningType;
  struct Case {
    PlayPart style;
    Match::FieldType userSide;
    InningType start;
    int passInning;
    bool isRelay;
  };
  // The visitors bat first, so a home user who only attacks begins with a half that is not his,
  // and it is relayed; from the bottom on it is his own. Passing 3 innings also relays, passing 1
  // does not.
  for (auto [style, userSide, start, passInning, isRelay] : {Case{All, Match::FieldType::Home, Top, 1, false},
                                                             {All, Match::FieldType::Home, Top, 3, true},
                                                             {Attack, Match::FieldType::Home, Top, 0, true},
                                                             {Attack, Match::FieldType::Home, Bottom, 0, false},
                                                             {Defense, Match::FieldType::Away, Top, 0, true},
                                                             {Defense, Match::FieldType::Away, Bottom, 0, false}}) {
    DataManager record(GameMode::Season);
    record.Initialize();
    for (Match::FieldType side : {Match::FieldType::Away, Match::FieldType::Home}) {
      int id = ToInt(side) + 1;
      record.teamMgr->AddTeam(
          MakePtr<TeamInfo>(TeamInfo{.bPlay = side == userSide, .userCode = id, .fieldType = side, .teamID = id}));
    }
    record.SetPlayStyle(style);
    record.SetPassInning(passInning);
    record.setInfo.startInningType = start;
    // Works from the style, the passed innings and the starting half, so these must be set before.
    record.AdjustPlayType();
    EXPECT_EQ(record.playType == PlayType::Relay, isRelay) << NameOf(style) << NameOf(start) << passInning;
  }
}

TEST(MatchSetUpTest, AModeWithoutMatchDataKeepsTheDataOfTheLastMode) {
  Log::Capture log;
  GameData::OnMatchMode(GameMode::Challenge);
  // The challenge data has to survive this mode; the editor, by contrast, clears it.
  GameData::OnMatchMode(GameMode::ClubOccupy);
  EXPECT_EQ(GameData::matchDataMgr->moduleType, PlayModuleType::Challenge);
  GameData::OnMatchMode(GameMode::Editor);
  EXPECT_FALSE(GameData::matchDataMgr);
}

TEST(GameInfoTest, TheCountStartsOverOnlyForANewBatter) {
  GameInfo info;
  info.Reset({.gameInning = 3, .gameMaxInning = 12, .gameRule = GameRule::FullCount});
  EXPECT_EQ(info.inning(), 7);
  for (HitResult result : ValuesOf<HitResult>()) {
    info.ballCount = info.strikeCount = 1;
    info.hitResult = result;
    info.ProcessTurnEnd();
    // Depends on the order of HitResult: values up to Ball, and Foul, leave the count alone.
    // Otherwise it starts over at 3 and 2 under the FullCount rule, not at 0 and 0.
    bool goesOn = result <= HitResult::Ball || result == HitResult::Foul;
    EXPECT_EQ(std::pair(info.ballCount, info.strikeCount), goesOn ? std::pair(1, 1) : std::pair(3, 2))
        << NameOf(result);
  }
}

TEST(GameStateTest, ASwitchWaitsForTheEndOfTheStepUnlessItIsForced) {
  struct Listener : Module {
    void OnEnter(StateType state) override {
      calls.push_back("+" + NameOf(state));
      // A forced switch from inside a callback runs at once, so the new state is left again before
      // the outer SetState returns.
      if (state == StateType::BatterAdmission) holder->SetState(StateType::Pause, true);
    }
    void OnExit(StateType state) override { calls.push_back("-" + NameOf(state)); }
    GameState* holder = nullptr;
    std::vector<std::string> calls;
  };
  auto listener = MakePtr<Listener>();
  GameModule module{listener};
  GameModuleUI screens;
  GameState state(module, screens);
  listener->holder = &state;

  state.SetState(StateType::Hit, false);
  // Replaces the waiting Hit, which is never entered.
  state.SetState(StateType::Throw, false);
  EXPECT_EQ(state.curState, StateType::None);
  state.UpdateFixedStep();
  // Forcing the current state enters it again without leaving it first, hence the second +Throw.
  state.SetState(StateType::Throw, true);
  state.SetState(StateType::BatterAdmission, true);
  EXPECT_THAT(listener->calls,
              ElementsAre("-None", "+Throw", "+Throw", "-Throw", "+BatterAdmission", "-BatterAdmission", "+Pause"));
  EXPECT_EQ(state.curState, StateType::Pause);
}

TEST(UIEventTest, AddKeepsOnlyTheFirstListenerAndAttachAddsAnOwnerOnce) {
  UIDelegaters table;
  Tracked first;
  auto second = std::make_unique<Tracked>();
  std::string heard;
  auto say = [&](char who) {
    return [&heard, who](int ball) { heard += Format("{0}{1} ", std::string(1, who), ball); };
  };
  // Nobody listens yet, so this must pass unheard and without failing.
  table.Execute(UIEvent::OnSpecialBall, 0);
  table.Add(UIEvent::OnSpecialBall, &first, say('a'));
  table.Add(UIEvent::OnSpecialBall, second.get(), say('x'));
  table.Execute(UIEvent::OnSpecialBall, 1);
  for (int i = 0; i < 2; ++i) table.Attach(UIEvent::OnSpecialBall, second.get(), say('b'));
  table.Execute(UIEvent::OnSpecialBall, 2);
  table.Execute(UIEvent::OnStartTime, 9);
  // Destroying the owner ends its subscription, so ball 3 reaches only the first listener.
  second.reset();
  table.Execute(UIEvent::OnSpecialBall, 3);
  EXPECT_EQ(heard, "a1 a2 b2 a3 ");
}

TEST(TeamKeepDataTest, KeepsTheLatestValueOfEachCounter) {
  TeamKeepData kept{7};
  // Player, counter and flag together form the key: the third record overwrites the first in its
  // place, while the fourth has the flag set and stays separate.
  for (xPlayerRecord record : {xPlayerRecord{5, 1, 1}, {5, 2, 1}, {5, 1, 2}, {5, 1, 9, true}})
    kept.AddBatterRecord(record);
  EXPECT_THAT(kept.batterRecords,
              ElementsAre(xPlayerRecord{5, 1, 2}, xPlayerRecord{5, 2, 1}, xPlayerRecord{5, 1, 9, true}));
  kept.Reset();
  EXPECT_TRUE(kept.batterRecords.empty() && kept.userID == 7);
}

using RescLoaderTest = EngineTest;

TEST_F(RescLoaderTest, LoadsOneStepAFrameAndStopsWhenBroken) {
  Log::Capture log;
  Ref<Component> host = Object::Create("Host")->Add<Component>();
  int loaded = 0;
  RescAsyncLoader loader(*host), broken(*Object::Create("Other")->Add<Component>());
  // Each step counts itself before the comma and then reports success, except the middle one. Its
  // failure logs one error but does not stop the rest.
  for (int i = 0; i < 3; ++i) loader.AddResc({RescType::Cache, [&, i] { return ++loaded, i != 1; }});
  // Would raise the count by 100 if it ever ran, so the exact counts below prove that Break held
  // it back.
  broken.AddResc({RescType::Cache, [&] { return loaded += 100; }});
  loader.Loading();
  broken.Loading();
  broken.Break();
  EXPECT_FLOAT_EQ(loader.loadRatio(), 0.25f);
  driver.Frames(2);
  EXPECT_EQ(loaded, 2);
  // Three steps need five frames until isDone is set, so the flag must not be expected after one
  // frame per step.
  driver.Frames(2);
  EXPECT_FALSE(loader.isDone);
  driver.Frames();
  EXPECT_TRUE(loader.isDone);
  EXPECT_EQ(loaded, 3);
  EXPECT_EQ(Count(log.errors), 1);
}

}  // namespace
