#include "match/core/GameSituation.h"
#include "match/modules/PlayScorer.h"
#include "match/physics/BallManager.h"
#include "tests/support/GameTest.h"
#include "tests/support/match/ScriptedField.h"

using namespace Match;

namespace {

using PlayScorerTest = GameTest;

TEST_F(PlayScorerTest, EntersEachPlayAsAScorerWould) {
  using Hands = ScriptedField::Hands;
  struct Case {
    ScriptedField::Situation before;
    ScriptedField::Swing swing;
    /// The entry of the play-by-play, with the runs that go with it, and what the caption calls the play.
    std::string_view entry, caption;
  };
  const Case cases[] = {
      {{}, {42, 1, -13}, "GO 0", ""},
      {{"1--"}, {44, 3, -13}, "GDP 0", "GDP"},
      {{"1--"}, {36, -10, 20}, "G_RO 0", "G_RO"},
      {{"1--"}, {22, 60, -14}, "AO 0", ""},
      {{"--3"}, {32, 42, -2}, "SF 1", ""},
      {{"1--"}, {11, -8, -25, Hands::Sure, true}, "SAC 0", ""},
      {{"-2-"}, {41, 17, -14}, "HIT_2B 1", "HIT_2B"},
      {{"1-3"}, {42, 32, 10}, "HR 3", ""},
      {{"--3"}, {30, 42, -2, Hands::Fumble}, "E 1", "E"},
      {{}, {41, 4.5f, 18, Hands::Tunnel}, "E 0", "E"},
      {{"1--"}, {30, 40, 70}, "", ""},
      {{.bases = "--3", .isSuddenDeath = true}, {32, 17, 13}, "HIT 1", "HIT"},
  };
  for (const Case& play : cases) {
    ScriptedField field;
    std::string caption;
    field.game.match().gameInterface.AttachDelegate(UIEvent::OnPlayNamed, field.game.match().ballMgr.ballObject.get(),
                                                    [&](GameSituationType name) { caption += NameOf(name); });
    field.Hit(play.before, play.swing);
    std::string entries;
    for (const auto& entry : field.game.match().gameSituation.lstInfo) {
      entries += Format("{0} {1}", entry.situation, entry.extraValue);
    }
    EXPECT_EQ(entries, play.entry) << field.diary;
    EXPECT_EQ(caption, play.caption) << field.diary;
  }
}

TEST_F(PlayScorerTest, WhoeverReachesFirstBecauseARunnerWasPlayedHasNoHit) {
  ScriptedField field;
  bool hasPressed = false;
  field.onFrame = [&] {
    if (Game().GetGameState() != StateType::Control || std::exchange(hasPressed, true)) return;
    Game().gameInterface.OnThrow(BaseType::Base_2);
  };
  // Too slow a ball to get him.
  EXPECT_EQ(field.Hit({.bases = "1--", .userFields = true}, {22, -10, -35}).bases, "12-") << field.diary;
  EXPECT_EQ(Game().gameSituation.lstInfo.back().situation, GameSituationType::G_RO) << field.diary;
}

TEST_F(PlayScorerTest, TheUmpiresLastCallIsReadAndThenTheNameOfThePlay) {
  // In seconds.
  constexpr float kRead = 0.85f;
  ScriptedField field;
  Object* fan = field.game.match().ballMgr.ballObject.get();
  float sinceCall = 0, sinceName = 0, shortest = 10;
  bool isSafe = false;
  field.game.match().gameInterface.AttachDelegate(UIEvent::OnTurnResult, fan, [&](TurnResult result, Ref<Player>) {
    sinceCall = 0;
    isSafe = result == TurnResult::Safe;
  });
  int named = 0;
  field.game.match().gameInterface.AttachDelegate(UIEvent::OnPlayNamed, fan, [&](GameSituationType) {
    if (!isSafe) return;
    ++named;
    shortest = std::min(shortest, sinceCall);
    sinceName = 0;
  });
  field.onFrame = [&] {
    float passed = field.game.frameLength * Time::scale;
    sinceCall += passed;
    // Then the new score takes the place of the name.
    if (field.game.match().GetGameState() == StateType::Control) sinceName += passed;
  };
  for (std::string_view bases : {"---", "-2-", "12-", "--3"}) {
    for (const ScriptedField::Swing& swing :
         {ScriptedField::Swing{35, 15, -38}, {32, 17, 13}, {24, 2, -12}, {24, 2, 12}}) {
      int before = named;
      field.Hit({bases}, swing);
      if (named > before) shortest = std::min(shortest, sinceName);
    }
  }
  EXPECT_GT(named, 3);
  EXPECT_GT(shortest, kRead);
}

}  // namespace
