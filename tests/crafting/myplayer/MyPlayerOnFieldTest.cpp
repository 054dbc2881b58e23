#include "cards/PlayerBase.h"
#include "engine/anim/Animator.h"
#include "engine/draw/SceneCamera.h"
#include "engine/draw/Screenshot.h"
#include "match/actors/Player.h"
#include "match/actors/PlayerManager.h"
#include "match/camera/GameCamera.h"
#include "match/core/Team.h"
#include "match/core/TeamManager.h"
#include "tests/support/CreatedPlayers.h"
#include "tests/support/GameTest.h"
#include "tests/support/match/LeagueGame.h"
#include "tests/support/match/PlayedGame.h"

namespace {

/// Replaces a player by a created left-hander who wears one of everything that can be chosen.
Ptr<MyPlayerBase> TakePlace(Match::TeamInfo& team, const Ptr<PlayerBase>& other, int uniqueID) {
  auto created = MakePtr<MyPlayerBase>(uniqueID);
  bool isPitcher = other->isPitcher();
  created->costumeDataValue = LooksOfHisOwn();
  created->Fill({.name = "Maker",
                 .teamNo = team.teamNo,
                 .backNO = 77,
                 .isPitcher = isPitcher,
                 .hand = 5,
                 .handType = 21,
                 .formSubSection = isPitcher ? 151 : 402,
                 .mainPosition = isPitcher ? PlayerPosition::SP : other->batterPosition});
  PlayerBase& card = *created->playerBase;
  card.batterIndex = other->batterIndex, card.batterPosition = other->batterPosition;
  card.pitcherIndex = other->pitcherIndex, card.pitcherPosition = other->pitcherPosition;
  card.SetStaminaRate(1);
  std::erase(team.players, other);
  team.myPlayers.push_back(created);
  return created;
}

class MyPlayerOnFieldTest : public GameTest {
 protected:
  Ptr<Match::DataManager> setUp = LeagueGame::Scheduled(0);
};

TEST_F(MyPlayerOnFieldTest, ShowsTheChosenLooks) {
  Match::TeamInfo &away = *setUp->teamMgr->awayTeam(), &home = *setUp->teamMgr->homeTeam();
  TakePlace(away, away.GetLineupBatter(0), 901);
  TakePlace(home, home.startPitcher(), 902);
  PlayedGame game(setUp, 1);
  ASSERT_TRUE(game.PlayUntil(Match::StateType::ThrowWait)) << game.trouble;
  const char* folder = std::getenv("PICTURES");
  for (Match::Player* player : {&*game.match().playerMgr.batter(), &*game.match().playerMgr.pitcher()}) {
    std::set<std::string> worn;
    for (const Object* part : player->playerObject->children()) {
      if (part->activeSelf()) worn.insert(part->name);
    }
    EXPECT_TRUE(worn.contains("IT_hair_long") && worn.contains("IT_sleeves_long")) << player->uniqueId();
    if (!folder) continue;
    SceneCamera& eye = *game.match().gameCamera.camera();
    eye.nearClip = 0.3f, eye.fieldOfView = 34;
    Object& camera = eye.object();
    Vec3 chest = player->playerBody->position() + Vec3(0, 0.25f, 0);
    int side = 0;
    for (Vec3 way : {Vec3(0.4f, 0.2f, 1), Vec3(-0.7f, 0.2f, -1)}) {
      camera.SetPosition(chest + glm::normalize(way) * 4.f);
      camera.LookAt(chest);
      Screenshot(Format("{0}/Field_{1}_{2}.png", folder, player->uniqueId(), side++));
    }
  }
}

}  // namespace
