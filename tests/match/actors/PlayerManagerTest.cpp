/*
 * Puts the players of a scheduled league game on the field through the player manager, then reads
 * back their models, positions and stamina warnings. Both tests share a fixture that owns the
 * game; its manager and away team are references into that game, so the game has to be declared
 * first. Within a test each call builds on the roles and models that the call before it left.
 */
#include "engine/scene/World.h"
#include "match/actors/PlayerManager.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/core/tables/GameRuleTBL.h"
#include "tests/support/engine/EngineTest.h"
#include "tests/support/match/LeagueGame.h"
#include "tests/support/match/PlayedGame.h"

using namespace Match;
using enum E_PLAYER_POSITION;

namespace {

class OnTheField : public EngineTest {
 protected:
  PlayedGame game{LeagueGame::Scheduled(0), 1};
  PlayerManager& players = game.match().playerMgr;
  Team& visitors = *game.match().awayTeam;
};

TEST_F(OnTheField, APlayerKeepsHisModelFromRoleToRole) {
  int models = World::Inst().FindShown("[_AWAY]")->childCount();
  players.CreateBatter();
  Ref<Player> leadOff = players.batter();
  Ref<Object> model = leadOff->playerObject;
  EXPECT_TRUE(leadOff->aiAttack() && leadOff->playerThrowHand && model->activeSelf());

  // Moving the order on makes the next CreateBatter pick another man. The lead-off hitter's model
  // must then be hidden but kept, since the same object has to return when he becomes a runner.
  visitors.IncBattingOrder();
  players.CreateBatter();
  EXPECT_FALSE(model->activeSelf());

  players.CreateRunner(ePP_RUNNER_2B, leadOff->matchId());
  players.ResetPosition(*leadOff);
  EXPECT_EQ(players.GetPlayer(ePP_RUNNER_2B), leadOff);
  EXPECT_TRUE(leadOff->playerObject == model && model->activeSelf());
  EXPECT_LT(Distance(leadOff->GetPosition(), Utility::GetBasePos(2)), 0.01f);
  EXPECT_EQ(leadOff->runState, E_RUN_STATE::OnBase2B);

  players.ClearRunner();
  EXPECT_TRUE(players.IsEmptyRunner() && !model->activeSelf());
  EXPECT_EQ(World::Inst().FindShown("[_AWAY]")->childCount(), models);
  EXPECT_THAT(game.log.errors, testing::IsEmpty());
}

TEST_F(OnTheField, ThePitcherStandsOnTheMoundAndEachStaminaWarningShowsOnce) {
  int first = GameRuleTBL::GetData(GameRuleData::StaminaWarning),
      step = GameRuleTBL::GetData(GameRuleData::StaminaWarningSection);
  Player& pitcher = *game.match().homeTeam->pitcher();
  // The rate lies one point under the second threshold. If the first were 30 and the step 10, he
  // would start at 19, and the one warning must name 20, not 30.
  pitcher.SetStaminaRate((first - step - 1) / 100.f);
  players.CreatePitcher();
  int warned = 0;
  EXPECT_TRUE(pitcher.IsShowPitcherStaminaWarning(warned));
  EXPECT_EQ(warned, first - step);
  EXPECT_FALSE(pitcher.IsShowPitcherStaminaWarning(warned));

  pitcher.SetPosition(Flat(Utility::GetDefaultPosition(ePP_P)));
  // A position containing NaN must leave him where he stood.
  pitcher.SetPosition({0, 0, NAN});
  EXPECT_NEAR(pitcher.GetPosition().y, 0.23f, 0.05f);
  EXPECT_EQ(pitcher.GetPosition(), pitcher.startPos);
}

}  // namespace
