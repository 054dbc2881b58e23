/*
 * Checks how a player's match values follow from his card, lineup position, stamina and scripted
 * overrides, and how pitch choice, batting side and steals are decided. The stat tests change one
 * input and read the result through a helper that recalculates first, because a refresh rebuilds
 * the values from those inputs. Tests that need two teams run on a simulated match reached through
 * the global game manager, so the match object must stay alive while its players are used.
 */
#include "cards/PlayerBase.h"
#include "cards/tables/PlayerReportPitcherTBL.h"
#include "league/GameGlobal.h"
#include "match/core/GameForceSystem.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Utility.h"
#include "tests/support/Cards.h"
#include "tests/support/Tables.h"
#include "tests/support/match/SimulatedMatch.h"

using namespace Match;

namespace {

float Status(const Player& player, PlayerStatusType type) {
  player.playerStatus->RefreshStatus();
  return player.playerStatus->GetStatus(type);
}

TEST(PlayerStatus, OnlyAFielderCanBeOutOfPosition) {
  using enum PlayerStatusType;
  Player player(TestCards::Card(TestCards::kCatcher));
  float power = player.playerBase->GetStat(PlayerAddStat::B_Power);
  // DH and Max are not fielding positions, so they must cost a catcher nothing, just like his own
  // position.
  for (auto position : {PlayerPosition::DH, PlayerPosition::Max, PlayerPosition::C}) {
    player.lineupData.batter_pos = position;
    EXPECT_EQ(Status(player, B_Power), power) << NameOf(position);
  }
  EXPECT_EQ(player.playerBase->condition, ConditionState::Best);
  float reaction = Status(player, D_ReactionTime);

  player.lineupData.batter_pos = PlayerPosition::SS;
  // At shortstop the catcher keeps nine tenths of his power, so 80 would become 72, and his
  // defense falls to the lower limit. Reaction is a time, so the larger value is the worse one.
  EXPECT_FLOAT_EQ(Status(player, B_Power), power * 0.9f);
  EXPECT_EQ(Status(player, C_Defense), GameGlobal::minStatusLimit());
  EXPECT_GT(Status(player, D_ReactionTime), reaction);
  EXPECT_EQ(player.playerBase->condition, ConditionState::Bad);
}

TEST(PlayerStatus, FollowsTheCardAndThePitchersStamina) {
  using enum PlayerStatusType;
  Player pitcher(TestCards::Card(TestCards::kStarter));
  pitcher.lineupData.pitcher_pos = PlayerPosition::SP;
  float spirit = Status(pitcher, P_Spirit);
  int fresh = pitcher.realOverall(), speed = pitcher.playerStatus->pitchValue[0].speed();
  EXPECT_NEAR(fresh, pitcher.gameOverall(), 1);

  pitcher.playerBase->buffStatus().Add(PlayerAddStat::P_Spirits, 4);
  EXPECT_EQ(Status(pitcher, P_Spirit), spirit + 4);
  // A value set by hand lasts only until the next refresh, which computes it again from the card
  // and its buffs.
  pitcher.playerStatus->SetStatus(P_Spirit, 1);
  EXPECT_EQ(Status(pitcher, P_Spirit), spirit + 4);

  pitcher.SetStaminaRate(0.1f);
  EXPECT_LT(Status(pitcher, P_Spirit), spirit);
  // This value is read directly and is current only because the Status call above has just
  // refreshed it.
  EXPECT_LT(pitcher.playerStatus->pitchValue[0].speed(), speed);
  EXPECT_LT(pitcher.realOverall(), fresh);
}

TEST(PlayerStatus, AScriptedMatchCanSetTheStatsOfOneSide) {
  using enum PlayerStatusType;
  SimulatedMatch match;
  GameManager& game = *Instance::gameMgr;
  Player &visitor = *game.awayTeam->curBatter(), &host = *game.homeTeam->curBatter();
  float speed = Status(visitor, C_Speed), pace = Status(visitor, R_SpeedTime);
  StatForceData& script = game.gameForce.statForce;
  script.isAwayAdjust = true;
  script.SetStat(visitor.playerID(), PlayerAddStat::B_Speed, 140, true);
  // Only the away side is switched on, so this entry for the home batter must have no effect.
  script.SetStat(host.playerID(), PlayerAddStat::B_Speed, 140, false);
  EXPECT_EQ(Status(visitor, C_Speed), 140);
  EXPECT_LT(Status(visitor, R_SpeedTime), pace);
  EXPECT_LT(Status(host, C_Speed), 140);
  script.Reset();
  EXPECT_EQ(Status(visitor, C_Speed), speed);
}

TEST(PlayerStatus, APitcherThrowsByHisHabits) {
  Ptr<PlayerBase> card = TestCards::Card(TestCards::kStarter);
  int id = card->playerData->reportPitcherID;
  // This pitcher aims low and to the right, and throws all his kinds of pitch except `Pitch1`.
  TableText habits(PlayerReportPitcherTBL::Inst(), Format("{0},0,0,x,0,0,0,0,0,0,0,0,5,0,1,1,1,1,1,1,1", id));
  Player pitcher(card);
  PlayerStatus& status = *pitcher.playerStatus;
  status.RefreshStatus();
  Random::Seed(1);
  for (int pitch = 0; pitch < 50; ++pitch) {
    PitchType type = status.GetRandomPitchType();
    EXPECT_TRUE(type != PitchType::Pitch1 && card->IsValidPitch(type));
    EXPECT_EQ(Utility::GetPitchCourse(status.GetRandomPitchPos()), PitchCourse::RightDown);
  }
  // An unknown pitch yields 0 instead of failing.
  EXPECT_EQ(status.GetPitchStat(999, PlayerStatPitcherPitch::Power), 0);
}

TEST(Player, ASwitchHitterBatsOppositeThePitchersArm) {
  SimulatedMatch match;
  Player& batter = *Instance::gameMgr->attackTeam->curBatter();
  batter.playerBase->EditPlayerData().hand = PlayerHand::LTBH;
  for (auto arm : {PlayerPitcherHand::R_Side, PlayerPitcherHand::L_Over}) {
    Instance::gameMgr->defenseTeam->pitcher()->playerBase->EditPlayerData().handPitch = arm;
    EXPECT_EQ(batter.IsLeftHandAs(E_PLAYER_POSITION::ePP_BATTER), arm == PlayerPitcherHand::R_Side);
  }
  // The loop ended with a left-handed pitcher, against whom he bats right. As a fielder he still
  // counts as left-handed, so the pitcher's arm matters only at the plate.
  EXPECT_FALSE(batter.IsLeftHandAs(E_PLAYER_POSITION::ePP_RUNNER_1B));
  EXPECT_TRUE(batter.IsLeftHandAs(E_PLAYER_POSITION::ePP_LF));
}

TEST(PlayerManager, NobodyStealsABaseThatStaysOccupied) {
  struct Case {
    const char *bases, *ordered, *going;
  };
  // A dash means no runner, no order or no steal. With "12-" and only the man on first sent,
  // second stays occupied and he must stay; if both are sent, both go. With "123" and "12-", third
  // is not cleared, which stops the man on second and in turn the man on first. An order for an
  // empty base is dropped, as in "1-3". In the last case the man on third goes home, but second
  // still blocks first.
  for (auto [bases, ordered, going] : {Case{"12-", "1--", "---"},
                                       {"12-", "12-", "12-"},
                                       {"123", "12-", "---"},
                                       {"1-3", "12-", "1--"},
                                       {"123", "1-3", "--3"}}) {
    // A new match for each case keeps orders from carrying over.
    SimulatedMatch match;
    match.Stage(bases, 0);
    StealBaseInfo& orders = Instance::gameMgr->EditInfo().stealInfo;
    for (int base = 0; base < 3; ++base) orders.Set(kRunnerRoles[base], ordered[base] != '-', 0);
    Instance::gameMgr->playerMgr.ActiveSteal(true);
    for (int base = 0; base < 3; ++base)
      EXPECT_EQ(orders.IsStealing(kRunnerRoles[base]), going[base] != '-') << bases << ordered;
  }
}

}  // namespace
