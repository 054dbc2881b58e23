/*
 * Takes a match from received data into play or straight into a result. A scheduled league game
 * supplies two teams; the tests describe them in the server's structures, apply a DataLoader or
 * GameLoader to the set-up, and then let PlayedGame run it or read the result. The loader has to
 * be applied before PlayedGame is created, which starts from the set-up it is given. The last test
 * reads packet sections without any match.
 */
#include "cards/PlayerBase.h"
#include "cards/records/TeamRecord.h"
#include "match/actors/PlayerManager.h"
#include "match/core/Team.h"
#include "match/core/TeamManager.h"
#include "match/core/loading/DataLoader.h"
#include "match/core/loading/GameLoader.h"
#include "match/core/loading/TeamSections.h"
#include "net/PacketRead.h"
#include "net/PacketWriter.h"
#include "tests/support/GameTest.h"
#include "tests/support/match/LeagueGame.h"
#include "tests/support/match/PlayedGame.h"

using namespace Match;

namespace {

class GameLoaderTest : public GameTest {
 protected:
  /// Describes the cards of a team as a server would.
  static std::vector<xPlayerData> Describe(const TeamInfo& team) {
    std::vector<xPlayerData> players;
    for (const auto& card : team.cards()) {
      players.push_back({.playerID = card->playerID(),
                         .batter_pos = uint8_t(card->batterPosition),
                         .batter_idx = uint8_t(card->batterIndex),
                         .pitcher_pos = uint8_t(card->pitcherPosition),
                         .pitcher_idx = uint8_t(card->pitcherIndex)});
    }
    return players;
  }
  // Slots are looked up in the fixture's own team copies, not in the running match, where a
  // substitution may have put another man in the slot.
  MatchId HomeBatter(int slot) const { return {home.GetLineupBatter(slot)->playerID()}; }
  MatchId AwayPitcher(int slot) const { return {away.GetLineupPitcher(slot)->playerID()}; }

  /// The bottom of the ninth, 3:2, with a pinch runner on second. The visitors have changed their pitcher.
  Ptr<GameLoader> LateInTheGame() const {
    auto saved = MakePtr<GameLoader>();
    saved->isContinue = true;
    saved->playInning = 9, saved->playInningType = InningType::Bottom, saved->outCount = 2;
    // Pairs of inning and runs: 3 + 0 here and 2 in the fourth for the home team make the 3:2.
    saved->awayTeamInfo = {.inningScore = {{1, 3}, {2, 0}}, .pitchCount = 7, .players = Describe(away)};
    // The man who comes in stands before the one he replaces.
    saved->awayTeamInfo.changeDatas = {{1, AwayPitcher(5), AwayPitcher(0)}};
    saved->homeTeamInfo = {.inningScore = {{4, 2}}, .batterIndex = 4, .players = Describe(home)};
    saved->homeTeamInfo.changeDatas = {{2, HomeBatter(9), HomeBatter(3)}};
    // The entry with type number 99 must leave the two hits expected below untouched.
    saved->homeTeamInfo.batterRecords = {{HomeBatter(3).id, ToInt(BatterRecord::Type::Hit2), 2},
                                         {HomeBatter(3).id, 99, 1}};
    // Index 1 is second base. The runner stays charged to the starter, not to the reliever now on
    // the mound.
    saved->runners[1] = {HomeBatter(9), AwayPitcher(0)};
    return saved;
  }

  // Must stand before the two copies, which are initialised from it: members are initialised in
  // declaration order.
  Ptr<DataManager> setUp = LeagueGame::Scheduled(0);
  TeamInfo away = *setUp->teamMgr->awayTeam(), home = *setUp->teamMgr->homeTeam();
};

TEST_F(GameLoaderTest, AMatchFromTheServerCanBePlayedUnlessAStartingPitcherIsUnknown) {
  DataLoader loader{.awayTeamData = {.userID = 1, .teamID = away.teamID, .players = Describe(away)},
                    .homeTeamData = {.userID = 2, .teamID = home.teamID, .players = Describe(home)}};
  // Three innings are the last three of nine, so play opens in the seventh: 9 - 3 + 1 = 7.
  loader.rules.gameInning = 3;
  loader.rules.stadiumID = setUp->setInfo.stadiumID;
  ASSERT_TRUE(loader.ApplyMatchData(*setUp));
  EXPECT_EQ(setUp->teamMgr->homeTeam()->uniformID(), home.uniformID());
  EXPECT_FALSE(setUp->teamMgr->homeTeam()->teamName.empty());
  {
    PlayedGame game(setUp, 1);
    ASSERT_TRUE(game.PlayUntil(StateType::ThrowStart)) << game.trouble;
    EXPECT_EQ(game.match().gameInfo.inning(), 7);
  }
  // The comparison is evaluated first and multiplies as 0 or 1: cards with pitcher index 0 lose
  // their id, the others keep it.
  for (xPlayerData& player : loader.homeTeamData.players) player.playerID *= player.pitcher_idx != 0;
  Log::Capture log;
  EXPECT_FALSE(loader.ApplyMatchData(*setUp));
  EXPECT_TRUE(log.Has("starter(0)"));
}

TEST_F(GameLoaderTest, AMatchGoesOnWhereItWasLeft) {
  setUp->ApplyGameLoader(LateInTheGame());
  PlayedGame game(setUp, 1);
  ASSERT_TRUE(game.PlayUntil([&] { return game.match().GetGameState() != StateType::None; })) << game.trouble;
  GameManager& match = game.match();
  EXPECT_EQ(match.GetGameState(), StateType::BatterAdmission);
  EXPECT_EQ(std::tuple(match.gameInfo.awayScore(), match.gameInfo.homeScore(), match.gameInfo.outCount),
            std::tuple(3, 2, 2));
  EXPECT_EQ(match.gameInfo.gameScore->homeRecord.hits, 2);
  EXPECT_EQ(match.defenseTeam->pitcher()->matchId(), AwayPitcher(5));
  Ref<Player> runner = match.playerMgr.GetPlayer(E_PLAYER_POSITION::ePP_RUNNER_2B);
  EXPECT_EQ(runner->matchId(), HomeBatter(9));
  EXPECT_EQ(runner->recorder->opponentPitcher->matchId(), AwayPitcher(0));
  EXPECT_TRUE(game.PlayToEnd()) << game.trouble;
}

TEST_F(GameLoaderTest, AnImpossibleStateStartsNoMatch) {
  std::function<void(GameLoader&)> faults[] = {
      [](GameLoader& saved) { saved.outCount = 4; },
      [](GameLoader& saved) { saved.playInningType = InningType(7); },
      [](GameLoader& saved) { saved.runners[0] = saved.runners[1]; },
      [](GameLoader& saved) { saved.runners[2].runner.id = 987654; },
  };
  for (auto& spoil : faults) {
    // A fresh state for each fault, so that an earlier one cannot cause the refusal.
    setUp->ApplyGameLoader(LateInTheGame());
    spoil(*setUp->gameLoader);
    // The temporary match lives until the end of the full expression, so its log can still be
    // read.
    EXPECT_TRUE(PlayedGame(setUp, 1).log.Has("cannot be resumed"));
  }
}

TEST_F(GameLoaderTest, AFinishedGameBecomesItsResult) {
  Ptr<GameLoader> saved = LateInTheGame();
  EXPECT_FALSE(saved->IsGameEnd());
  // A third out with the home team behind 2:3 in the bottom of the ninth ends the game; with two
  // outs it was still open.
  saved->outCount = 3;
  ASSERT_TRUE(saved->IsGameEnd());
  saved->ApplyMatchResult(*setUp);
  const GameResult& result = *setUp->gameResult;
  EXPECT_EQ(result.awayDeltaScore(), 1);
  EXPECT_EQ(result.gameScore->homeRecord.hits, 2);
  const auto& batters = result.homeTeamRecord->batterRecords;
  // Nine starters and the pinch runner, who is listed right behind batter 3, the man he replaced.
  ASSERT_EQ(Count(batters), 10);
  EXPECT_EQ(std::pair(batters[4]->subID, int{batters[4]->order}), std::pair(HomeBatter(9).id, 2));
}

TEST(TeamSectionsTest, EntriesForUnknownPlayersOrSlotsAreReadAndIgnored) {
  Net::GProtocol::MyPlayerList players(2);
  players[0].xplayerData.uniqueID = 1, players[1].xplayerData.uniqueID = 2;
  PacketWriter out;
  out.Write(uint8_t{11});
  // Player 1 is sent nine pitches but the last one kept is number 8, so the ninth finds no slot.
  // Id 77 belongs to nobody, and the eleventh entry must still reach player 2.
  for (int entry = 0; entry < 11; ++entry) {
    out.Write(entry < 9 ? 1 : entry == 9 ? 77 : 2, uint8_t(entry + 1), int16_t{1}, int16_t{2}, int16_t{3}, int16_t{4});
  }
  out.Write(uint8_t{2}, 1, uint8_t{200}, uint8_t{5}, 2, uint8_t{6}, uint8_t{80});
  PacketRead in(out.body());
  Net::GProtocol::OnRead_MyPlayer_PITCHINGTYPE(in, players);
  Net::GProtocol::OnRead_MyPlayer_POSITIONCOMPETENCE(in, players);
  // Nothing left over shows that ignored entries were consumed in full; otherwise the ones after
  // them would be misread.
  EXPECT_EQ(in.remaining(), 0);
  EXPECT_EQ(players[0].pitchGrowStat.back().pitchID, 8);
  EXPECT_EQ(players[1].pitchGrowStat[0], (PlayerPitchStat{11, {1, 2, 3, 4}}));
  EXPECT_EQ(players[1].positionGrowStat[6].positionGrowStat, 80);
  // The packet is used up, so reading one more section must throw instead of returning made-up
  // values.
  EXPECT_THROW(Net::GProtocol::OnRead_A_STAFF_INFO(in), GameError);
}

}  // namespace
