#include "app/helpers/Lists.h"
#include "cards/CardManager.h"
#include "cards/records/PlayerRecRank.h"
#include "engine/services/Preferences.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "match/core/loading/GameLoader.h"
#include "match/simulation/AISimulationDataTBL.h"
#include "modes/season/SeasonModeInfo.h"
#include "modes/season/SeasonTexts.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/schedule/MatchUtility.h"
#include "modes/season/tables/SeasonPostSeasonTBL.h"
#include "modes/teams/TeamFactory.h"
#include "tests/support/GameTest.h"
#include "tests/support/Tables.h"
#include "tests/support/season/TestSeason.h"

using namespace Season;
using enum SeasonSeries;

namespace {

class SeasonCourse : public GameTest {
 protected:
  SeasonCourse() { Random::Seed(3); }

  /// Checks what must add up after every round of the pennant race.
  void ExpectSoundBooks() {
    std::map<int, OtherRecord> recount;
    int runs = 0, played = 0;
    for (const auto& game : season->pennantRace.matchSchedule.matchInfos) {
      if (!game->isMatchEnd) continue;
      recount[game->homeTeamID].Result(game->homeTeamScore - game->awayTeamScore);
      recount[game->awayTeamID].Result(game->awayTeamScore - game->homeTeamScore);
      runs += game->homeTeamScore + game->awayTeamScore;
      ++played;
    }
    TeamTotalRecord league(0, 0);
    int winsOverOthers = 0;
    for (const auto& team : season->teamMgr.teams) {
      EXPECT_EQ(team->rankInfo->winCount, recount[team->teamID].winCount);
      EXPECT_EQ(team->rankInfo->loseCount, recount[team->teamID].loseCount);
      EXPECT_EQ(team->gameCount, recount[team->teamID].gameCount());
      winsOverOthers += team->recordInfo.otherRecord.winCount;
      league.Add(team->recordInfo);
    }
    const Team& user = *season->userTeam();
    EXPECT_EQ(winsOverOthers, user.rankInfo->winCount);
    EXPECT_EQ(user.totalResult->winCount, user.rankInfo->winCount);
    EXPECT_EQ(user.totalRecord->batterRecords.record, user.recordInfo.GetTeamBatterRecord().record);
    EXPECT_EQ(user.recordInfo.totalRecord->pitcherRecords.record, user.recordInfo.GetTeamPitcherRecord().record);
    EXPECT_EQ(league.batterRecords.GetRecord(BatterRecord::Type::Runs), runs);
    EXPECT_EQ(league.batterRecords.HIT(), league.pitcherRecords.GetRecord(PitcherRecord::Type::PHit));
    EXPECT_EQ(league.pitcherRecords.GetRecord(PitcherRecord::Type::Win), played);
  }

  TestSeason season;
  Match::DataManager& setUp = *season->matchDataMgr;
};

TEST_F(SeasonCourse, AWholeSeasonAddsUpAndEndsWithOneChampion) {
  int daysOfRest = 0;
  while (season->seriesType() == SeasonSeries::PennantRace) {
    daysOfRest += !season->GetUserMatchPlay() && !season->isPlayHRDerby();
    season.PlayGame(TestSeason::Wins);
    ExpectSoundBooks();
    season.MoveOn();
  }
  EXPECT_EQ(daysOfRest, 2);
  EXPECT_EQ(season->userTeam()->rankInfo->winContinue, 18);
  EXPECT_EQ(Count(season->leaders.playerAwardMgr.GatherAwardPlayers()), 14);
  EXPECT_EQ(season->rewardInfo.expectedRewardInfo.teamRanking.currValue, 1);

  auto lines = season->userTeam()->recordInfo.GetTeamBatterRecord().record;
  season.PlayUntil(SeriesResult, TestSeason::Wins);
  EXPECT_EQ(season->userTeam()->recordInfo.GetTeamBatterRecord().record, lines);
  EXPECT_EQ(season->userTeam()->rankInfo->gameCount(), 18);
  ASSERT_EQ(Count(season->postSeason.schedules), 7);
  for (const auto& series : season->postSeason.schedules) {
    EXPECT_EQ(series->winTeam()->gamePoint(), series->maxWinCount);
    EXPECT_EQ(series->winTeam()->loseCount, series->loseTeam()->winCount);
    EXPECT_LT(series->loseTeam()->gamePoint(), series->maxWinCount);
  }
  EXPECT_EQ(season->postSeason.GetTeamIDByResult(PostSeason_S, 1, true), season->userTeamID());
  EXPECT_EQ(season->leaders.playerAwardMgr.GetPlayerAwardInfo(PlayerAwardType::Series_MVP)->teamID(),
            season->userTeamID());
}

TEST_F(SeasonCourse, ARoundCountsOnlyOnceAndOnlyWhenAllItsGamesAreOver) {
  EXPECT_FALSE(season->ApplyRoundFinish(true, true)) << "the user's game has not been played";
  season->ApplyMatchStart();
  Utility::ApplySimulation(season->matchDataMgr);
  setUp.setInfo.gameNo += 100;
  EXPECT_FALSE(season->ApplyMatchResult()) << "a game of another round";
  setUp.setInfo.gameNo -= 100;
  EXPECT_TRUE(season->ApplyMatchResult());
  EXPECT_TRUE(season->GetMatchPlaying()->mvpRecord && season->GetUserMatchPlay()->homeTeam);
  EXPECT_FALSE(season->ApplyRoundResult());
  EXPECT_EQ(season->userTeam()->gameCount, 0);

  AISimulationDataTBL::SetSimulType(AISimulationType::Versus);
  EXPECT_TRUE(season->ApplyRoundFinish(false, false) && season->ApplyRoundResult());
  EXPECT_EQ(AISimulationDataTBL::simulType, AISimulationType::Season);
  EXPECT_FALSE(season->ApplyRoundResult());
  ExpectSoundBooks();
  auto count = [&](int league) { return Count(season->GetMatchPlaying()->GatherAIPlayerRecords(league).batters); };
  EXPECT_EQ(count(1) + count(2), count(0));
  EXPECT_GE(count(0), 4 * 18);

  season->Reset(SeasonSeries::PennantRace, 99, SeasonMatchStatus::Waiting);
  EXPECT_FALSE(season->ApplyNextRound() || season->ApplyRoundFinish(false, true)) << "a round without games";
}

TEST_F(SeasonCourse, StartingAgainReplacesTheSeason) {
  season.isScoresOnly = true;
  season.PlayRounds(2);
  EXPECT_TRUE(season->isLoaded());
  season->Start(2026, 1, 901, false);
  season->OnStatus(SeasonStatus::Load_MyRecord);
  EXPECT_TRUE(season->isValid() && !season->isLoaded());
  EXPECT_EQ(season->teamMgr.teamCount(), 10);
  EXPECT_EQ(season->teamRanking.GetRanking(1, 1)->teamCount(), 5);
  EXPECT_EQ(season->userTeam()->gameCount, 0);

  season->Start(2026, 1, 907, false);
  season->Reset(SeasonSeries::PennantRace, 0, SeasonMatchStatus::Waiting);
  EXPECT_FALSE(season->teamMgr.FindTeam(907));
  auto own = Those(season->pennantRace.matchSchedule.matchInfos, [](const auto& game) { return game->isUserMatch; });
  ASSERT_EQ(Count(own), 18);
  EXPECT_TRUE(own.back()->userMatchNo == 18 && own.back()->HasTeam(901));
  EXPECT_EQ(season->ConvertToSeasonTeamID(901), 907);
}

TEST_F(SeasonCourse, TheDerbyAndThenTheAllStarGameComeBeforeTheGamesOfTheRound) {
  season.isScoresOnly = true;
  season.PlayUntilDerby();
  int round = season->roundNumber(), games = season->userTeam()->gameCount;
  EXPECT_EQ(Utility::GetSeasonHomerunDerbyRoundIndex(), round);
  EXPECT_FALSE(season->isPlayAllStar());
  season->SetHRDerby(1);
  EXPECT_TRUE(season->isPlayAllStar());
  EXPECT_FALSE(season->GetUserMatchPlay());

  season->events.userAllStarTeamID = 997;
  EXPECT_EQ(season->GetMatchPlayNo(), round * 100 + 1);
  EXPECT_TRUE(season->IsUserTeam(997));
  season->GetUserMatchPlay()->matchResult.gameScore = MakePtr<Match::GameScore>();
  EXPECT_TRUE(season->ApplyRoundResult());
  EXPECT_EQ(season->userTeam()->gameCount, games);

  season->SetAllStar(1);
  season->ApplyNextRound();
  EXPECT_FALSE(season->IsUserTeam(997) || season->isPlayAllStar());
  EXPECT_EQ(Count(season->GetMatchPlaying()->roundMatches), 5);
}

TEST_F(SeasonCourse, AGameBeginsWithAnOpponentOfTheSeasonsLevelAndTheStatisticsSoFar) {
  season.PlayRounds(2);
  season->ApplyMatchStart();
  Ptr<Match::TeamInfo> user = setUp.userTeamInfo(), other = setUp.teamMgr->GetAITeam();
  EXPECT_EQ(user->starter, 2);
  EXPECT_EQ(other->players[0]->playerEnchant, Utility::GetSeasonDifficultStrength(2).enchant);
  EXPECT_EQ(other->players[0]->playStyle, Utility::GetSeasonTeamPlayStyle(other->teamID));
  EXPECT_NE(other->players[0]->playStyle, Utility::GetSeasonTeamPlayStyle(user->teamID));
  EXPECT_EQ(setUp.gameModeInfo->modeString(), "2026 Regular season, Day 3");

  EXPECT_TRUE(Utility::BuildUserStreakRecords(setUp));
  for (auto side : {Match::FieldType::Away, Match::FieldType::Home})
    EXPECT_TRUE(Utility::BuildSeasonPlayerRecords(setUp, side) && Utility::BuildPlayerRecRankInfo(setUp, side, 5));
  const auto& own =
      user->fieldType == Match::FieldType::Home ? setUp.gameLoader->homeTeamInfo : setUp.gameLoader->awayTeamInfo;
  EXPECT_GE(Count(own.seasonRecords), 11);
  EXPECT_FALSE(own.streakRecords->empty());
  EXPECT_EQ(setUp.playType, Match::PlayType::View);

  const TopRankerInfo leader = *season->playerRecRanking()->GetTopPlayer(UnitEnum::PlayerRecord::B_HIT, true);
  EXPECT_EQ(PlayerRecRank{Utility::GetPlayerRecRankInfo(1, leader.uniqueID(), 5)}.GetRanking(leader.recType), 1);
  EXPECT_EQ(Utility::GetPlayerRecRankInfo(1, leader.uniqueID(), 0), 0);
}

TEST_F(SeasonCourse, ARandomScoreIsNeverATie) {
  std::set<int> winningRuns;
  season->ApplyMatchStart();
  for (int draw = 0; draw < 200; ++draw) {
    Utility::ApplySimulationEx(season->matchDataMgr, true);
    const Match::GameResult& result = *setUp.gameResult;
    ASSERT_NE(result.awayScore(), result.homeScore());
    EXPECT_EQ(result.gameScore->inningType == Match::InningType::Bottom, result.awayDeltaScore() > 0);
    EXPECT_EQ(result.awayPitcherUID(), setUp.teamMgr->awayTeam()->startPitcher()->playerID());
    winningRuns.insert(std::max(result.awayScore(), result.homeScore()));
  }
  EXPECT_THAT(winningRuns, testing::ElementsAre(4, 5, 6, 7));
}

TEST_F(SeasonCourse, AWinnerKeepsItsSeedAndATiedGameLengthensASeries) {
  season.isScoresOnly = true;
  season.PlayUntil(PostSeason_C, TestSeason::Wins);
  PostSeason& bracket = season->postSeason;
  EXPECT_FALSE(season->GetUserMatchPlay() || bracket.IsSeriesEnable(PostSeason_B)) << "the league's best waits";
  EXPECT_FALSE(season->ApplyNextSeries(PostSeason_B)) << "nobody has won yet";
  ASSERT_TRUE(season->ApplyPostSeason());
  EXPECT_EQ(Count(bracket.schedules), 7);

  PostSeasonSchedule& series = *bracket.FindScheduleByMatchNo(PostSeason_C, 1);
  series.matchSchedule.At(0)->Result(2, 2);
  series.RefreshSeries(season->teamMgr);
  EXPECT_TRUE(!series.isSeriesEnding() && series.secondTeam.drawCount == 1);
  series.matchSchedule.At(1)->Result(3, 2);
  series.RefreshSeries(season->teamMgr);
  EXPECT_EQ(series.winTeamSeedNo(), 7);
  season->ApplyNextRound();

  season.PlayRounds(1);
  ASSERT_EQ(season->seriesType(), PostSeason_B);
  EXPECT_TRUE(bracket.FindScheduleByMatchNo(PostSeason_B, 1)->matchSchedule.At(2)->HasTeam(series.winTeamID()));
  EXPECT_EQ(season->GetSeasonModeValue(PostSeason_B, series.winTeamID()), 0);
  EXPECT_EQ(season->GetSeasonModeValue(PostSeason_B, series.loseTeamID()), -1);

  season.PlayUntil(PostSeason_A);
  season.PlayRounds(2, TestSeason::Loses);
  EXPECT_EQ(Utility::GetPostSeasonMatchData(PostSeason_A)->emblemName, "series_a");
  season->UpdateLobby({.btLevel = 7, .btWin = 9, .isEvent = 1});
  const SeasonLobbyInfo& lobby = season->lobbyInfo;
  EXPECT_EQ(std::tuple(lobby.series(), lobby.btLevel, lobby.btRound, lobby.btWin, lobby.btLose, lobby.isEvent),
            std::tuple(PostSeason_A, 2, 2, 0, 2, 1));
}

TEST_F(SeasonCourse, ThePlaySettingsOutlastARestart) {
  season->RegLoad();
  EXPECT_EQ(std::tuple(season->settings.playType(), season->settings.quickCount(), season->settings.autoPlayCount()),
            std::tuple(Match::PlayType::View, 100, 0));
  season->Next(SeasonSeries::PennantRace, 1, true);
  EXPECT_EQ(season->settings.playCount(), 0);
  season->Start(2026, 1, 901, true);
  season->Next(SeasonSeries::PennantRace, 1, true);
  season->settings.ApplyPlayType(Match::PlayType::Relay, Match::PlayPart::Attack, true);
  season->settings.ApplyQuickCount(5);
  season->settings.ApplyQuickCount(0);
  season->settings.ApplyPlayRoster(2);

  season->Initialize();
  season->RegLoad();
  EXPECT_EQ(std::tuple(setUp.playCount, season->settings.autoPlayCount(), setUp.playStyle()),
            std::tuple(2, 5, Match::PlayPart::Attack));
  EXPECT_TRUE(season->isQuickPlay());
  EXPECT_EQ(season->settings.playRoster(), 1) << "the user has no second roster";
  Preferences::DeleteAll();
}

TEST_F(SeasonCourse, AResultNamesTheLastSeriesThatTheUserWonOrReached) {
  const std::pair<int, const char*> names[] = {{1, ""},
                                               {2, "Reached the Sunset League Wild Card"},
                                               {3, "Reached the Sunset League Semifinal"},
                                               {4, "Reached the Sunset League Final"},
                                               {5, "Sunset League Final winners"},
                                               {6, "Champions' Series winners"}};
  for (auto [rank, name] : names) EXPECT_EQ(Season::App::Utility::GetPostSeasonSeriseResultName(rank, 2), name);
}

}  // namespace
