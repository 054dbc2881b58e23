/*
 * Feeds the live match protocol with server messages written by hand, and checks the state of the
 * game and the messages sent in return. Receive packs its fields in order and passes them to
 * Instance::matchProtocol, which changes the match held by game, while wire keeps what goes out.
 * Except for the test that resumes a match, the tests with a match begin with Enter, which brings
 * it to the first pitch and empties the send queue. The last test has no match and compares the
 * bytes of message bodies with a layout written out by hand.
 */
#include "match/actors/Player.h"
#include "match/actors/PlayerManager.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/GameScore.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/fielding/DefenseAI.h"
#include "match/live/FieldingPlan.h"
#include "match/live/MatchProtocol.h"
#include "match/live/wire/BookBodies.h"
#include "match/live/wire/PlayBodies.h"
#include "match/modules/GameModule.h"
#include "match/records/PlayerRecorder.h"
#include "modes/play/GameLoadScene.h"
#include "tests/support/GameTest.h"
#include "tests/support/Wire.h"
#include "tests/support/match/PlayedGame.h"

using namespace Match;
using enum PROTOCOL_TYPE_AX;
using testing::ElementsAre;

namespace {

// Plain numbers are written in their own width, an int as four bytes, so fields of one byte need
// this wrapper; the cast takes enums as well. The values are captured by copy because the writer
// runs only after this call has returned.
auto Bytes(auto... values) {
  return [=](PacketWriter& out) { out.Write(uint8_t(values)...); };
}
auto Zeros(int count) {
  return [count](PacketWriter& out) { out.WriteBytes(std::vector<uint8_t>(count)); };
}

/// The phone of the visiting team; the messages from the server are written out by hand.
class MatchProtocolTest : public GameTest {
 protected:
  static Ptr<DataManager> LiveMatch() {
    Ptr<DataManager> setUp = GameLoadScene::BuildTestMatchData();
    setUp->moduleType = PlayModuleType::Network;
    return setUp;
  }

  // The order and width of the fields are the layout of the message, so a missing field shifts all
  // that follow.
  void Receive(PROTOCOL_TYPE_AX id, const auto&... fields) {
    PacketRead in = Body(fields...);
    EXPECT_TRUE(Instance::matchProtocol->OnRecvMessageAx(id, in));
  }

  void Enter(MatchPlayerStatus home = MatchPlayerStatus::Play) {
    // The ninth inning with no score, nobody out, empty lists and two time-outs for each side. The
    // widths add up to 2 + 8 + 7 + 53 + 8 = 78 bytes, the size that the last test expects of an
    // empty Msg::MatchInfo.
    Receive(E_MATCH_INFO, Bytes(0, MatchStatus::Wait), 0, 0, Bytes(0, 0, 0, 9, 0, 0, 0), Zeros(2 + 6 + 30 + 15), 2, 2);
    Receive(E_PLAYER_STATUS, 0, Bytes(home), 0, Bytes(MatchPlayerStatus::Play));
    Receive(E_MATCH_PREPARE2THROW);
    // Drops what the client sent while entering, so that tests see only their own messages.
    wire.net.ResetSendQ();
  }

  Wire wire;
  PlayedGame game{LiveMatch(), 1};
  // This and info refer into game, so they have to be declared after it.
  GameManager& match = game.match();
  GameInfo& info = match.EditInfo();
};

TEST_F(MatchProtocolTest, ResumesAMatchInProgress) {
  // A status that arrives before the match information must not start anything.
  Receive(E_MATCH_STATUS, Bytes(MatchStatus::Intro));
  EXPECT_EQ(match.GetGameState(), StateType::None);

  // In the bottom of the eighth the home team bats, so the pitchers are taken from the away team
  // and the batter from the home team.
  int starter = match.awayTeam->pitcher()->playerID(), reliever = match.awayTeam->pitchers[6]->playerID();
  int batter = match.homeTeam->batters[4]->playerID();
  // One entry of the score: the inning, the side and the runs in two bytes. Side 0 is away and
  // side 1 is home. Side 2 is neither, so its 9 runs must not show in the 2:1 expected below.
  auto runs = [](int inning, int side, int16_t count) {
    return [=](PacketWriter& out) { out.Write(Bytes(inning, side), count); };
  };
  // Pairs name the home team first: of 70 and 12 pitches the away pitcher gets 12, and of the
  // orders 4 and 7 the home team's 4 makes batters[4] the current batter.
  Receive(E_MATCH_INFO, Bytes(0, MatchStatus::Wait), /*pitches*/ 70, 12, /*orders*/ Bytes(4, 7),
          Bytes(InningType::Bottom, 8, 2, 1, 3), int16_t{3}, runs(7, 0, 2), runs(7, 2, 9), runs(8, 1, 1),
          /*records*/ Bytes(0, 1), batter, Bytes(BatterRecord::Type::Hit2, 3, 0, 0, 0), Bytes(0, 0),
          /*changes*/ Bytes(1), 1, starter, reliever, Bytes(0, 0), Bytes(0), Zeros(30 + 15), /*time-outs*/ 1, 2);

  EXPECT_EQ(std::tuple(info.inning(), info.awayScore(), info.homeScore()), std::tuple(8, 2, 1));
  EXPECT_EQ(std::tuple(info.outCount, info.strikeCount, info.ballCount), std::tuple(2, 1, 3));
  EXPECT_EQ(match.attackTeam->curBatter()->playerID(), batter);
  EXPECT_EQ(match.attackTeam->curBatter()->recorder->GetRecord(BatterRecord::Type::Hit2), 3);
  // The team's hits are the sum of its batters' records, here the one batter with three.
  EXPECT_EQ(info.gameScore->homeRecord.hits, 3);
  EXPECT_EQ(match.defenseTeam->pitcher()->playerID(), reliever);
  EXPECT_EQ(match.defenseTeam->pitcher()->playerBase->pitchCount, 12);
  // The substitution in the message has already been made and must not be left in the list as a
  // new one.
  EXPECT_TRUE(match.awayTeam->changeList.empty());
  EXPECT_EQ(std::pair(match.homeTeam->pauseCount, match.awayTeam->pauseCount), std::pair(1, 2));
}

TEST_F(MatchProtocolTest, ARunOnAStealIsNotBattedIn) {
  Enter();
  const PlayerRecorder& batter = *match.attackTeam->curBatter()->recorder;
  int runs = 0;
  // The message gives the total score and not the runs just made, so it counts up across the rows.
  // Whether the batter is credited depends on the hitResult at that moment: a ball leaves him at
  // 0, a ground ball brings 1.
  for (auto [result, battedIn] : {std::pair(HitResult::Ball, 0), {HitResult::GroundBall, 1}}) {
    info.hitResult = result;
    Receive(E_MATCH_GAME_SCORE, Bytes(++runs, 0));
    EXPECT_EQ(info.awayScore(), runs);
    EXPECT_EQ(batter.GetRecord(BatterRecord::Type::RBI), battedIn);
  }
}

TEST_F(MatchProtocolTest, TheUsersStatusesDecideWhichPhonePlaysForAnAbsentUser) {
  using enum MatchPlayerStatus;
  Enter();
  // This phone belongs to the visitors. It also plays for the home team if that user is
  // disconnected or loading, or only watches while the visitor plays. If both only watch, the home
  // phone does it, as in the row with View twice.
  for (auto [home, away, isMain] : {std::tuple{Disconnect, Play, true},
                                    {Play, Play, false},
                                    {View, Play, true},
                                    {Play, View, false},
                                    {Loading, Play, true},
                                    {View, View, false},
                                    {Disconnect, View, true}}) {
    Receive(E_PLAYER_STATUS, 0, Bytes(home), 0, Bytes(away));
    EXPECT_EQ(MatchProtocol::isDefenseControl(), isMain) << NameOf(home) << " " << NameOf(away);
    // The visitors are at bat, so a visitor who plays controls the attack whatever the home user
    // does.
    EXPECT_EQ(MatchProtocol::isAttackControl(), isMain || away == Play);
  }
}

TEST_F(MatchProtocolTest, PlaysTheOpponentsPitchUnlessItIsImpossible) {
  Enter();
  auto receivePitch = [&](float seconds) {
    Receive(E_MATCH_THROW, 1, seconds, 0.9f, 0.5f, 140.f, 0.1f, 0.8f, 0.f, 0.3f, 0.f, false, true, false,
            Bytes(PitchRelease::Best, 4), false);
  };
  // A pitch whose time is not a number is dropped without an error, and the game goes on waiting
  // for one.
  receivePitch(NAN);
  EXPECT_EQ(match.GetGameState(), StateType::PitchAndSteal);
  EXPECT_THAT(game.log.errors, testing::IsEmpty());

  Receive(E_MATCH_PREPARE2THROW_PITCHER_COMPLETE);
  EXPECT_EQ(wire.TakeBytes(N_MATCH_PREPARE2THROW_BATTER_COMPLETE).size(), 15u);
  // The user orders an intentional walk, but the server already has the pitch.
  info.SetBallCount(1);
  match.gameInterface.OnBallsThrow();
  EXPECT_EQ(info.ballCount, 3);
  // Gives the pitch a runner on second, to whom the steal delay of 0.3 can apply.
  match.playerMgr.CreateRunner(E_PLAYER_POSITION::ePP_RUNNER_2B, match.attackTeam->batters[8]->matchId());
  receivePitch(0.6f);
  // The server's pitch wins over the order: the count, which the walk had raised to 3, is back at
  // 1.
  EXPECT_EQ(std::pair(info.hitResult, info.ballCount), std::pair(HitResult::None, 1));
  EXPECT_EQ(match.GetGameState(), StateType::ThrowStart);
  EXPECT_EQ(std::tuple(info.pitch.ballSpeed, info.pitch.pitchPos.y, info.pitch.pitchRelease,
                       info.stealInfo.stealDelayTime2Bto3B),
            std::tuple(0.6f, 0.8f, PitchRelease::Best, 0.3f));
}

TEST_F(MatchProtocolTest, TheComputerPitchesSoonAndReplacesAnIdleUserAfterTheTurn) {
  Enter(MatchPlayerStatus::Disconnect);
  ASSERT_TRUE(game.PlayUntil([&] { return !wire.Sent().empty(); }));
  // The clock runs down from 15 seconds, so 13.5 left means that the computer was ready after 1.5
  // seconds.
  EXPECT_NEAR(info.timeLeft.pitchAndStealTime, 15 - 1.5, 0.1);
  EXPECT_THAT(wire.Sent(),
              ElementsAre("N_MATCH_PREPARE2THROW_PITCHER_COMPLETE", "N_MATCH_PREPARE2THROW_BATTER_COMPLETE"));

  // Frames are counted at 60 to the second.
  auto wait = [&](int seconds) {
    for (int frame = 0; frame < seconds * 60; ++frame) game.Frame();
  };
  // The user is not idle while they can only wait for the server.
  wait(46);
  EXPECT_EQ(wire.Sent().size(), 2u);
  EXPECT_NE(match.gameModule.nextModuleType, PlayModuleType::NetworkView);

  Receive(E_PLAYER_STATUS, 0, Bytes(MatchPlayerStatus::Play), 0, Bytes(MatchPlayerStatus::Play));
  // Now each new request leaves the user with something to do. Four of them, ignored for 15
  // seconds each, make a minute of idleness.
  for (int pitch = 0; pitch < 4; ++pitch) {
    Receive(E_MATCH_PREPARE2THROW);
    wait(15);
  }
  // The change is only noted here; the current module stays until the turn is over.
  EXPECT_EQ(match.curModuleType(), PlayModuleType::Network);
  EXPECT_EQ(match.gameModule.nextModuleType, PlayModuleType::NetworkView);
}

TEST_F(MatchProtocolTest, TheFieldingPlanLeavesOutAFielderWhoHasLeftTheField) {
  Enter();
  // The last fielder is taken because his action is also the last in the plan.
  DefenseAI& fielder = *match.defenseAIMgr.Fielders().back();
  // He keeps this action after losing his role, so the plan has to drop it by looking at the role.
  fielder.SetAction(DEFENSE_ACTION::eDR_JUST_LOOK_THE_BALL);
  fielder.m_Player->playerRole = E_PLAYER_POSITION::ePP_NONE;
  Msg::FieldingPlan plan = PlanOf(match.defenseAIMgr);
  EXPECT_EQ(plan.FumblePlayer, E_PLAYER_POSITION::ePP_NONE);
  EXPECT_EQ(plan.actions.back(), DEFENSE_ACTION::eDR_NONE);
}

TEST_F(MatchProtocolTest, TheNumberOfTimeOutsNeverRises) {
  Enter();
  // The rows build on each other, starting from the 2 set by Enter. A 5 from the server must not
  // raise the number, which comes out as 1, and -3 must not take it below 0.
  for (auto [told, left] : {std::pair{2, 2}, {5, 1}, {-3, 0}}) {
    Receive(E_MATCH_PAUSE, true, false, told, 2);
    EXPECT_EQ(match.homeTeam->pauseCount, left);
  }
  // The home team asked for the time-out, so on this phone it is the other side's pause.
  EXPECT_EQ(std::tuple(match.GetGameState(), info.isMyPause, info.isOtherPause),
            std::tuple(StateType::Pause, false, true));
}

TEST(LiveBodiesTest, MessageFieldsLieWhereThePeersExpectThem) {
  using enum E_PLAYER_POSITION;
  auto bytesOf = [](auto body) { return BodyBytes(Msg::Written(body)); };
  // Nearly every field has its own value, so that two swapped fields show up in the bytes.
  Msg::Swing swing{{{1, 2, 3}, 4, 5, 6, true, 12, 13}, {7, 8}, SwingType::Power, 9, 10, 11, HitResult::FlyOut};
  swing.plan = {HITBALL_CATCH_TYPE(4), {ePP_LF, DEFENSE_ACTION(39), 14}, {ePP_SS, DEFENSE_ACTION(6), 15}, ePP_2B};
  swing.plan.actions[0] = DEFENSE_ACTION(1);
  swing.plan.reachTimes[8] = 16;
  // The zeros cover the other eight actions of one byte and the first eight times of four bytes,
  // so 16 lands in the ninth. The true, 12 and 13 belong to the first part of the struct but are
  // sent last.
  EXPECT_EQ(bytesOf(swing), BodyBytes(1.f, 2.f, 3.f, 4.f, 5.f, 6.f, 7.f, 8.f, Bytes(2), 9.f, Bytes(10, 11, 6, 4, 7, 39),
                                      14.f, Bytes(6, 6), 15.f, Bytes(4, 1), Zeros(8 + 8 * 4), 16.f, true, 12.f, 13.f));

  ThrowOrder order{ePP_SS, ePP_1B, DEFENSE_ACTION_BASE::Base1, {1, 2, 3}, 4, 5, 6, 7, MOVE_CATCH_TYPE::Tag, true};
  // The wire order differs from that of the struct: 5 comes after 6, 7 and the catch type.
  EXPECT_EQ(bytesOf(Msg::DefenderThrow{order}),
            BodyBytes(Bytes(6, 3, 1), 1.f, 2.f, 3.f, 4.f, 6.f, 7.f, Bytes(2, 0), 5.f, true));
  // Errors go out before balls, so 1, 2, 4 in the struct becomes 1, 4, 2. The empty second record
  // takes six bytes.
  EXPECT_EQ(bytesOf(Msg::InningChange{3, true, {.hits = 1, .balls = 2, .errors = 4}, {}, {5, 6}}),
            BodyBytes(Bytes(3, 1, 0), uint16_t{1}, uint16_t{4}, uint16_t{2}, Zeros(6), Bytes(5, 6)));
  EXPECT_EQ(bytesOf(Msg::MatchInfo{}).size(), 78u);
}

}  // namespace
