/*
 * Plays scripted hits, steals and pick-offs and checks what the live camera shows while runs
 * score, outs are called and throws travel, and how long its shots last. The tests hang callbacks
 * on the scripted field, and some also on the turn result event; these write to locals that are
 * read once the play has returned. Where one field serves several plays, the results are reset
 * between them. Shots turns the movement of the camera into a list of shot lengths for the two
 * tests about cutting. Home plate is the origin, so a view of Vec3(0) is a view of the plate.
 */
#include "engine/Frame.h"
#include "match/actors/PlayerManager.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "match/physics/FieldRays.h"
#include "match/physics/Layers.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"
#include "tests/match/camera/Picture.h"
#include "tests/support/GameTest.h"
#include "tests/support/match/ScriptedField.h"

using enum CameraType;
using Match::StateType;

namespace {

TEST_F(GameTest, TheCameraShowsTheRunAndThenTheManWhoIsSafe) {
  struct Case {
    const char* what;
    ScriptedField::Situation before;
    ScriptedField::Swing swing;
    E_PLAYER_POSITION hero;
  };
  // The hero is the man the play has to end on: the runner who scores on the fly, but the batter
  // on the single, although another man scores.
  const Case cases[] = {{"a sacrifice fly", {"--3"}, {32, 42, -2}, E_PLAYER_POSITION::ePP_RUNNER_3B},
                        {"a single", {"-2-", 2}, {32, 17, 11}, E_PLAYER_POSITION::ePP_BATTER}};
  for (const Case& play : cases) {
    SCOPED_TRACE(play.what);
    ScriptedField field;
    Match::GameManager& match = field.game.match();
    // Stays empty until a run scores, so the comparison with true fails both when there was no run
    // and when it was not seen.
    std::optional<bool> sawRun;
    bool seesHero = false;
    field.onFrame = [&] {
      // Judged once, in the first frame that has a run; later views of the plate do not change the
      // answer.
      if (!sawRun && match.playerMgr.runnerMgr->GetScoreRunner() > 0) sawRun = IsSeen(Vec3(0));
      // Overwritten in each frame, so the last picture of the play decides.
      seesHero = IsSeen(match.playerMgr.GetPlayer(play.hero)->GetPosition() + kAxisUp * kChest);
    };
    EXPECT_EQ(field.Hit(play.before, play.swing).runs, 1);
    EXPECT_EQ(sawRun, true);
    EXPECT_TRUE(seesHero);
  }
}

TEST_F(GameTest, NoStandHidesTheCornerThatABallRollsInto) {
  // A place on foul ground, beside the foul pole. The camera has to see the ground there, and not just a ball on it:
  // the fans are taller than the stand's collider, and would hide the ball.
  constexpr Vec3 kCorner{64, 0, 61};
  ScriptedField field;
  Match::GameManager& match = field.game.match();
  for (float side : {-1.f, 1.f}) {
    int frames = 0, hidden = 0;
    field.onFrame = [&] {
      const Match::GameCamera& camera = match.gameCamera;
      // Only the tracing camera is judged, and only until the hit ball is picked up or thrown.
      if (camera.cameraType != TraceCamera_02 || match.ballMgr.ballType != BallType::HitBall) return;
      // The field is symmetrical here: a side of -1 moves the corner to x = -64, and the swing
      // below is turned the same way.
      Vec3 corner = kCorner * Vec3(side, 1, 1), eye = camera.goCamera->position();
      // Begin at the camera's near plane, because nothing closer is drawn.
      Vec3 from = eye + Normalized(corner - eye) * camera.camera()->nearClip;
      ++frames;
      // Any collider of this layer between the two points counts as a hidden frame.
      hidden += Match::Utility::IsBallCollideToObject(PhysicsUtil::MakeLayer(SceneLayer::VisCollision), from, corner)
                    .has_value();
    };
    field.Hit({}, {38, 12, 43 * side});
    // Shows that the tracing camera was on long enough for a count of zero hidden frames to mean
    // something.
    EXPECT_GT(frames, 50);
    EXPECT_EQ(hidden, 0);
  }
}

TEST_F(GameTest, EveryRunAndEveryCallOnAHitIsSeen) {
  int runs = 0, runsSeen = 0, calls = 0, callsSeen = 0;
  ScriptedField field;
  Match::GameManager& match = field.game.match();
  auto& runners = *match.playerMgr.runnerMgr;
  // Attached once for all the plays below, so calls and callsSeen add up over the whole test.
  match.gameInterface.AttachDelegate(
      Match::UIEvent::OnTurnResult, match.ballMgr.ballObject.get(), [&](Match::TurnResult result, Ref<Match::Player>) {
        const DefenseAIManager& defense = match.defenseAIMgr;
        bool isAtBase = result == Match::TurnResult::Safe || result == Match::TurnResult::Out;
        // Counts calls made while the play is live and a fielder is the holder, whose position is
        // then looked for in the picture.
        if (!isAtBase || match.GetGameState() != StateType::Control || !defense.holder()) return;
        ++calls;
        callsSeen += IsSeen(defense.holder()->Position());
      });
  for (std::string_view bases : {"1--", "-2-", "12-", "1-3"}) {
    for (float right : {-30.f, -12.f, 12.f, 25.f, 33.f}) {
      int inBefore = 0;
      bool isDue = false;
      field.onFrame = [&] {
        // A runner is in as soon as he is home, even if his run does not count until the batter is safe.
        auto isIn = [&](auto role) {
          auto runner = runners.GetRunner(role);
          return runner && !runner->play().isOut &&
                 (runner->play().isScore || runner->runState() == E_RUN_STATE::OnBaseH);
        };
        int in = std::ranges::count_if(Match::kRunnerRoles, isIn);
        // A run is a rise in the number of men who are in. When that number goes 0, 1, 1, 2, two
        // runs are counted; when it falls back to 0 for the next play, nothing is counted.
        bool scores = in > std::exchange(inBefore, in);
        runs += scores;
        // A run stays due until the plate comes into view, so the camera may arrive late. Once
        // nobody is in any more, the debt is dropped, and a later play cannot pay it.
        isDue = in > 0 && (isDue || scores);
        if (isDue && IsSeen(Vec3(0))) {
          ++runsSeen;
          isDue = false;
        }
      };
      for (float speed : {29.f, 33.f}) field.Hit({.bases = bases}, {speed, 15, right});
    }
  }
  EXPECT_GT(runs, 8);
  // One run in five may be missed: of 10 runs, 8 have to be seen. Calls have no such allowance.
  EXPECT_GE(runsSeen, 0.8 * runs) << runs;
  EXPECT_GT(calls, 1);
  EXPECT_EQ(callsSeen, calls);
}

/// Tells the shots of a play apart by the jumps of the camera.
class Shots {
 public:
  // The game is held by reference, so it has to outlive this object.
  explicit Shots(const PlayedGame& game) : game_(game) {}

  /// Call it once a frame.
  void Watch() {
    // A camera that moves farther than this in one frame, in metres and degrees, has cut to another shot.
    constexpr float kLongestGlide = 1.5f, kWidestPan = 6;
    const Object& lens = *game_.match().gameCamera.goCamera;
    // Stores the present view and hands back the one from the previous call. Calls that skip
    // frames would therefore make a smooth move look like a cut.
    Vec3 eyeBefore = std::exchange(eye_, lens.position()), aheadBefore = std::exchange(ahead_, lens.forward());
    // Both limits have to hold: a jump of 2 m with the same aim is a cut, and so is a turn of 10
    // degrees on the spot.
    bool isSame = Distance(eyeBefore, eye_) < kLongestGlide && Angle(aheadBefore, ahead_) < kWidestPan;
    // An empty list opens a shot even without a jump. This covers the first call and the first one
    // after a test has cleared the list.
    if (!isSame || seconds.empty()) seconds.push_back(0);
    // Counts match time rather than screen time: at a scale of 0.5, a frame of 0.02 s adds 0.01 s.
    // The frame of a cut belongs to the new shot.
    seconds.back() += game_.frameLength * Time::scale;
  }

  /// The length of each shot.
  std::vector<float> seconds;

 private:
  const PlayedGame& game_;
  Vec3 eye_{0}, ahead_{0};
};

TEST_F(GameTest, AHitThatClearsTheBasesIsSeenWholeInFewShots) {
  constexpr float kShortestShot = 1;
  ScriptedField field;
  const Match::GameManager& match = field.game.match();
  Shots shots(field.game);
  std::string missed;
  std::set<std::string> told;
  auto expectSeen = [&](const std::string& what, bool happens, Vec3 place) {
    // The order matters: an event is entered in told only when it happens, and only its first
    // frame is judged. If the place is out of the picture then, seeing it later does not help.
    if (happens && told.insert(what).second && !IsSeen(place)) missed += what + "; ";
  };
  field.onFrame = [&] {
    // Frames outside live play are left out, so the closing shot does not add to the number or the
    // length of the shots.
    if (match.GetGameState() != StateType::Control) return;
    shots.Watch();
    const BallManager& balls = match.ballMgr;
    expectSeen("the ball is picked up", balls.ballType == BallType::CatchBall, balls.GetBallPos());
    expectSeen("the throw", balls.ballType == BallType::ThrowBall, balls.GetBallPos());
    for (E_PLAYER_POSITION role : Match::kAttackerRoles) {
      Ref<PlayerAIAttack> runner = match.playerMgr.runnerMgr->GetRunner(role);
      if (!runner) continue;
      // The role is part of the text, so each runner is judged by himself and not just the first
      // to score.
      expectSeen(Format("{0} scores", role), runner->runState() == E_RUN_STATE::OnBaseH, Vec3(0));
      expectSeen("the double", role == E_PLAYER_POSITION::ePP_BATTER && runner->runState() == E_RUN_STATE::OnBase2B,
                 runner->position());
    }
  };
  for (const ScriptedField::Swing& swing : {ScriptedField::Swing{41, 17, -12}, {38, 20, 38}, {39, 22, -35}}) {
    SCOPED_TRACE(swing.right);
    shots.seconds.clear();
    // Without this, an event told in the first play would not be checked in the following ones.
    told.clear();
    EXPECT_GE(field.Hit({"123"}, swing).runs, 2);
    EXPECT_EQ(std::exchange(missed, {}), "");
    EXPECT_LE(shots.seconds.size(), 4);
    EXPECT_GT(std::ranges::min(shots.seconds), kShortestShot) << testing::PrintToString(shots.seconds);
  }
}

TEST_F(GameTest, NoShotOfAPlayIsAFlash) {
  constexpr float kFlash = 0.5f;
  ScriptedField field;
  Shots shots(field.game);
  field.onFrame = [&] {
    if (field.game.match().GetGameState() == StateType::Control) shots.Watch();
  };
  // Checks and then clears the list, so it has to be called after each play. With shots of 2 s and
  // 0.3 s, the last becomes 0.8 s and passes; a shot of 0.3 s before the last fails.
  auto expectNoFlash = [&](const std::string& play) {
    // The last shot goes on after the play, so it is longer than was measured.
    shots.seconds.back() += kFlash;
    EXPECT_GT(std::ranges::min(shots.seconds), kFlash) << play << testing::PrintToString(shots.seconds);
    shots.seconds.clear();
  };
  for (int i = 0; i < 4; ++i) {
    field.PickOff({"1--"}, 1, true);
    expectNoFlash("a pick-off of a man who goes ");
    // Even rounds steal from first with a man on first, odd rounds from second with a man on
    // second.
    field.Steal({i % 2 ? "-2-" : "1--"}, i % 2 + 1);
    expectNoFlash("a steal ");
  }
  for (std::string_view bases : {"1-3", "-23"}) {
    for (float right : {-30.f, -12.f, 12.f, 20.f}) {
      // The first element has to spell out std::pair, because the type of the list cannot be
      // deduced from bare braces.
      for (auto [speed, up] : {std::pair(29.f, 15.f), {33.f, 15.f}, {36.f, 6.f}, {32.f, 42.f}}) {
        field.Hit({.bases = bases}, {speed, up, right});
        expectNoFlash(Format("{0}: {1} m/s, up {2}, right {3} ", bases, speed, up, right));
      }
    }
  }
}

TEST_F(GameTest, TheCameraStaysCloseToAnOutWhileARunnerComesHome) {
  // The widest angle of the lens, in degrees from bottom to top.
  constexpr float kWidest = 10.5f;
  ScriptedField field;
  const Match::GameManager& match = field.game.match();
  float widest = 0;
  field.onFrame = [&] {
    // True while a throw is in the air: it has left the hand and its catch is not yet marked as
    // done.
    bool isOnItsWay = match.ballMgr.ballType == BallType::ThrowBall && !match.defenseAIMgr.play().BallCatchDone;
    if (isOnItsWay && match.gameCamera.cameraType == TraceCamera_02)
      widest = std::max(widest, match.gameCamera.camera()->fieldOfView);
  };
  for (float right : {-30.f, -12.f, 20.f}) {
    for (float speed : {24.f, 30.f}) {
      widest = 0;
      EXPECT_GT(field.Hit({"123"}, {speed, 2, right}).outs, 0);
      EXPECT_LT(widest, kWidest) << speed << " " << right;
    }
  }
}

TEST_F(GameTest, TheCameraLeavesThePlateWhenNobodyIsThereAnyMore) {
  // How long the camera may show an empty plate, in seconds after a man has scored.
  constexpr float kLongest = 1.5f;
  ScriptedField field;
  Match::GameManager& match = field.game.match();
  float sinceRun = 0, longest = 0;
  field.onFrame = [&] {
    // A clock that stands at 0 until a man has scored and then adds up match time; it returns to 0
    // when the count of scorers does.
    sinceRun = match.playerMgr.runnerMgr->GetScoreRunner() > 0 ? sinceRun + field.game.frameLength * Time::scale : 0;
    Ref<Match::Player> scorer = match.playerMgr.GetPlayer(E_PLAYER_POSITION::ePP_RUNNER_3B);
    // The plate is in the picture but the scorer's chest is not. A scorer who is no longer there
    // counts as out of the picture.
    bool isEmpty = IsSeen(Vec3(0)) && !(scorer && IsSeen(scorer->GetPosition() + kAxisUp * kChest));
    // Keeps the time since the run and not the length of the empty view: an empty plate seen 1.2 s
    // after the run gives 1.2, even if it was seen for one frame.
    if (isEmpty && !IsClosingShot()) longest = std::max(longest, sinceRun);
  };
  for (const ScriptedField::Swing& swing :
       {ScriptedField::Swing{35, 17, 13}, {35, 17, -14}, {35, 17, 38}, {34, 12, 30}}) {
    EXPECT_EQ(field.Hit({"--3"}, swing).runs, 1);
    // The exchange also sets the figure back to 0, so a long wait in one play is not charged to
    // the next.
    EXPECT_LT(std::exchange(longest, 0.f), kLongest) << swing.right;
  }
}

TEST_F(GameTest, TheCameraStaysOnTheScorerWhileTheBallIsTossedToTheMound) {
  ScriptedField field;
  Match::GameManager& match = field.game.match();
  int frames = 0, seen = 0;
  field.onFrame = [&] {
    // Begins when the run is in and the turn is allowed to end, which leaves only the time when
    // nothing else is at stake.
    bool isOver = match.playerMgr.runnerMgr->GetScoreRunner() > 0 && match.playerMgr.IsEnableTurnEnd();
    Ref<Match::Player> scorer = match.playerMgr.GetPlayer(E_PLAYER_POSITION::ePP_RUNNER_3B);
    if (!isOver || !scorer) return;
    ++frames;
    seen += IsSeen(scorer->GetPosition() + kAxisUp * kChest);
  };
  for (float right : {-30.f, -12.f, 2.f, 25.f}) EXPECT_EQ(field.Hit({"--3"}, {32, 42, right}).runs, 1);
  EXPECT_GT(frames, 200);
  // A single frame without the scorer is enough to fail.
  EXPECT_EQ(seen, frames);
}

TEST_F(GameTest, TheLastOutIsSeenAndNotTheRunnerWhoComesTooLate) {
  ScriptedField field;
  Match::GameManager& match = field.game.match();
  bool sawOut = false;
  match.gameInterface.AttachDelegate(Match::UIEvent::OnTurnResult, match.ballMgr.ballObject.get(),
                                     [&](Match::TurnResult result, Ref<Match::Player>) {
                                       // A later out overwrites an earlier one, and the view of
                                       // first base is taken at the moment of the call.
                                       if (result == Match::TurnResult::Out)
                                         sawOut = IsSeen(Match::Utility::GetBasePos(1));
                                     });
  // The first ball goes to the first baseman, who steps on the bag himself; the others have to be thrown to him.
  for (float right : {40.f, 25.f, -12.f}) {
    sawOut = false;
    // There are two outs already, so this one ends the half while the man from third is still
    // running.
    EXPECT_EQ(field.Hit({"--3", 2}, {27, 2, right}).outs, 1) << right;
    EXPECT_TRUE(sawOut) << right;
  }
}

TEST_F(GameTest, AThrowFromTheOutfieldIsSeenWithTheManWhoWaitsForIt) {
  ScriptedField field;
  const DefenseAIManager& defense = field.game.match().defenseAIMgr;
  int frames = 0, seen = 0;
  field.onFrame = [&] {
    const BallManager& balls = field.game.match().ballMgr;
    // Only throws by the center fielder count; a relay by another man is left out.
    if (balls.ballType != BallType::ThrowBall || defense.play().ThrowPlayer != E_PLAYER_POSITION::ePP_CF) return;
    ++frames;
    seen += IsSeen(balls.GetBallPos()) && IsSeen(defense.holder()->Position());
  };
  field.Hit({}, {32, 17, 0});
  EXPECT_GT(frames, 20) << field.diary;
  // The camera gets some time to find both men: of 100 frames, more than 70 have to show the ball
  // and the holder together.
  EXPECT_GT(seen, 0.7 * frames);
}

}  // namespace
