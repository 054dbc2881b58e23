#include "engine/Frame.h"
#include "engine/anim/Animator.h"
#include "engine/draw/Elbowroom.h"
#include "match/actors/PlayerManager.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "match/physics/FieldRays.h"
#include "tests/match/camera/Picture.h"
#include "tests/support/GameTest.h"
#include "tests/support/match/ScriptedField.h"

using enum CameraType;
using Match::StateType;

namespace {

// A play ends with a closing shot, in which the camera shows one player from near.
TEST_F(GameTest, AFlyEndsWithTheFaceOfTheManWhoHasCaughtIt) {
  ScriptedField field;
  Match::GameManager& match = field.game.match();
  // How much of the picture's height is filled by the man who catches the ball.
  float underTheFly = 0, atTheEnd = 0;
  float offHisFace = 180;
  int frames = 0, framesWithBoth = 0;
  Ref<Match::Player> catcher;
  field.onFrame = [&] {
    const SceneCamera& lens = *match.gameCamera.camera();
    bool isInTheAir = match.ballMgr.ballType == BallType::HitBall;
    if (isInTheAir && match.defenseAIMgr.holder()) catcher = match.defenseAIMgr.holder()->m_Player;
    if (!catcher) return;
    Vec3 feet = Flat(catcher->GetPosition());
    float height = lens.WorldToViewport(feet + kAxisUp * 1.8f).y - lens.WorldToViewport(feet).y;
    (isInTheAir ? underTheFly : atTheEnd) = height;
    bool isFollowed = isInTheAir && match.GetGameState() == StateType::Control;
    frames += isFollowed;
    framesWithBoth += isFollowed && IsSeen(match.ballMgr.GetBallPos()) && IsSeen(feet + kAxisUp * kChest);
    offHisFace = Angle(catcher->playerObject->rotation() * kAxisForward, lens.object().position() - feet);
  };
  // After the catch the fielder throws the ball back in, or to the base of a runner.
  for (std::string_view bases : {"---", "1--", "-2-"}) {
    SCOPED_TRACE(bases);
    EXPECT_EQ(field.Hit({.bases = bases}, {32, 42, -25}).outs, 1);
    EXPECT_GT(underTheFly, 0.14f);
    EXPECT_GT(atTheEnd, 0.6f);
    EXPECT_GT(frames, 100);
    EXPECT_EQ(framesWithBoth, frames);
    EXPECT_LT(offHisFace, 60);
  }
}

TEST_F(GameTest, EveryKindOfPlayEndsOnAFace) {
  struct Case {
    const char* what;
    std::string_view bases;
    ScriptedField::Swing swing;
  };
  const Case cases[] = {{"a grounder", "---", {32, 2, -12}},
                        {"a double play", "1--", {32, 2, -12}},
                        {"a single", "---", {32, 17, 13}},
                        {"a single, and a throw home", "-2-", {32, 17, 13}},
                        {"a ball off the wall", "---", {38, 20, 38}},
                        {"a foul pop", "---", {19, 91, 0}}};
  ScriptedField field;
  bool isOnAFace = false;
  field.onFrame = [&] { isOnAFace = IsClosingShot(); };
  for (const Case& play : cases) {
    field.Hit({.bases = play.bases}, play.swing);
    EXPECT_TRUE(isOnAFace) << play.what;
  }
}

TEST_F(GameTest, TheClosingShotDoesNotBeginWithABack) {
  ScriptedField field;
  const Match::GameManager& match = field.game.match();
  bool isOn = false;
  float offHisFace = 0;
  field.onFrame = [&] {
    Vec3 eye = match.gameCamera.goCamera->position();
    bool begins = !std::exchange(isOn, IsClosingShot()) && isOn;
    if (!begins || match.playerMgr.GetOutRunnerCount() > 0) return;
    const Match::Player& batter = *match.playerMgr.GetPlayer(E_PLAYER_POSITION::ePP_BATTER);
    Quat body = batter.playerObject->rotation() * batter.animator->twist();
    offHisFace = std::max(offHisFace, Angle(Flat(body * kAxisForward), Flat(eye - batter.GetPosition())));
  };
  // The batter beats these out, so that he has to turn round beyond the bag.
  for (const ScriptedField::Swing& roller :
       {ScriptedField::Swing{14, 2, -38}, {17, -15, -38}, {17, -25, -38}, {14, -15, -30}}) {
    EXPECT_EQ(field.Hit({}, roller).outs, 0);
  }
  EXPECT_GT(offHisFace, 0);
  EXPECT_LT(offHisFace, 90);
}

TEST_F(GameTest, ACatcherWhoHasCaughtTheThirdOutIsSeenFromTheFront) {
  ScriptedField field;
  const Match::GameManager& match = field.game.match();
  float offHisFace = 0;
  int frames = 0;
  field.onFrame = [&] {
    if (!IsClosingShot()) return;
    Vec3 eye = match.gameCamera.goCamera->position();
    const Match::Player& catcher = *match.playerMgr.GetPlayer(E_PLAYER_POSITION::ePP_C);
    Quat body = catcher.playerObject->rotation() * catcher.animator->twist();
    offHisFace = std::max(offHisFace, Angle(Flat(body * kAxisForward), Flat(eye - catcher.GetPosition())));
    ++frames;
  };
  for (float right : {-30.f, 30.f}) {
    EXPECT_EQ(field.Hit({"---", 2}, {24, 84, right}).fielders, "2") << field.diary;
  }
  EXPECT_GT(frames, 40);
  EXPECT_LT(offHisFace, 45);
}

TEST_F(GameTest, APitcherWhoHasStruckOutTheSideKeepsHisHeadInThePicture) {
  // How far the pitcher's cap is above his neck, in metres, and how fast he walks to either dugout, in metres a second.
  constexpr float kCap = 0.25f, kPace = 5.5f;
  ScriptedField field;
  const Match::GameManager& match = field.game.match();
  int frames = 0, headless = 0;
  float side = 1, seconds = 0;
  field.game.onFrame = [&] {
    if (!IsAnyOf(match.gameCamera.cameraType, P_SO_Change_L, P_SO_Change_R)) return;
    Ref<Match::Player> pitcher = match.playerMgr.GetPlayer(E_PLAYER_POSITION::ePP_P);
    ++frames;
    headless += !IsSeen(pitcher->playerNeck->position() + kAxisUp * kCap);
    seconds += field.game.frameLength;
    pitcher->SetPosition(Vec3(0, 0, 18.4f) + Normalized(Vec3(16 * side, 0, -18)) * kPace * seconds);
  };
  // The camera sometimes shows the batter instead, so there are many strikeouts; the pitcher goes to either side.
  for (int half = 0; half < 12; ++half, seconds = 0) {
    side = half % 4 < 2 ? 1 : -1;
    field.StrikeOut({"---", 2});
  }
  EXPECT_GT(frames, 100);
  EXPECT_EQ(headless, 0);
}

TEST_F(GameTest, AFielderWhoWalksOffAfterTheThirdOutStaysInTheMiddle) {
  // How far from the middle the fielder may be, as a part of the picture's width.
  constexpr float kMiddle = 0.13f;
  ScriptedField field;
  const Match::GameManager& match = field.game.match();
  Ref<Match::Player> hero;
  float farthest = 0;
  int frames = 0;
  field.game.onFrame = [&] {
    Ref<DefenseAI> fielder = match.defenseAIMgr.holder();
    if (match.ballMgr.ballType == BallType::HitBall && fielder) hero = fielder->m_Player;
    if (match.GetGameState() != StateType::TurnEnd || !IsClosingShot()) return;
    ++frames;
    // The fielder's motions carry his body away from where his object stands.
    Vec3 place = hero->playerObject->Get<Elbowroom>()->place();
    farthest = std::max(farthest, std::abs(match.gameCamera.camera()->WorldToViewport(place).x - 0.5f));
  };
  for (float right : {-30.f, -12.f, 12.f}) {
    float before = farthest;
    // If nobody is out, the closing shot shows the batter, which does not count here.
    if (field.Hit({"---", 2}, {30, 2, right}).outs == 0) farthest = before;
  }
  EXPECT_GT(frames, 20);
  EXPECT_LT(farthest, kMiddle);
}

/// Names the players in the picture whom the camera's near plane would cut open.
std::string CutOpen(const SceneCamera& lens) {
  std::string names;
  for (const Elbowroom* figure : Elbowroom::Running()) {
    bool isBefore = false, isBehind = false, isInPicture = false;
    figure->body->Visit([&](Object& part) {
      if (!part.activeInHierarchy()) return;
      Vec3 seen = lens.WorldToViewport(part.position());
      (seen.z < lens.nearClip ? isBefore : isBehind) = true;
      isInPicture |= seen.z > 0 && seen.x > 0 && seen.x < 1;
    });
    if (isBefore && isBehind && isInPicture) names += figure->object().name + " ";
  }
  return names;
}

TEST_F(GameTest, TheClosingShotShowsPlayersWhole) {
  ScriptedField field;
  const Match::GameCamera& camera = field.game.match().gameCamera;
  int shots = 0, pictures = 0, hidden = 0;
  std::string cut;
  field.onFrame = [&] {
    ShowInMotion([&] {
      if (!IsClosingShot()) return;
      const Object& eye = *camera.goCamera;
      ++pictures;
      // The man whom the closing shot shows stands 9 m from the camera.
      hidden += !Match::Utility::IsInSight(eye.position() + eye.forward() * 8.5f, eye.position());
      if (cut.empty()) cut = CutOpen(*camera.camera());
    });
  };
  auto expectWhole = [&](const std::string& play) {
    EXPECT_EQ(std::exchange(cut, {}), "") << play;
    // The tip of a wall may cross the view in a single picture.
    EXPECT_LE(std::exchange(hidden, 0), 1) << play;
    shots += std::exchange(pictures, 0) > 0;
  };
  for (std::string_view bases : {"---", "1--", "-2-", "123"}) {
    for (float right : {-40.f, -25.f, -12.f, 0.f, 13.f, 26.f, 38.f}) {
      for (auto [speed, up] : {std::pair(32.f, 2.f), {32.f, 17.f}, {38.f, 20.f}, {32.f, 42.f}, {19.f, 88.f}}) {
        field.Hit({.bases = bases}, {speed, up, right});
        expectWhole(Format("{0}: {1} m/s, up {2}, right {3}", bases, speed, up, right));
      }
    }
  }
  for (int base : {1, 2}) {
    field.Steal({.bases = base == 1 ? "1--" : "-2-"}, base);
    expectWhole(Format("a steal from {0}", base));
  }
  EXPECT_GT(shots, 100);
}

TEST_F(GameTest, ARunnerWhoScoresWhileTheCameraIsAtFirstIsShownAtTheEnd) {
  ScriptedField field;
  Match::GameManager& match = field.game.match();
  int runs = 0;
  for (float right : {-36.f, -30.f, -6.f, 6.f, 12.f, 24.f, 30.f}) {
    for (float speed : {18.f, 20.f, 22.f, 24.f}) {
      bool isAtFirst = false, isManSeen = false;
      field.onFrame = [&] {
        isAtFirst |= match.gameCamera.cameraType == Contend_base1;
        Vec3 runner = match.playerMgr.GetPlayer(E_PLAYER_POSITION::ePP_RUNNER_3B)->GetPosition();
        isManSeen = IsSeen(runner + kAxisUp * kChest);
      };
      if (field.Hit({"--3", 2}, {speed, 2, right}).runs == 0 || !isAtFirst) continue;
      ++runs;
      EXPECT_TRUE(isManSeen) << speed << " " << right;
    }
  }
  EXPECT_GT(runs, 2);
}

TEST_F(GameTest, ACallBelongsToItsPlayAndNotToTheClosingShot) {
  // How long a call stays on the screen, in seconds.
  constexpr float kBanner = 1.25f;
  ScriptedField field;
  Match::GameManager& match = field.game.match();
  float sinceCall = kBanner, shortest = kBanner;
  match.gameInterface.AttachDelegate(
      Match::UIEvent::OnTurnResult, match.ballMgr.ballObject.get(), [&](Match::TurnResult result, Ref<Match::Player>) {
        bool isAtBase = result == Match::TurnResult::Safe || result == Match::TurnResult::Out;
        if (isAtBase && match.GetGameState() == StateType::Control) sinceCall = 0;
      });
  field.onFrame = [&] {
    sinceCall += field.game.frameLength * Time::scale;
    if (IsClosingShot()) shortest = std::min(shortest, sinceCall);
  };
  for (std::string_view bases : {"---", "1--"}) {
    for (float right : {-30.f, -12.f, 12.f}) {
      for (float up : {2.f, 15.f}) field.Hit({.bases = bases}, {24, up, right});
    }
  }
  EXPECT_GE(shortest, kBanner);
}

}  // namespace
