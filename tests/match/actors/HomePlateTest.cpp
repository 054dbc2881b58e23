/*
 * Plays hits, strikeouts and a hit batsman, and watches who and what is near home plate meanwhile.
 * The plate is the origin of the world, so the length of a position on the ground is its distance
 * from the plate, and the helpers rest on that. A test puts a callback into `onFrame`, lets the
 * field play, and then judges the locals that the callback has filled. Many of them also check
 * that the moment in question was seen at all, since a callback that never gets that far finds
 * nothing wrong.
 */
#include "engine/Frame.h"
#include "engine/draw/Elbowroom.h"
#include "engine/draw/MeshRenderer.h"
#include "engine/draw/SceneCamera.h"
#include "engine/scene/World.h"
#include "match/actors/BatInHand.h"
#include "match/actors/Judge.h"
#include "match/actors/PlayerManager.h"
#include "match/camera/GameCamera.h"
#include "match/core/Team.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "match/running/PlayerAIAttack.h"
#include "tests/support/GameTest.h"
#include "tests/support/match/LeagueGame.h"
#include "tests/support/match/ScriptedField.h"

using namespace Match;
using enum E_PLAYER_POSITION;

namespace {

constexpr ScriptedField::Swing kHomer{44, 32, -10};
/// In metres: a person closer than `kStep` to the plate is in a runner's way, and two people may not come closer to
/// each other than `kElbowroom`.
constexpr float kStep = 0.9f, kElbowroom = 0.5f;

/// Where a person is drawn, or a place far away if the person is hidden.
Vec3 PlaceOf(const Ref<Object>& model) {
  // The far place is 100 m along each axis, some 173 m from the plate, so a hidden person is never
  // near it.
  return model && model->activeInHierarchy() ? model->Get<Elbowroom>()->place() : Vec3(100);
}

float FromPlate(const Ref<Object>& model) { return Magnitude(PlaceOf(model)); }

/// The distance from home plate to the nearest part of a bat on the ground.
float NearestBat() {
  float nearest = 100;
  Ref<Object> bat = World::Inst().FindShown("DroppedBat");
  // With no bat on the ground the answer is 100 m, which is in nobody's way.
  if (!bat) return nearest;
  Ref<MeshRenderer> renderer = bat->Get<MeshRenderer>();
  // The first bone alone places the whole mesh: the bind pose takes a vertex into the bone's
  // space, and the bone's matrix takes it into the world.
  Mat4 place = renderer->bones.front()->worldMatrix() * renderer->mesh->bindPoses.front();
  // `Flat` leaves out the height, so this is a distance along the ground.
  for (const Mesh::Vertex& vertex : renderer->mesh->vertices)
    nearest = std::min(nearest, Magnitude(Flat(Vec3(place * Vec4(vertex.position, 1)))));
  return nearest;
}

/// Where the runners are drawn who are on their way home or have arrived.
std::vector<Vec3> Scorers(const PlayerManager& players) {
  std::vector<Vec3> places;
  for (auto role : kAttackerRoles) {
    Ref<Player> runner = players.GetPlayer(role);
    // Those who have arrived still count, because the umpire must keep clear of them afterwards
    // too.
    bool isHomeward = runner && IsAnyOf(runner->runState, E_RUN_STATE::RunToH, E_RUN_STATE::OnBaseH);
    if (isHomeward) places.push_back(PlaceOf(runner->playerObject));
  }
  return places;
}

bool HidesPlate(const SceneCamera& camera, Vec3 man) {
  // How tall a man is, in metres, and half his width, as a share of the picture's width.
  constexpr float kTall = 1.9f, kWide = 0.02f;
  Vec3 plate = camera.WorldToViewport(Vec3(0)), head = camera.WorldToViewport(man + kAxisUp * kTall);
  // `z` is the depth in the picture: the man must be in front of the camera and nearer to it than
  // the plate.
  bool isBefore = head.z > 0 && head.z < plate.z;
  // He hides the plate if he is nearly in line with it and his head reaches above it in the
  // picture. A head below the plate leaves it in view.
  return isBefore && std::abs(head.x - plate.x) < kWide && head.y > plate.y;
}

TEST_F(GameTest, NobodyIsInTheWayOfARunnerWhoScores) {
  struct Case {
    const char* name;
    ScriptedField::Situation before;
    ScriptedField::Swing swing;
  };
  // The string names the occupied bases and the number after it the outs, so `{"123", 1}` is bases
  // loaded with one out.
  const Case cases[] = {{"a single", {"--3"}, {34, 12, 30}},
                        {"a sacrifice fly", {"--3"}, {32, 42, -2}},
                        {"a throw home", {"-2-"}, {36.4f, 25.4f, -12}},
                        {"a double", {"123", 1}, {41, 17, -14}},
                        {"a tapper that the catcher fields", {"123"}, {12, -5, 30}},
                        {"a home run", {}, kHomer}};
  ScriptedField field;
  const GameManager& match = field.game.match();
  for (const Case& play : cases) {
    std::set<std::string> inTheWay;
    int pictures = 0;
    field.onFrame = [&] {
      ShowInMotion([] {});
      const std::vector<Vec3> scorers = Scorers(match.playerMgr);
      Vec3 umpire = PlaceOf(match.playerMgr.GetJudge(ePP_JUDGE_H)->playerObject);
      // Checked before the return below, so it holds wherever the scorers are and not just at the
      // plate.
      if (std::ranges::any_of(scorers, [&](Vec3 place) { return Distance(place, umpire) < kElbowroom; }))
        inTheWay.insert("the umpire, afterwards");
      // The remaining checks matter while a scorer is within a step of the plate.
      if (std::ranges::none_of(scorers, [](Vec3 place) { return Magnitude(place) < kStep; })) return;
      ++pictures;
      if (NearestBat() < kStep) inTheWay.insert("a bat");
      for (auto role : kFielderRoles) {
        // The fielder who is to catch the ball may stand at the plate.
        bool playsBall = match.defenseAIMgr.play().CatchPlayerPosition == role;
        if (!playsBall && FromPlate(match.playerMgr.GetPlayer(role)->playerObject) < kStep)
          inTheWay.insert(NameOf(role));
      }
      if (Magnitude(umpire) < kStep) inTheWay.insert("the umpire");
      // An umpire who is out of the runner's way can still stand between the camera and the plate.
      if (HidesPlate(*match.gameCamera.camera(), umpire)) inTheWay.insert("the umpire, for the viewer");
    };
    field.Hit(play.before, play.swing);
    EXPECT_GT(pictures, 5) << play.name;
    EXPECT_THAT(inTheWay, testing::IsEmpty()) << play.name;
  }
}

TEST_F(GameTest, ATeamMateGreetsTheHitterOfATwoRunHomer) {
  constexpr float kArmsLength = 1.5f;
  ScriptedField field;
  const GameManager& match = field.game.match();
  int fromBases = 0, fromDugout = 0, alone = 0;
  // The greeter can be the runner from first or the next batter from the dugout. Eight home runs
  // give both a chance to occur.
  for (int homer = 0; homer < 8; ++homer) {
    const Team& team = *match.attackTeam;
    const Player* greeter = nullptr;
    field.onFrame = [&] {
      Ref<Player> hitter = match.playerMgr.batter();
      if (match.GetGameState() != StateType::Score || FromPlate(hitter->playerObject) > kStep) return;
      for (const Ptr<Player>& mate : team.batters) {
        if (mate && mate.get() != hitter.get() && FromPlate(mate->playerObject) < kArmsLength) greeter = mate.get();
      }
    };
    // Looked up before the hit, while the order still points at the hitter. The remainder leads
    // from the last batter back to the first.
    const Player* next = team.batters[(team.curBattingOrder + 1) % kBattingOrderLength].get();
    field.Hit({"1--"}, kHomer);
    ++(!greeter ? alone : greeter == next ? fromDugout : fromBases);
  }
  EXPECT_GT(fromBases, 0);
  EXPECT_GT(fromDugout, 0);
  EXPECT_EQ(alone, 0);
}

TEST_F(GameTest, TheRunnersWhoHaveScoredWaitForTheHitterAtThePlate) {
  // In metres: how far from the plate a team-mate may wait.
  constexpr float kWaits = 3.2f;
  ScriptedField field;
  const GameManager& match = field.game.match();
  for (int homer = 0; homer < 4; ++homer) {
    int pictures = 0, missing = 0;
    field.onFrame = [&] {
      // Looks at the view of a home run that scores four, until the turn ends.
      if (match.gameCamera.cameraType != CameraType::HomeRun_Score4 || match.GetGameState() == StateType::TurnEnd)
        return;
      ++pictures;
      // Adds one for each runner in each picture. A hidden runner counts as missing too, as
      // `PlaceOf` puts him far away.
      for (E_PLAYER_POSITION role : kRunnerRoles)
        missing += FromPlate(match.playerMgr.GetPlayer(role)->playerObject) > kWaits;
    };
    field.Hit({"123"}, kHomer);
    EXPECT_GT(pictures, 0);
    EXPECT_EQ(missing, 0);
  }
}

TEST_F(GameTest, AfterTheLastStrikeTheCatcherKeepsTheBallAndHisPlaceForAMoment) {
  // The catcher may move no farther than `kStirs` metres in the first `kMoment` seconds.
  constexpr float kStirs = 0.5f, kMoment = 1;
  ScriptedField field;
  const GameManager& match = field.game.match();
  // The first strikeout comes before any ball has been hit, the others after a hit.
  for (auto pitch : {&ScriptedField::Fan, &ScriptedField::StrikeOut, &ScriptedField::Fan}) {
    float since = 0, farthest = 0;
    std::optional<Vec3> place;
    field.onFrame = [&] {
      // The time is added up only in `ThrowEnd`, because `||` skips its right side in other
      // states. It runs on past `kMoment`, which lets the test prove below that the state lasted
      // long enough.
      if (match.GetGameState() != StateType::ThrowEnd || (since += Time::delta) > kMoment) return;
      Vec3 now = match.playerMgr.GetPlayer(ePP_C)->GetFootStepPos_YZero();
      // The first picture stores the place and yields 0. Later ones are measured from there, so a
      // slow drift adds up.
      farthest = std::max(farthest, Distance(place ? *place : place.emplace(now), now));
      EXPECT_EQ(match.ballMgr.ballType, BallType::CatchBall);
    };
    EXPECT_EQ((field.*pitch)({"---", 2}).outs, 1);
    EXPECT_GT(since, kMoment);
    EXPECT_LT(farthest, kStirs);
    // The callback refers to locals of this round and must not watch the hit that follows.
    field.onFrame = {};
    field.Hit({}, {32, 2, -12});
  }
}

TEST_F(GameTest, NobodyWarmsUpOrSwingsCloseToTheCatchersHead) {
  // In metres: how close a bat may come to the catcher's head, and how far it reaches beyond the grip.
  constexpr float kClose = 0.42f, kBat = 0.8f;
  ScriptedField field;
  const GameManager& match = field.game.match();
  float nearest = 100;
  field.game.onFrame = [&] {
    Ref<Player> batter = match.playerMgr.batter(), catcher = match.playerMgr.GetPlayer(ePP_C);
    // Relies on the order of the states: whatever comes before `BatterAdmission` is left out.
    if (!batter || !catcher || !batter->isBatter() || match.GetGameState() < StateType::BatterAdmission) return;
    BatInHand bat(*batter);
    Vec3 head = catcher->playerObject->Find("Bip001 Head")->position();
    // Finds the point of the bat nearest to the head. The projection is held between the grip and
    // the tip: 1.2 m along becomes 0.8, and a head behind the grip gives 0.
    float along = std::clamp(glm::dot(head - bat.grip, bat.way), 0.f, kBat);
    nearest = std::min(nearest, Distance(bat.grip + bat.way * along, head));
  };
  for (int i = 0; i < 4; ++i) {
    field.Fan({});
    field.StrikeOut({});
  }
  EXPECT_GT(nearest, kClose);
}

TEST_F(GameTest, ABatterCalledOutLowersHisBatBeforeHisCloseUp) {
  ScriptedField field;
  const GameManager& match = field.game.match();
  for (int outs : {0, 2}) {
    std::optional<CameraType> pitchView;
    // Starts as a raised bat, so the test fails if no picture is looked at.
    float rise = 1;
    field.onFrame = [&] {
      if (match.GetGameState() != StateType::ThrowEnd) return;
      CameraType now = match.gameCamera.cameraType;
      // Skips pictures from any view but the first one seen after the pitch, so `rise` tells how
      // he held the bat before the camera changed.
      if (pitchView.value_or(now) != now) return;
      pitchView = now;
      rise = BatInHand(*match.playerMgr.batter()).way.y;
    };
    EXPECT_EQ(field.StrikeOut({"---", outs}).outs, 1);
    EXPECT_LT(rise, 0);
  }
}

TEST_F(GameTest, APitchThatHitsTheBatterDropsToTheGroundBeforeHim) {
  ScriptedField field;
  const GameManager& match = field.game.match();
  float height = 0;
  field.onFrame = [&] {
    // A failed assertion in a lambda leaves the lambda and not the test.
    ASSERT_TRUE(match.ballMgr.ballObject->activeSelf());
    height = match.ballMgr.GetBallPos().y;
  };
  EXPECT_EQ(field.HitBatter({}).bases, "1--");
  EXPECT_LT(height, 0.2f);
  EXPECT_LT(Magnitude(match.ballMgr.GetBallPos()), 5);
}

TEST_F(GameTest, InfieldersStandStillWhileAHomeRunHitterRoundsTheBases) {
  ScriptedField field;
  const GameManager& match = field.game.match();
  std::map<E_PLAYER_POSITION, Vec3> places;
  field.onFrame = [&] {
    if (match.GetGameState() != StateType::HomeRun) return;
    for (auto role : {ePP_1B, ePP_2B, ePP_3B, ePP_SS}) {
      Vec3 place = match.playerMgr.GetPlayer(role)->GetPosition();
      // Measured from the first place seen and not from picture to picture, so slow steps add up
      // as well.
      EXPECT_LT(Distance(places.try_emplace(role, place).first->second, place), 0.5f) << NameOf(role);
    }
  };
  field.Hit({}, kHomer);
  // Four places prove that the home run state was reached.
  EXPECT_EQ(places.size(), 4);
}

TEST_F(GameTest, TheCatcherDoesNotJumpUpFromHisCrouch) {
  // The time from one picture to the next, in seconds, and how far the catcher's head may rise in it, in metres.
  constexpr float kPicture = 0.1f, kJump = 0.45f;
  Ptr<DataManager> watched = LeagueGame::Scheduled(2);
  watched->moduleType = PlayModuleType::SingleView;
  PlayedGame game(watched, 2);
  // Long frames make a motion without a proper transition show up as a big step.
  game.frameLength = kPicture;
  float last = kNever;
  int risings = 0;
  game.onFrame = [&] {
    ShowInMotion([&] {
      StateType state = game.match().GetGameState();
      float height = game.match().playerMgr.GetPlayer(ePP_C)->playerObject->Find("Bip001 Head")->position().y;
      // The last height is kept only from a picture taken in `Hit`. After any other state it is
      // `kNever`, so a change of pose between plays is no rise.
      float rise = height - std::exchange(last, state == StateType::Hit ? height : kNever);
      EXPECT_LT(rise, kJump);
      // Counts rises of more than 0.15 m, so the match goes on until he has really been seen
      // getting up.
      risings += rise > kJump / 3;
    });
  };
  EXPECT_TRUE(game.PlayUntil([&] { return risings >= 40; })) << game.trouble;
}

}  // namespace
