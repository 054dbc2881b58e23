/*
 * Plays scripted situations through the whole game and checks that calls, crowd and camera fit the
 * action. The tests listen for turn results or sample the scene in a frame callback while the
 * scripted field runs a play, then compare what they gathered with the outcome. Callbacks write to
 * local variables, so each test attaches them before it starts the play.
 */
#include "engine/draw/MeshRenderer.h"
#include "engine/draw/SceneCamera.h"
#include "engine/services/AudioSource.h"
#include "match/actors/BatInHand.h"
#include "match/actors/PlayerManager.h"
#include "match/camera/GameCamera.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"
#include "match/stadium/StadiumManager.h"
#include "tests/support/GameTest.h"
#include "tests/support/match/Listener.h"
#include "tests/support/match/ScriptedField.h"

using Match::StateType;
using Match::TurnResult;

namespace {

/// Compares what a viewer sees and hears of a play with what happens in it.
class Broadcast : public GameTest {
 protected:
  // Must stay above match, which is bound to the game inside it; members are initialised in the
  // order of declaration.
  ScriptedField field;
  Match::GameManager& match = field.game.match();
};

TEST_F(Broadcast, ATagIsCalledWhenTheGloveIsDown) {
  // In metres: how high the glove is at a tag. A fielder who waits for the runner holds it above his knees.
  constexpr float kDown = 0.25f;
  int calls = 0;
  float highest = 0;
  match.gameInterface.AttachDelegate(
      Match::UIEvent::OnTurnResult, match.ballMgr.ballObject.get(), [&](TurnResult result, Ref<Match::Player>) {
        // The event also reports other results and other moments, so only an out or a safe call
        // during Control counts as a tag.
        if (match.GetGameState() != StateType::Control || (result != TurnResult::Out && result != TurnResult::Safe))
          return;
        ++calls;
        highest = std::max(highest, match.defenseAIMgr.holder()->m_Player->playerGlove->position().y);
      });
  // Alternates between a steal of second from first and a steal of third from second, three times
  // each.
  for (int i = 0; i < 6; ++i) field.Steal({i % 2 ? "-2-" : "1--"}, i % 2 + 1);
  // Without this count, a run with no calls would pass, since highest would still be 0.
  EXPECT_EQ(calls, 6);
  EXPECT_LT(highest, kDown);
}

TEST_F(Broadcast, ABaseStealerWhoBeatsTheTagIsCalledSafe) {
  std::vector<TurnResult> calls;
  match.gameInterface.AttachDelegate(Match::UIEvent::OnTurnResult, match.ballMgr.ballObject.get(),
                                     [&](TurnResult result, Ref<Match::Player>) {
                                       if (match.GetGameState() == StateType::Control) calls.push_back(result);
                                     });
  // Puts the runner on the bag in the moment after the catch.
  bool isAtSecond = false;
  field.onFrame = [&] {
    Ref<DefenseAI> holder = match.defenseAIMgr.holder();
    bool isThere = holder && holder->role() == E_PLAYER_POSITION::ePP_2B && match.defenseAIMgr.play().BallCatchDone;
    // The exchange stores the present state and returns that of the frame before, so the code
    // below runs only in the first frame in which the second baseman has the caught ball.
    if (std::exchange(isAtSecond, isThere) || !isThere) return;
    Vec3 second = Match::Utility::GetBasePos(2);
    // Start and end are the same point, so the runner is on the bag at once and has no way left to
    // run.
    match.playerMgr.runnerMgr->GetRunner(E_PLAYER_POSITION::ePP_RUNNER_1B)->SetLinearMove(second, second);
  };
  EXPECT_EQ(field.Steal({"1--"}, 1).bases, "-2-") << field.diary;
  EXPECT_THAT(calls, testing::ElementsAre(TurnResult::Safe)) << field.diary;
}

TEST_F(Broadcast, ASwingingStrikeIsCalledAfterTheSwing) {
  int calls = 0;
  match.gameInterface.AttachDelegate(Match::UIEvent::OnTurnResult, match.ballMgr.ballObject.get(),
                                     [&](TurnResult result, Ref<Match::Player>) {
                                       EXPECT_EQ(result, TurnResult::StrikeOut);
                                       ++calls;
                                       // Multiplying by the batter's own x makes the check work on
                                       // both sides of the plate: a batter at x = -1 needs a bat
                                       // that points towards negative x.
                                       Match::Player& batter = *match.playerMgr.batter();
                                       // After the swing, the bat points away from the plate.
                                       EXPECT_GT(Match::BatInHand(batter).way.x * batter.GetPosition().x, 0);
                                     });
  for (int i = 0; i < 4; ++i) field.Fan({});
  EXPECT_EQ(calls, 4);
}

TEST_F(Broadcast, AFoulIsCalledWhenItLandsButCountedAtOnce) {
  int calls = 0, strikesAtCall = 0;
  bool isInTheAir = false;
  match.gameInterface.AttachDelegate(Match::UIEvent::OnTurnResult, match.ballMgr.ballObject.get(),
                                     [&](TurnResult result, Ref<Match::Player>) {
                                       if (result != TurnResult::Foul) return;
                                       ++calls;
                                       // Reads the count at the moment of the call. It must
                                       // already be 1 by then, which shows that the strike did not
                                       // wait for the call.
                                       strikesAtCall = match.gameInfo.strikeCount;
                                       // Keeps a true from any foul call, so a later call in
                                       // another state cannot hide one made during Hit.
                                       isInTheAir |= match.GetGameState() == StateType::Hit;
                                     });
  // This ball lands in the seats beside the foul pole after 3 s.
  EXPECT_EQ(field.Hit({}, {32, 40, 50}).next, StateType::PitchAndSteal);
  EXPECT_EQ(calls, 1);
  EXPECT_EQ(strikesAtCall, 1);
  EXPECT_FALSE(isInTheAir);
}

TEST_F(Broadcast, TheCrowdIsForTheHomeTeam) {
  Listener ear(field.game);
  // What the crowd sounds like at the end of the play, and the share of the fans who are on their feet.
  std::string mood;
  float cheer = 0;
  // Each frame overwrites mood and cheer, so after Hit returns they hold what the last frame
  // showed.
  field.onFrame = [&] {
    bool isGlad = Listener::Slot("SoundPlayer", "CrowdCheerHit_Home")->isPlaying();
    bool isSorry = Listener::Slot("SoundPlayer", "CrowdCheerHit_Away")->isPlaying();
    // Both sounds together give "gladsorry" and silence gives an empty text; neither matches an
    // expected mood, so exactly one of the sounds must be playing.
    mood = Format("{0}{1}", isGlad ? "glad" : "", isSorry ? "sorry" : "");
    cheer = match.stadiumMgr.stadium->Find<MeshRenderer>("FANS_01")->materials.at(0)->GetFloat("_Cheer");
  };
  const ScriptedField::Swing fly{32, 42, -2}, grounder{44, 3, -13}, single{32, 17, 13};
  auto expect = [&](const ScriptedField::Outcome& play, int outs, const char* expected, float least, float most) {
    // Confirms first that the swing led to the intended play; otherwise the mood would be judged
    // against the wrong event.
    EXPECT_EQ(play.outs, outs);
    EXPECT_EQ(mood, expected);
    EXPECT_GE(cheer, least);
    EXPECT_LE(cheer, most);
  };
  expect(field.Hit({}, fly), 1, "glad", 0.3f, 1);
  expect(field.Hit({"1--"}, grounder), 2, "glad", 0.3f, 1);
  expect(field.Hit({"-2-", 2}, single), 0, "sorry", 0, 0.2f);
  // Here the home team bats, so the same three swings must bring the opposite moods. The grounder
  // makes one out instead of two because no runner is on first.
  ScriptedField::Situation homeAtBat{.isSuddenDeath = true};
  expect(field.Hit(homeAtBat, fly), 1, "sorry", 0, 0.2f);
  expect(field.Hit(homeAtBat, grounder), 1, "sorry", 0, 0.2f);
  expect(field.Hit(homeAtBat, single), 0, "glad", 0.3f, 1);
}

TEST_F(Broadcast, ARunnerOnSecondIsSeenWholeOrNotAtAllDuringAPitch) {
  std::string peeks;
  field.game.onFrame = [&] {
    Ref<Match::Player> runner = match.playerMgr.GetPlayer(E_PLAYER_POSITION::ePP_RUNNER_2B);
    // Relies on the order of StateType: the states from PitchAndSteal to Throw must stay next to
    // each other.
    bool isPitch = match.GetGameState() >= StateType::PitchAndSteal && match.GetGameState() <= StateType::Throw;
    if (!runner || !isPitch) return;
    const SceneCamera& lens = *match.gameCamera.camera();
    Vec3 helmet = lens.WorldToViewport(runner->playerNeck->position() + kAxisUp * 0.3f);
    Vec3 hips = lens.WorldToViewport(runner->playerBody->position());
    // The picture spans 0 to 1 in x and y. The depth test is needed as well, because a point
    // behind the camera can also project into that range.
    bool isInPicture = helmet.z > lens.nearClip && helmet.x > 0 && helmet.x < 1 && helmet.y > 0 && helmet.y < 1;
    // Hips below 0 are under the bottom edge while the helmet is visible, so the runner is cut
    // off. The name is that of the camera active in this frame.
    if (isInPicture && hips.y < 0) peeks = NameOf(match.gameCamera.cameraType);
  };
  for (int view = ToInt(CameraType::AutoPlayCamera_01); view <= ToInt(CameraType::AutoPlayCamera_End); ++view) {
    match.gameCamera.curViewCamera = CameraType(view);
    field.Hit({"-2-"}, {32, 42, -2});
    // Reads and clears the text in one step, so a view that fails does not make the next one fail
    // too.
    EXPECT_EQ(std::exchange(peeks, ""), "");
  }
}

}  // namespace
