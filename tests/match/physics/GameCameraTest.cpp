/*
 * Checks what the viewer gets to see. The tests on `GameCameraTest` mostly step the camera alone,
 * with a ball that is put in place by hand, and look at lens, position and target. Those on
 * `GameTest` let a `ScriptedField` play whole situations and sample the picture in `onFrame`;
 * values that are overwritten on each frame describe the end of the play, while sums, minima and
 * maxima describe all of it. Many of them tell the closing shot from the rest by the height of the
 * camera, which is below 2 m only there.
 */
#include "engine/Frame.h"
#include "engine/anim/Animator.h"
#include "engine/draw/Elbowroom.h"
#include "engine/draw/SceneCamera.h"
#include "engine/draw/Screenshot.h"
#include "engine/services/Preferences.h"
#include "engine/ui/ClipPlayer.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameGlobal.h"
#include "match/core/Instance.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "match/physics/FieldRays.h"
#include "match/physics/GameCamera.h"
#include "match/physics/Layers.h"
#include "match/presentation/tables/IngameDirectionConditionTBL.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"
#include "tests/support/GameTest.h"
#include "tests/support/Tables.h"
#include "tests/support/match/LeagueGame.h"
#include "tests/support/match/PlayedGame.h"
#include "tests/support/match/ScriptedField.h"

using enum CameraType;
using Match::StateType;

namespace {

/// Of a man who stands, in metres.
constexpr float kChest = 1.3f;

// Projects the place into the picture, whose width and height both run from 0 to 1. Only the frame
// is tested: a man behind a wall or behind another man still counts as seen, which is why hiding
// has tests of its own.
bool IsSeen(Vec3 place) {
  Vec3 spot = Match::Instance::gameMgr->gameCamera.camera()->WorldToViewport(place);
  return spot.x > 0 && spot.x < 1 && spot.y > 0 && spot.y < 1;
}

class GameCameraTest : public GameTest {
 protected:
  // Choosing a view stores it in the preferences, which would otherwise decide the views of the
  // next test.
  ~GameCameraTest() override { Preferences::DeleteAll(); }

  // Moves the camera only. The match stands still meanwhile, so the ball stays where a test has
  // put it.
  void Step(float seconds) {
    for (int step = 0; step < RoundToInt(seconds / Time::fixedDelta); ++step) camera.UpdateFixedStep();
  }
  float fov() const { return camera.camera()->fieldOfView; }

  // Must be declared before the two references below, which are taken from it while the fixture is
  // built.
  PlayedGame game{LeagueGame::Scheduled(0), 1};
  Match::GameCamera& camera = game.match().gameCamera;
  Object& ball = *game.match().ballMgr.ballObject;
};

TEST_F(GameCameraTest, EverySetUpHasRowsAndClipsAndEveryMomentAScene) {
  for (int number = 1; number < ToInt(Max); ++number) {
    EXPECT_TRUE(camera.cameraSetter.GetCameraData(CameraType(number))) << NameOf(CameraType(number));
  }
  for (const CameraData& row : CameraDataTBL::Rows()) {
    EXPECT_TRUE(row.animationClip.empty() || camera.goCamera->Get<ClipPlayer>()->GetClip(row.animationClip))
        << row.name;
  }
  for (int number = 1; number < ToInt(IngameDirectionType::Max); ++number) {
    EXPECT_TRUE(IngameDirectionConditionTBL::GetData(IngameDirectionType(number)))
        << NameOf(IngameDirectionType(number));
  }
}

TEST_F(GameCameraTest, ABatterIsNotIntroducedFromWhereTheLastOneWasSeen) {
  auto cut = [&] {
    camera.cameraSetter.ApplyCamera(*camera.camera(), Batter_come_R, false);
    return camera.goCamera->position();
  };
  // The order in which the two calls are evaluated is open, but the distance is the same either
  // way. Forty pairs make it unlikely that positions drawn at random pass by luck.
  for (int batter = 0; batter < 40; ++batter) EXPECT_GT(Distance(cut(), cut()), 2);
}

TEST_F(GameCameraTest, TheUsersViewsGoRoundAndAreRemembered) {
  // A pitcher's view is stored as the batter's on purpose: `Initialize` must not accept it, and
  // the batter's camera then starts with its first view.
  Preferences::SetInt("BatterCameraNumber", ToInt(Pitcher_View_01));
  Preferences::SetInt("ViewCameraNumber", ToInt(AutoPlayCamera_01));
  camera.Initialize();
  camera.ActiveBatterCamera(false);
  EXPECT_EQ(camera.cameraType, Batter_View_01);
  for (CameraType next : {Batter_View_02, Batter_View_03, Batter_View_04, Batter_View_01}) {
    EXPECT_EQ(camera.NextBatterCamera(false), next);
  }
  for (int view = 1; view <= 11; ++view) {
    // The eleven views form a ring: the first call gives offset 1, the tenth gives 10 and the
    // eleventh is back at 0.
    EXPECT_EQ(ToInt(camera.NextViewCamera()), ToInt(AutoPlayCamera_01) + view % 11);
    EXPECT_EQ(camera.curCameraNO, view % 11);
  }
  camera.NextPitcherCamera();
  // Reads the preferences again, so the view chosen just before must have been stored.
  camera.Initialize();
  EXPECT_EQ(camera.curPitcherCamera, Pitcher_View_02);
}

TEST_F(GameCameraTest, ASetUpIsMirroredForLeftHandersAndLeftAloneWhileOnOrLocked) {
  camera.ActiveCamera(Batter_View_04, true);
  // A copy, because the pointer follows the current set-up and the values are needed after later
  // calls.
  const CameraData row = *camera.cameraSetter.curCameraData;
  EXPECT_EQ(camera.goCamera->position(), row.position * Vec3(-1, 1, 1));
  EXPECT_NEAR(DeltaAngle(camera.goCamera->angles().y, -row.rotation.y), 0, 0.01);

  // The set-up is already on, so this call must not take effect, nor the next one, which meets the
  // lock. The missing target shows that the ball of neither call was taken, and the position is
  // still the mirrored one.
  camera.ActiveCamera(Batter_View_04, false, ball);
  camera.SetLock(true);
  camera.ActiveCamera(TraceCamera_02, false, ball);
  EXPECT_EQ(camera.goCamera->position().x, -row.position.x);
  EXPECT_FALSE(camera.goTarget);
}

TEST_F(GameCameraTest, TheLensNarrowsAsTheBallGoesOutButNotWhileItIsTraced) {
  camera.ActiveCamera(TraceCamera_02, false, ball);
  // The lens goes from 10 degrees for a near ball to 3 for a far one, and 6.5 is midway between
  // them. Four seconds let the glide come to its end before the values are compared.
  for (auto [distance, lens] : {std::pair(5.f, 10.f), {54.f, 6.5f}, {110.f, 3.f}}) {
    ball.SetPosition({0, 3, distance});
    Step(4);
    EXPECT_NEAR(fov(), lens, 0.01);
    EXPECT_NEAR(Distance(camera.targetPos, {0, 0.9f, distance}), 0, 0.01);
  }

  camera.ActiveCamera(Batter_View_01);
  camera.SetTarget(ball, true);
  float before = fov();
  // 40 m up and 10 m ahead is about 76 degrees, steeper than the camera may tilt, so it has to
  // stop at its limit.
  ball.SetPosition(camera.goCamera->position() + Vec3(0, 40, 10));
  Step(2);
  EXPECT_NEAR(DeltaAngle(camera.goCamera->angles().x, 0), GameGlobal::limitAngleX, 0.01);
  EXPECT_EQ(fov(), before);
}

TEST_F(GameCameraTest, AHighFlyStaysInThePictureAndTheLensClosesAsItFalls) {
  BallManager& balls = game.match().ballMgr;
  game.match().EditInfo().hitResult = Match::HitResult::Homerun;
  balls.SetBallType(BallType::HitBall);
  ASSERT_TRUE(balls.ballPhysics.Throw({0, 1, 0}, {0.5f, 0, 1}, 55, 5, false));
  camera.ActiveCamera(TraceCamera_02, false, ball);
  // The time of the flight is set by hand and only the camera is updated, so nothing else in the
  // match can end the play or change the shot.
  for (float time = 0.3f; time < balls.ballPhysics.GetImpactTime(0); time += Time::fixedDelta) {
    balls.ballPhysics.SetActionTime(time);
    camera.UpdateFixedStep();
    ASSERT_TRUE(IsSeen(balls.ballPhysics.GetPosition())) << time;
  }
  // Makes sure that the flight was long enough for the loop above to mean something.
  EXPECT_GT(balls.ballPhysics.GetImpactTime(0), 4);
  EXPECT_LT(fov(), GameGlobal::fovDefenseMax);
}

TEST_F(GameTest, TheCameraShowsARunScoreAndThenWhoeverIsSafe) {
  struct Case {
    const char* what;
    ScriptedField::Situation before;
    // A swing is the speed in metres per second, then the degrees upwards and to the right: {32,
    // 42, -2} is a high ball almost straight ahead.
    ScriptedField::Swing swing;
    E_PLAYER_POSITION hero;
  };
  const Case cases[] = {{"a sacrifice fly", {"--3"}, {32, 42, -2}, E_PLAYER_POSITION::ePP_RUNNER_3B},
                        {"a single", {"-2-", 2}, {32, 17, 11}, E_PLAYER_POSITION::ePP_BATTER}};
  for (const Case& play : cases) {
    SCOPED_TRACE(play.what);
    ScriptedField field;
    Match::GameManager& match = field.game.match();
    // Empty until the first run counts, and then fixed to whether home plate was in the picture on
    // that very frame. `seesHero` is overwritten on each frame instead, so its last value tells
    // about the end of the play.
    std::optional<bool> sawRun;
    bool seesHero = false;
    field.onFrame = [&] {
      if (!sawRun && match.playerMgr.runnerMgr->GetScoreRunner() > 0) sawRun = IsSeen(Vec3(0));
      seesHero = IsSeen(match.playerMgr.GetPlayer(play.hero)->GetPosition() + kAxisUp * kChest);
    };
    EXPECT_EQ(field.Hit(play.before, play.swing).runs, 1);
    EXPECT_EQ(sawRun, true);
    EXPECT_TRUE(seesHero);
  }
}

TEST_F(GameTest, AFlyEndsWithTheFaceOfTheManWhoHasCaughtIt) {
  ScriptedField field;
  Match::GameManager& match = field.game.match();
  // Of the picture's height.
  float underTheFly = 0, atTheEnd = 0;
  // Starts as if he were seen from behind, so the check at the end fails if nothing was ever
  // measured.
  float offHisFace = 180;
  int frames = 0, framesWithBoth = 0;
  Ref<Match::Player> catcher;
  field.onFrame = [&] {
    const SceneCamera& lens = *match.gameCamera.camera();
    bool isInTheAir = match.ballMgr.ballType == BallType::HitBall;
    // Noted only while the ball still counts as hit, since the holder can be another man once it
    // is thrown on. The catcher is then kept for the frames that follow.
    if (isInTheAir && match.defenseAIMgr.holder()) catcher = match.defenseAIMgr.holder()->m_Player;
    if (!catcher) return;
    Vec3 feet = Flat(catcher->GetPosition());
    // The distance in the picture between his feet and a point 1.8 m above them, so 0.6 means that
    // he fills more than half of its height.
    float height = lens.WorldToViewport(feet + kAxisUp * 1.8f).y - lens.WorldToViewport(feet).y;
    (isInTheAir ? underTheFly : atTheEnd) = height;
    bool isFollowed = isInTheAir && match.GetGameState() == StateType::Control;
    frames += isFollowed;
    framesWithBoth += isFollowed && IsSeen(match.ballMgr.GetBallPos()) && IsSeen(feet + kAxisUp * kChest);
    offHisFace = Angle(catcher->playerObject->rotation() * kAxisForward, lens.object().position() - feet);
  };
  // He throws the ball back in, or to the base of a runner.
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
  // In metres: everything else is filmed from higher up.
  constexpr float kOfAMan = 2;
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
  float eyeHeight = 0;
  // Overwritten on each frame, so after `Hit` returns it holds the height of the last shot.
  field.onFrame = [&] { eyeHeight = field.game.match().gameCamera.goCamera->position().y; };
  for (const Case& play : cases) {
    field.Hit({.bases = play.bases}, play.swing);
    EXPECT_LT(eyeHeight, kOfAMan) << play.what;
  }
}

TEST_F(GameTest, TheClosingShotDoesNotBeginWithABack) {
  // In metres: everything else is filmed from higher up.
  constexpr float kOfAMan = 2;
  ScriptedField field;
  const Match::GameManager& match = field.game.match();
  bool isOn = false;
  float offHisFace = 0;
  field.onFrame = [&] {
    Vec3 eye = match.gameCamera.goCamera->position();
    // True on the one frame where the camera drops below 2 m. The order matters: the exchange
    // yields the former state and stores the new one, which the right side then reads. If the
    // camera was high before and is low now, that is true && true; on the next frame the left side
    // is false.
    bool begins = !std::exchange(isOn, eye.y < kOfAMan) && isOn;
    if (!begins || match.playerMgr.GetOutRunnerCount() > 0) return;
    const Match::Player& batter = *match.playerMgr.GetPlayer(E_PLAYER_POSITION::ePP_BATTER);
    // The animation can turn the body away from the direction of the object, so both rotations are
    // needed to know where his chest points.
    Quat body = batter.playerObject->rotation() * batter.animator->twist();
    offHisFace = std::max(offHisFace, Angle(Flat(body * kAxisForward), Flat(eye - batter.GetPosition())));
  };
  // Beaten out, so that he has to turn round beyond the bag.
  for (const ScriptedField::Swing& roller :
       {ScriptedField::Swing{14, 2, -38}, {17, -15, -38}, {17, -25, -38}, {14, -15, -30}}) {
    EXPECT_EQ(field.Hit({}, roller).outs, 0);
  }
  // No angle is measured unless a closing shot has begun without an out, so zero would mean that
  // nothing was tested.
  EXPECT_GT(offHisFace, 0);
  EXPECT_LT(offHisFace, 90);
}

TEST_F(GameTest, ACatcherWhoHasCaughtTheThirdOutIsSeenFromTheFront) {
  // In metres: everything else is filmed from higher up.
  constexpr float kOfAMan = 2;
  ScriptedField field;
  const Match::GameManager& match = field.game.match();
  float offHisFace = 0;
  int frames = 0;
  field.onFrame = [&] {
    Vec3 eye = match.gameCamera.goCamera->position();
    if (eye.y > kOfAMan) return;
    const Match::Player& catcher = *match.playerMgr.GetPlayer(E_PLAYER_POSITION::ePP_C);
    Quat body = catcher.playerObject->rotation() * catcher.animator->twist();
    offHisFace = std::max(offHisFace, Angle(Flat(body * kAxisForward), Flat(eye - catcher.GetPosition())));
    ++frames;
  };
  for (float right : {-30.f, 30.f}) {
    // The fielders are told by their numbers in scoring, where 2 is the catcher, so the string
    // says that he made the out alone.
    EXPECT_EQ(field.Hit({"---", 2}, {24, 84, right}).fielders, "2") << field.diary;
  }
  EXPECT_GT(frames, 40);
  EXPECT_LT(offHisFace, 45);
}

TEST_F(GameTest, APitcherWhoHasStruckOutTheSideKeepsHisHeadInThePicture) {
  // In metres: above his neck; and a second, on his way to either dugout.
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
    // Counts only the frames of these two shots, so he sets off when the shot begins. The loop
    // below puts it back to 0 for each half.
    seconds += field.game.frameLength;
    // He is walked by hand, so that his way does not depend on the match. The direction has length
    // 1, so the pace is his true speed: after one second he is 5.5 m on, at about x = 3.7 and z =
    // 14.3 if he goes to the positive side.
    pitcher->SetPosition(Vec3(0, 0, 18.4f) + Normalized(Vec3(16 * side, 0, -18)) * kPace * seconds);
  };
  // Sometimes the batter is shown. Each team goes to either side.
  for (int half = 0; half < 12; ++half, seconds = 0) {
    // Halves 0 and 1 go to one side, 2 and 3 to the other. As the teams take turns, each of them
    // gets both.
    side = half % 4 < 2 ? 1 : -1;
    field.StrikeOut({"---", 2});
  }
  EXPECT_GT(frames, 100);
  EXPECT_EQ(headless, 0);
}

TEST_F(GameTest, WhoeverWalksOffAfterTheThirdOutStaysInTheMiddleOfTheClosingShot) {
  // In metres: everything else is filmed from higher up. The other is a share of the picture's width.
  constexpr float kOfAMan = 2, kMiddle = 0.13f;
  ScriptedField field;
  const Match::GameManager& match = field.game.match();
  Ref<Match::Player> hero;
  float farthest = 0;
  int frames = 0;
  field.game.onFrame = [&] {
    const Match::GameCamera& camera = match.gameCamera;
    Ref<DefenseAI> fielder = match.defenseAIMgr.holder();
    // The last holder while the ball still counts as hit, so a first baseman who merely takes the
    // throw does not become the hero.
    if (match.ballMgr.ballType == BallType::HitBall && fielder) hero = fielder->m_Player;
    if (match.GetGameState() != StateType::TurnEnd || camera.goCamera->position().y > kOfAMan) return;
    ++frames;
    // His clips carry him away from his place.
    Vec3 place = hero->playerObject->Get<Elbowroom>()->place();
    // 0.5 is the middle of the picture, so with the limit of 0.13 he has to stay between 0.37 and
    // 0.63 of its width.
    farthest = std::max(farthest, std::abs(camera.camera()->WorldToViewport(place).x - 0.5f));
  };
  for (float right : {-30.f, -12.f, 12.f}) {
    // Kept so that a play without an out can be taken out of the maximum again.
    float before = farthest;
    // Else the batter is shown.
    if (field.Hit({"---", 2}, {30, 2, right}).outs == 0) farthest = before;
  }
  EXPECT_GT(frames, 20);
  EXPECT_LT(farthest, kMiddle);
}

/// Those in the picture whom the near plane would slice.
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
    // A figure is sliced if it has parts on both sides of the near plane. With the plane at 1 m, a
    // hand at 0.9 m and a shoulder at 1.1 m would do. Someone wholly before or behind it is not
    // cut, and someone beside the picture does not matter.
    if (isBefore && isBehind && isInPicture) names += figure->object().name + " ";
  }
  return names;
}

TEST_F(GameTest, NobodyIsCutOpenInTheShotOfAHeroAndNoWallStandsBeforeHim) {
  // In metres: everything else is filmed from higher up.
  constexpr float kOfAMan = 2;
  ScriptedField field;
  const Match::GameCamera& camera = field.game.match().gameCamera;
  int shots = 0, pictures = 0, hidden = 0;
  std::string cut;
  field.onFrame = [&] {
    ShowInMotion([&] {
      const Object& eye = *camera.goCamera;
      if (eye.position().y > kOfAMan) return;
      ++pictures;
      // He is 9 m away.
      hidden += !Match::Utility::IsInSight(eye.position() + eye.forward() * 8.5f, eye.position());
      // Keeps the first finding of a play; later pictures would only overwrite its names.
      if (cut.empty()) cut = CutOpen(*camera.camera());
    });
  };
  auto expectWhole = [&](const std::string& play) {
    // Each exchange reads a value and clears it for the next play, so a failure names the play
    // that caused it. `shots` grows by one for each play that had a closing shot at all: 140 hits
    // and 2 steals are tried, and more than 100 must have one.
    EXPECT_EQ(std::exchange(cut, {}), "") << play;
    // The tip of a wall may cross the view for a single picture.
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

TEST_F(GameTest, NoStandHidesTheCornerThatABallRollsInto) {
  // On foul ground, beside the pole. Fans are taller than the stand that is a collider, so it must not hide even the
  // ground.
  constexpr Vec3 kCorner{64, 0, 61};
  ScriptedField field;
  Match::GameManager& match = field.game.match();
  for (float side : {-1.f, 1.f}) {
    int frames = 0, hidden = 0;
    field.onFrame = [&] {
      const Match::GameCamera& camera = match.gameCamera;
      if (camera.cameraType != TraceCamera_02 || match.ballMgr.ballType != BallType::HitBall) return;
      Vec3 corner = kCorner * Vec3(side, 1, 1), eye = camera.goCamera->position();
      // The near plane cuts away what is closer.
      Vec3 from = eye + Normalized(corner - eye) * camera.camera()->nearClip;
      ++frames;
      hidden += Match::Utility::IsBallCollideToObject(PhysicsUtil::MakeLayer(SceneLayer::VisCollision), from, corner)
                    .has_value();
    };
    // 43 degrees is just inside the foul line, towards the corner on the side that the loop has
    // chosen.
    field.Hit({}, {38, 12, 43 * side});
    EXPECT_GT(frames, 50);
    EXPECT_EQ(hidden, 0);
  }
}

TEST_F(GameTest, EveryRunAndEveryCallOnAHitIsSeen) {
  int runs = 0, runsSeen = 0, calls = 0, callsSeen = 0;
  ScriptedField field;
  Match::GameManager& match = field.game.match();
  auto& runners = *match.playerMgr.runnerMgr;
  // Listens for calls at the bases while the play is on. What counts is whether the fielder with
  // the ball is in the picture at the moment of the call, not a little later.
  match.gameInterface.AttachDelegate(
      Match::UIEvent::OnTurnResult, match.ballMgr.ballObject.get(), [&](Match::TurnResult result, Ref<Match::Player>) {
        const DefenseAIManager& defense = match.defenseAIMgr;
        bool isAtBase = result == Match::TurnResult::Safe || result == Match::TurnResult::Out;
        if (!isAtBase || match.GetGameState() != StateType::Control || !defense.holder()) return;
        ++calls;
        callsSeen += IsSeen(defense.holder()->Position());
      });
  for (std::string_view bases : {"1--", "-2-", "12-", "1-3"}) {
    for (float right : {-30.f, -12.f, 12.f, 25.f, 33.f}) {
      int inBefore = 0;
      bool isDue = false;
      field.onFrame = [&] {
        // A run may count only once the batter is safe.
        auto isIn = [&](auto role) {
          auto runner = runners.GetRunner(role);
          return runner && !runner->play().isOut &&
                 (runner->play().isScore || runner->runState() == E_RUN_STATE::OnBaseH);
        };
        int in = std::ranges::count_if(Match::kRunnerRoles, isIn);
        // True when more runners are in than on the frame before. The exchange stores the new
        // number, so a run is counted on one frame only: from 0 to 1 it is true, and on the next
        // frame, 1 to 1, it is false.
        bool scores = in > std::exchange(inBefore, in);
        runs += scores;
        // A run stays due until home plate comes into the picture, however much later that is, and
        // is then counted as seen. If nobody is in any more, for instance when the next play
        // begins, it lapses unseen.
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
  EXPECT_GE(runsSeen, 0.8 * runs) << runs;
  EXPECT_GT(calls, 1);
  EXPECT_EQ(callsSeen, calls);
}

TEST_F(GameTest, WhoeverScoresWhileTheCameraIsAtFirstIsShownAtTheEnd) {
  ScriptedField field;
  Match::GameManager& match = field.game.match();
  int runs = 0;
  for (float right : {-36.f, -30.f, -6.f, 6.f, 12.f, 24.f, 30.f}) {
    for (float speed : {18.f, 20.f, 22.f, 24.f}) {
      bool isAtFirst = false, isManSeen = false;
      field.onFrame = [&] {
        // One frame at first base is enough to set this for the whole play, whereas `isManSeen`
        // keeps only the value of the last frame.
        isAtFirst |= match.gameCamera.cameraType == Contend_base1;
        Vec3 runner = match.playerMgr.GetPlayer(E_PLAYER_POSITION::ePP_RUNNER_3B)->GetPosition();
        isManSeen = IsSeen(runner + kAxisUp * kChest);
      };
      if (field.Hit({"--3", 2}, {speed, 2, right}).runs == 0 || !isAtFirst) continue;
      ++runs;
      EXPECT_TRUE(isManSeen) << speed << " " << right;
    }
  }
  // Plays without a run, or without the camera at first, are skipped above; this makes sure that
  // some were left to judge.
  EXPECT_GT(runs, 2);
}

/// The shots of a play, by the jumps of the camera.
class Shots {
 public:
  // Keeps a reference, so the game has to outlive the shots.
  explicit Shots(const PlayedGame& game) : game_(game) {}

  /// Once a frame.
  void Watch() {
    // In metres, and degrees: more in one frame is a cut.
    constexpr float kLongestGlide = 1.5f, kWidestPan = 6;
    const Object& lens = *game_.match().gameCamera.goCamera;
    Vec3 eyeBefore = std::exchange(eye_, lens.position()), aheadBefore = std::exchange(ahead_, lens.forward());
    bool isSame = Distance(eyeBefore, eye_) < kLongestGlide && Angle(aheadBefore, ahead_) < kWidestPan;
    // The first frame after `seconds` was cleared opens a shot even if the camera has not jumped,
    // so the line below has an entry to add to.
    if (!isSame || seconds.empty()) seconds.push_back(0);
    // Counts in the time of the match, not of the viewer: at a scale of 0.5, a frame of 0.02
    // seconds adds 0.01.
    seconds.back() += game_.frameLength * Time::scale;
  }

  /// How long each was.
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
    // The order of the conditions matters. An event is noted as told only once it happens, and
    // only its first frame is judged; when it goes on after that, the insertion fails and the
    // place is not looked at again.
    if (happens && told.insert(what).second && !IsSeen(place)) missed += what + "; ";
  };
  field.onFrame = [&] {
    if (match.GetGameState() != StateType::Control) return;
    shots.Watch();
    const BallManager& balls = match.ballMgr;
    expectSeen("the ball is picked up", balls.ballType == BallType::CatchBall, balls.GetBallPos());
    expectSeen("the throw", balls.ballType == BallType::ThrowBall, balls.GetBallPos());
    for (E_PLAYER_POSITION role : Match::kAttackerRoles) {
      Ref<PlayerAIAttack> runner = match.playerMgr.runnerMgr->GetRunner(role);
      if (!runner) continue;
      expectSeen(Format("{0} scores", role), runner->runState() == E_RUN_STATE::OnBaseH, Vec3(0));
      expectSeen("the double", role == E_PLAYER_POSITION::ePP_BATTER && runner->runState() == E_RUN_STATE::OnBase2B,
                 runner->position());
    }
  };
  for (const ScriptedField::Swing& swing : {ScriptedField::Swing{41, 17, -12}, {38, 20, 38}, {39, 22, -35}}) {
    SCOPED_TRACE(swing.right);
    shots.seconds.clear();
    told.clear();
    EXPECT_GE(field.Hit({"123"}, swing).runs, 2);
    EXPECT_EQ(std::exchange(missed, {}), "");
    // The two limits hold each other: few shots alone would allow a flash among them, and long
    // ones alone would allow many cuts in a long play.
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
  // Needs at least one recorded shot, as the last entry is changed. A closing shot of 0.1 seconds
  // becomes 0.6 and passes, while an earlier shot of 0.4 fails. The list is cleared afterwards, so
  // the next play starts its own.
  auto expectNoFlash = [&](const std::string& play) {
    // The closing shot lasts on.
    shots.seconds.back() += kFlash;
    EXPECT_GT(std::ranges::min(shots.seconds), kFlash) << play << testing::PrintToString(shots.seconds);
    shots.seconds.clear();
  };
  for (int i = 0; i < 4; ++i) {
    field.PickOff({"1--"}, 1, true);
    expectNoFlash("a pick-off of a man who goes ");
    // Even rounds steal second from first, odd ones steal third from second.
    field.Steal({i % 2 ? "-2-" : "1--"}, i % 2 + 1);
    expectNoFlash("a steal ");
  }
  for (std::string_view bases : {"1-3", "-23"}) {
    for (float right : {-30.f, -12.f, 12.f, 20.f}) {
      for (auto [speed, up] : {std::pair(29.f, 15.f), {33.f, 15.f}, {36.f, 6.f}, {32.f, 42.f}}) {
        field.Hit({.bases = bases}, {speed, up, right});
        expectNoFlash(Format("{0}: {1} m/s, up {2}, right {3} ", bases, speed, up, right));
      }
    }
  }
}

TEST_F(GameTest, ARunnerOnHisWayHomeDoesNotMakeAnOutSmall) {
  // Degrees from bottom to top of the shot.
  constexpr float kWidest = 10.5f;
  ScriptedField field;
  const Match::GameManager& match = field.game.match();
  float widest = 0;
  field.onFrame = [&] {
    // From the release of a throw until it is caught. A wider field of view makes the men smaller,
    // so the widest one in this time is the measure.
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
  // In seconds after a man has scored, and in metres: the closing shot alone is taken from lower.
  constexpr float kLongest = 1.5f, kOfAMan = 2;
  ScriptedField field;
  Match::GameManager& match = field.game.match();
  float sinceRun = 0, longest = 0;
  field.onFrame = [&] {
    // Grows from the moment a run counts and falls back to 0 when the score of the play is
    // cleared.
    sinceRun = match.playerMgr.runnerMgr->GetScoreRunner() > 0 ? sinceRun + field.game.frameLength * Time::scale : 0;
    Ref<Match::Player> scorer = match.playerMgr.GetPlayer(E_PLAYER_POSITION::ePP_RUNNER_3B);
    bool isEmpty = IsSeen(Vec3(0)) && !(scorer && IsSeen(scorer->GetPosition() + kAxisUp * kChest));
    // Keeps the time since the run at the latest empty frame, not how long the plate was empty. If
    // the man leaves the picture after 0.6 seconds and the camera follows after 1.2, this is 1.2.
    if (isEmpty && match.gameCamera.goCamera->position().y > kOfAMan) longest = std::max(longest, sinceRun);
  };
  for (const ScriptedField::Swing& swing :
       {ScriptedField::Swing{35, 17, 13}, {35, 17, -14}, {35, 17, 38}, {34, 12, 30}}) {
    EXPECT_EQ(field.Hit({"--3"}, swing).runs, 1);
    EXPECT_LT(std::exchange(longest, 0.f), kLongest) << swing.right;
  }
}

TEST_F(GameTest, ABallThatIsTossedBackToTheMoundIsNoReasonToLeaveTheManWhoHasScored) {
  ScriptedField field;
  Match::GameManager& match = field.game.match();
  int frames = 0, seen = 0;
  field.onFrame = [&] {
    // The run has counted and nothing holds up the end of the turn, so only the frames after the
    // action are judged, and he must be seen on all of them.
    bool isOver = match.playerMgr.runnerMgr->GetScoreRunner() > 0 && match.playerMgr.IsEnableTurnEnd();
    Ref<Match::Player> scorer = match.playerMgr.GetPlayer(E_PLAYER_POSITION::ePP_RUNNER_3B);
    if (!isOver || !scorer) return;
    ++frames;
    seen += IsSeen(scorer->GetPosition() + kAxisUp * kChest);
  };
  for (float right : {-30.f, -12.f, 2.f, 25.f}) EXPECT_EQ(field.Hit({"--3"}, {32, 42, right}).runs, 1);
  EXPECT_GT(frames, 200);
  EXPECT_EQ(seen, frames);
}

TEST_F(GameTest, TheLastOutIsSeenAndNotTheRunnerWhoComesTooLate) {
  ScriptedField field;
  Match::GameManager& match = field.game.match();
  bool sawOut = false;
  match.gameInterface.AttachDelegate(Match::UIEvent::OnTurnResult, match.ballMgr.ballObject.get(),
                                     [&](Match::TurnResult result, Ref<Match::Player>) {
                                       // Judged at the moment of the call, with first base as the
                                       // place where each of these grounders makes its out.
                                       if (result == Match::TurnResult::Out)
                                         sawOut = IsSeen(Match::Utility::GetBasePos(1));
                                     });
  // To the first baseman, who steps on the bag, and to others, who throw.
  for (float right : {40.f, 25.f, -12.f}) {
    sawOut = false;
    EXPECT_EQ(field.Hit({"--3", 2}, {27, 2, right}).outs, 1) << right;
    EXPECT_TRUE(sawOut) << right;
  }
}

TEST_F(GameTest, ACallBelongsToItsPlayAndNotToTheClosingShot) {
  // In metres, and in seconds until the banner has gone.
  constexpr float kOfAMan = 2, kBanner = 1.25f;
  ScriptedField field;
  Match::GameManager& match = field.game.match();
  // Both start at the full length of the banner, so a closing shot without a call before it
  // passes. The minimum can only fall: a call that is followed by the closing shot after 0.8
  // seconds leaves 0.8 and fails.
  float sinceCall = kBanner, shortest = kBanner;
  match.gameInterface.AttachDelegate(
      Match::UIEvent::OnTurnResult, match.ballMgr.ballObject.get(), [&](Match::TurnResult result, Ref<Match::Player>) {
        bool isAtBase = result == Match::TurnResult::Safe || result == Match::TurnResult::Out;
        if (isAtBase && match.GetGameState() == StateType::Control) sinceCall = 0;
      });
  field.onFrame = [&] {
    sinceCall += field.game.frameLength * Time::scale;
    if (match.gameCamera.goCamera->position().y < kOfAMan) shortest = std::min(shortest, sinceCall);
  };
  for (std::string_view bases : {"---", "1--"}) {
    for (float right : {-30.f, -12.f, 12.f}) {
      for (float up : {2.f, 15.f}) field.Hit({.bases = bases}, {24, up, right});
    }
  }
  EXPECT_GE(shortest, kBanner);
}

TEST_F(GameTest, TheRunnerDoesNotHideWhoeverTakesAPickOffThrow) {
  // In metres, across the line of sight.
  constexpr float kHalfAMan = 0.2f;
  struct Case {
    int base;
    std::string_view bases;
    E_PLAYER_POSITION runner;
    std::vector<CameraType> shots;
  };
  const Case cases[] = {{1, "1--", E_PLAYER_POSITION::ePP_RUNNER_1B, {Check_base1}},
                        {2, "-2-", E_PLAYER_POSITION::ePP_RUNNER_2B, {Check_base2_Att, Check_base2_Def}},
                        {3, "--3", E_PLAYER_POSITION::ePP_RUNNER_3B, {Check_base3}}};
  ScriptedField field;
  Match::GameManager& match = field.game.match();
  for (const Case& play : cases) {
    std::map<CameraType, float> apart;
    field.onFrame = [&] {
      if (match.GetGameState() != StateType::Hold || match.ballMgr.ballType != BallType::CatchBall) return;
      Ref<DefenseAI> fielder = match.defenseAIMgr.holder();
      // The pitcher holds the ball before he throws, and that moment says nothing about the man at
      // the base.
      if (!fielder || fielder->role() == E_PLAYER_POSITION::ePP_P) return;
      OnePicture picture;
      Elbowroom::MoveApart(picture);
      auto placeOf = [](const Match::Player& man) { return man.playerObject->Get<Elbowroom>()->place(); };
      Vec3 man = placeOf(*fielder->m_Player), runner = placeOf(*match.playerMgr.GetPlayer(play.runner));
      for (CameraType shot : play.shots) {
        // Taken from the table and not from the running camera, so each set-up in the list is
        // measured, whichever one the match shows.
        Vec3 eye = Flat(match.gameCamera.cameraSetter.GetCameraData(shot)->position);
        // The cross product with a direction of length 1 gives the distance of the fielder from
        // the line of sight through the runner. If he stands 3 m behind the runner and 0.5 m to
        // the side, the result is 0.5, however far away the camera is.
        float distance = Magnitude(glm::cross(Normalized(runner - eye), man - runner));
        // The first distance of a shot is inserted; later calls find the entry that is there, and
        // the next line lowers it if needed.
        float& least = apart.try_emplace(shot, distance).first->second;
        least = std::min(least, distance);
      }
    };
    for (int i = 0; i < 4; ++i) field.PickOff({play.bases}, play.base);
    EXPECT_EQ(apart.size(), play.shots.size());
    for (auto [shot, distance] : apart) EXPECT_GT(distance, kHalfAMan) << NameOf(shot);
  }
}

/// How much of a man is hidden by another, from 0 to 1.
float HiddenShare(const Match::Player& man, const Match::Player& by, Vec3 eye) {
  // In metres, round a bone.
  constexpr float kFlesh = 0.13f;
  auto bonesOf = [](const Match::Player& each) {
    std::vector<Vec3> bones;
    each.playerObject->Get<Elbowroom>()->body->Visit([&](Object& part) {
      if (part.activeInHierarchy()) bones.push_back(part.position());
    });
    return bones;
  };
  std::vector<Vec3> bones = bonesOf(man), others = bonesOf(by);
  // A bone is hidden if one of the other man lies towards the camera and close to the line of
  // sight. With the camera straight along z, a bone 2 m ahead and 0.1 m aside hides it, and one
  // 0.2 m aside does not. Bones less than 0.13 m ahead are left out, as they touch rather than
  // cover.
  auto isHidden = [&](Vec3 bone) {
    Vec3 way = Normalized(eye - bone);
    return std::ranges::any_of(others, [&](Vec3 other) {
      float ahead = glm::dot(other - bone, way);
      return ahead > kFlesh && Distance(other, bone + way * ahead) < kFlesh;
    });
  };
  // The factor makes this a division of floats; whole numbers would give 0 for anything less than
  // all. At least one active bone is needed.
  return 1.f * std::ranges::count_if(bones, isHidden) / Count(bones);
}

TEST_F(GameTest, TheFielderDoesNotHideARunnerWhoSteals) {
  // In metres from the base; a share of him.
  constexpr float kArriving = 3, kMostHidden = 0.12f;
  struct Case {
    int base;
    std::string_view bases;
    E_PLAYER_POSITION runner;
    std::vector<CameraType> shots;
  };
  const Case cases[] = {{1, "1--", E_PLAYER_POSITION::ePP_RUNNER_1B, {Steal_Att_02, Steal_Def_02}},
                        {2, "-2-", E_PLAYER_POSITION::ePP_RUNNER_2B, {Steal_Att_03, Steal_Def_03}}};
  ScriptedField field;
  Match::GameManager& match = field.game.match();
  for (const Case& play : cases) {
    // The bag he runs to: a steal from base 1 is judged at base 2.
    Vec3 bag = Flat(Match::Utility::GetBasePos(play.base + 1));
    std::map<CameraType, float> hidden;
    int pictures = 0;
    field.onFrame = [&] {
      Ref<Match::Player> runner = match.playerMgr.GetPlayer(play.runner);
      Ref<DefenseAI> fielder = match.defenseAIMgr.holder();
      if (match.GetGameState() != StateType::Control || !runner || !fielder) return;
      auto isThere = [&](Vec3 place) { return Distance(Flat(place), bag) < kArriving; };
      // Both must be within 3 m of the bag on the ground, as only then can one stand before the
      // other.
      if (!isThere(runner->GetPosition()) || !isThere(fielder->FootPosition())) return;
      ++pictures;
      ShowInMotion([&] {
        for (CameraType shot : play.shots) {
          Vec3 eye = match.gameCamera.cameraSetter.GetCameraData(shot)->position;
          hidden[shot] += HiddenShare(*runner, *fielder->m_Player, eye);
        }
      });
    };
    for (int i = 0; i < 4; ++i) field.Steal({.bases = play.bases}, play.base);
    EXPECT_GT(pictures, 100);
    // The limit is for the average over the play, so a short moment in which he is covered more is
    // allowed.
    for (auto [shot, sum] : hidden) EXPECT_LT(sum / pictures, kMostHidden) << NameOf(shot);
  }
}

TEST_F(GameTest, AThrowFromTheOutfieldIsSeenWithTheManWhoWaitsForIt) {
  ScriptedField field;
  const DefenseAIManager& defense = field.game.match().defenseAIMgr;
  int frames = 0, seen = 0;
  field.onFrame = [&] {
    const BallManager& balls = field.game.match().ballMgr;
    // Only the throw of the centre fielder counts, not one that the next man makes with the same
    // ball.
    if (balls.ballType != BallType::ThrowBall || defense.play().ThrowPlayer != E_PLAYER_POSITION::ePP_CF) return;
    ++frames;
    seen += IsSeen(balls.GetBallPos()) && IsSeen(defense.holder()->Position());
  };
  field.Hit({}, {32, 17, 0});
  EXPECT_GT(frames, 20) << field.diary;
  // Not all frames are asked for, as the camera may need part of the throw to bring both men into
  // the picture.
  EXPECT_GT(seen, 0.7 * frames);
}

TEST_F(GameCameraTest, AShakeEndsWithTheLensThatItBeganWith) {
  camera.ActiveCamera(Pitcher_View_01);
  float before = fov();
  camera.Shake();
  Step(0.08f);
  EXPECT_NEAR(fov(), before + 1.4f, 0.01);
  // Starts while the first shake still holds the lens 1.4 degrees wider. The second must not take
  // that for the lens to return to, or the shot would stay too wide.
  camera.Shake();
  Step(1);
  EXPECT_EQ(fov(), before);
}

TEST_F(GameCameraTest, ANewerTableIsRefused) {
  EXPECT_FALSE(TableText(CameraDataTBL::Inst(), "Ver.2\n").isLoaded);
  EXPECT_TRUE(game.log.Has("data version(2) error!"));
}

TEST_F(GameCameraTest, PicturesOfEveryShotOfAGame) {
  const char* folder = std::getenv("PICTURES");
  if (!folder) GTEST_SKIP() << "set PICTURES to a folder";
  std::set<std::string> taken;
  game.onFrame = [&] {
    std::string name =
        Format("{0}/shot-{1}-{2}.png", folder, camera.cameraType, std::min(TruncToInt(camera.curCamTime), 2));
    // The name holds the shot and the whole second, which is capped at 2, so each kind of shot
    // gives up to three pictures in a game: a frame at 7.5 seconds has the same name as one at 2.1
    // and is not taken again. The first 0.3 seconds after a cut are left out.
    if (camera.curCamTime > 0.3f && taken.insert(name).second) Screenshot(name);
  };
  EXPECT_TRUE(game.PlayToEnd()) << game.trouble;
}

}  // namespace
