#include "engine/Frame.h"
#include "engine/draw/Elbowroom.h"
#include "engine/draw/MeshRenderer.h"
#include "engine/scene/World.h"
#include "match/actors/Judge.h"
#include "match/actors/PlayerManager.h"
#include "match/core/Team.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/running/PlayerAIAttack.h"
#include "tests/support/GameTest.h"
#include "tests/support/match/ScriptedField.h"

using namespace Match;
using enum E_PLAYER_POSITION;

namespace {

constexpr ScriptedField::Swing kHomer{44, 32, -10};
/// In metres.
constexpr float kStep = 0.9f;

/// From home plate to where he is drawn.
float FromPlate(const Ref<Object>& model) {
  return model && model->activeInHierarchy() ? Magnitude(model->Get<Elbowroom>()->place()) : 100;
}

/// From home plate to the nearest part of a bat on the ground.
float NearestBat() {
  float nearest = 100;
  Ref<Object> bat = World::Inst().FindShown("DroppedBat");
  if (!bat) return nearest;
  Ref<MeshRenderer> renderer = bat->Get<MeshRenderer>();
  Mat4 place = renderer->bones.front()->worldMatrix() * renderer->mesh->bindPoses.front();
  for (const Mesh::Vertex& vertex : renderer->mesh->vertices)
    nearest = std::min(nearest, Magnitude(Flat(Vec3(place * Vec4(vertex.position, 1)))));
  return nearest;
}

bool IsScoring(const PlayerManager& players) {
  for (auto role : {ePP_BATTER, ePP_RUNNER_1B, ePP_RUNNER_2B, ePP_RUNNER_3B}) {
    Ref<Player> runner = players.GetPlayer(role);
    bool isHomeward = runner && IsAnyOf(runner->runState, E_RUN_STATE::RunToH, E_RUN_STATE::OnBaseH);
    if (isHomeward && FromPlate(runner->playerObject) < kStep) return true;
  }
  return false;
}

TEST_F(GameTest, WhoeverScoresHasThePlateToHimself) {
  struct Case {
    const char* name;
    ScriptedField::Situation before;
    ScriptedField::Swing swing;
  };
  const Case cases[] = {{"a single", {"--3"}, {34, 12, 30}},
                        {"a sacrifice fly", {"--3"}, {32, 42, -2}},
                        {"a throw home", {"-2-"}, {36.4f, 25.4f, -12}},
                        {"a double", {"123", 1}, {41, 17, -14}},
                        {"a home run", {}, kHomer}};
  ScriptedField field;
  const GameManager& match = field.game.match();
  for (const Case& play : cases) {
    std::set<std::string> inTheWay;
    int pictures = 0;
    field.onFrame = [&] {
      ShowInMotion([] {});
      if (!IsScoring(match.playerMgr)) return;
      ++pictures;
      if (NearestBat() < kStep) inTheWay.insert("a bat");
      for (auto role : kFielderRoles) {
        bool playsBall = match.defenseAIMgr.play().CatchPlayerPosition == role;
        if (!playsBall && FromPlate(match.playerMgr.GetPlayer(role)->playerObject) < kStep)
          inTheWay.insert(NameOf(role));
      }
      if (FromPlate(match.playerMgr.GetJudge(ePP_JUDGE_H)->playerObject) < kStep) inTheWay.insert("the umpire");
    };
    field.Hit(play.before, play.swing);
    EXPECT_GT(pictures, 5) << play.name;
    EXPECT_THAT(inTheWay, testing::IsEmpty()) << play.name;
  }
}

TEST_F(GameTest, ATeamMateGreetsTheHitterWhoHasBroughtInOthers) {
  constexpr float kArmsLength = 1.5f;
  ScriptedField field;
  const GameManager& match = field.game.match();
  int fromBases = 0, fromDugout = 0, alone = 0;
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
    const Player* next = team.batters[(team.curBattingOrder + 1) % kBattingOrderLength].get();
    field.Hit({"1--"}, kHomer);
    ++(!greeter ? alone : greeter == next ? fromDugout : fromBases);
  }
  EXPECT_GT(fromBases, 0);
  EXPECT_GT(fromDugout, 0);
  EXPECT_EQ(alone, 0);
}

}  // namespace
