/*
 * Plays scripted pick-offs and steals and works out, from where chosen shots place the camera, how
 * much one man covers another. Neither test needs a shot to be on screen: both ask the camera
 * setter for the position of each shot in the case, so one play judges them all. A callback on the
 * field measures frame by frame, and the expectations read the results after four repeats.
 */
#include "engine/Frame.h"
#include "engine/draw/Elbowroom.h"
#include "match/actors/PlayerManager.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "tests/match/camera/Picture.h"
#include "tests/support/GameTest.h"
#include "tests/support/match/ScriptedField.h"

using enum CameraType;
using Match::StateType;

namespace {

TEST_F(GameTest, TheRunnerDoesNotHideTheManWhoTakesAPickOffThrow) {
  // How far apart two men have to be across the line of sight, in metres.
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
      // Counts frames in which the pick-off throw has arrived: the ball is caught and its holder
      // is somebody other than the pitcher.
      if (match.GetGameState() != StateType::Hold || match.ballMgr.ballType != BallType::CatchBall) return;
      Ref<DefenseAI> fielder = match.defenseAIMgr.holder();
      if (!fielder || fielder->role() == E_PLAYER_POSITION::ePP_P) return;
      OnePicture picture;
      Elbowroom::MoveApart(picture);
      auto placeOf = [](const Match::Player& man) { return man.playerObject->Get<Elbowroom>()->place(); };
      Vec3 man = placeOf(*fielder->m_Player), runner = placeOf(*match.playerMgr.GetPlayer(play.runner));
      for (CameraType shot : play.shots) {
        Vec3 eye = Flat(match.gameCamera.cameraSetter.GetCameraData(shot)->position);
        // The cross product with a unit vector gives the man's distance from the line of sight
        // through the runner. With the eye at (0, 0, 0), the runner at (0, 0, 10) and the man at
        // (0.3, 0, 11), it is 0.3, which passes.
        float distance = Magnitude(glm::cross(Normalized(runner - eye), man - runner));
        // The first frame of a shot stores its own distance and later frames can only lower it, so
        // the worst moment of the four plays counts.
        float& least = apart.try_emplace(shot, distance).first->second;
        least = std::min(least, distance);
      }
    };
    for (int i = 0; i < 4; ++i) field.PickOff({play.bases}, play.base);
    // A shot that was never measured has no entry and would escape the loop below.
    EXPECT_EQ(apart.size(), play.shots.size());
    for (auto [shot, distance] : apart) EXPECT_GT(distance, kHalfAMan) << NameOf(shot);
  }
}

/// How much of a man is hidden by another, from 0 to 1.
float HiddenShare(const Match::Player& man, const Match::Player& by, Vec3 eye) {
  // How thick a man is round each bone, in metres.
  constexpr float kFlesh = 0.13f;
  auto bonesOf = [](const Match::Player& each) {
    std::vector<Vec3> bones;
    each.playerObject->Get<Elbowroom>()->body->Visit([&](Object& part) {
      if (part.activeInHierarchy()) bones.push_back(part.position());
    });
    return bones;
  };
  std::vector<Vec3> bones = bonesOf(man), others = bonesOf(by);
  auto isHidden = [&](Vec3 bone) {
    Vec3 way = Normalized(eye - bone);
    return std::ranges::any_of(others, [&](Vec3 other) {
      // A bone is hidden by one that lies more than 0.13 m nearer the eye and less than 0.13 m off
      // the line to it: 0.5 m ahead and 0.1 m aside hides, 0.1 m ahead does not.
      float ahead = glm::dot(other - bone, way);
      return ahead > kFlesh && Distance(other, bone + way * ahead) < kFlesh;
    });
  };
  return 1.f * std::ranges::count_if(bones, isHidden) / Count(bones);
}

TEST_F(GameTest, TheFielderDoesNotHideARunnerWhoSteals) {
  // How near the base the runner and the fielder have to be for a picture to count, in metres, and how much of the
  // runner may be hidden.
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
    // The runner starts from play.base, so the bag he steals is the next one.
    Vec3 bag = Flat(Match::Utility::GetBasePos(play.base + 1));
    std::map<CameraType, float> hidden;
    int pictures = 0;
    field.onFrame = [&] {
      Ref<Match::Player> runner = match.playerMgr.GetPlayer(play.runner);
      Ref<DefenseAI> fielder = match.defenseAIMgr.holder();
      if (match.GetGameState() != StateType::Control || !runner || !fielder) return;
      auto isThere = [&](Vec3 place) { return Distance(Flat(place), bag) < kArriving; };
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
    // The limit applies to the mean: a sum of 30 over 300 pictures is 0.1 and passes, so a brief
    // overlap is allowed.
    for (auto [shot, sum] : hidden) EXPECT_LT(sum / pictures, kMostHidden) << NameOf(shot);
  }
}

}  // namespace
