#include "tests/support/season/TestSeason.h"

#include "cards/CardManager.h"
#include "cards/rosters/RosterManager.h"
#include "league/tables/SeasonSettingDifficultTBL.h"
#include "match/core/DataManager.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/schedule/MatchUtility.h"
#include "modes/season/tables/SeasonSpecTBL.h"
#include "tests/support/Tables.h"
#include "tests/support/match/Teams.h"
#include "user/UserBase.h"

using enum SeasonSeries;

namespace {

constexpr int kSquad = 28, kQualifiers = 4;

void Require(bool hasWorked, std::string_view step) {
  if (!hasWorked) throw GameError(Format("{0} failed in {1} {2}", step, season().seriesType(), season().roundNumber()));
}

void GiveSquad(int clubNo) {
  CardManager& cards = CardManager::Inst();
  cards.Initialize(100);
  for (int place = 1; place <= kSquad; ++place) cards.BuildCard(place, clubNo * 1000 + place, 1, 0);
  RosterManager::Inst().Destroy();
  Ptr<Roster> roster = RosterManager::Inst().BuildRoster(1);
  for (bool isWithDH : {false, true}) {
    Ptr<Match::TeamInfo> club = TestTeams::Club(clubNo, Match::FieldType::Home, 0, isWithDH);
    for (const auto& card : club->players)
      roster->ApplyLineup(card->slotIndex(), card->position(), cards.FindCard2CardID(card->playerID()), isWithDH);
  }
  roster->ApplyLineup(8, PlayerPosition::DH, nullptr, false);
}

void Open(SeasonSeries stage, int roundIndex) {
  season().Reset(stage, roundIndex, SeasonMatchStatus::Waiting);
  Require(season().ApplyNextRound(), "opening the round");
  season().OnStatus(SeasonStatus::Playing);
  season().RefreshAwardPlayers(false);
}

}  // namespace

TestSeason::TestSeason(int level, int clubNo) : formerClubNo_(UserBase::Inst().TeamNo()) {
  LoadTables();
  Config::project = Config::ProjectType::QSL;
  Config::gameMaxInning = 255;
  UserBase::Inst().SetTeamNo(clubNo);
  GiveSquad(clubNo);
  season().Initialize(Season::Config_QSL);
  season().Start(SeasonSpecTBL::GetData(level)->year, level, Season::Utility::userTeamID(), false);
  season().teamRanking.ApplyRanking();
  season().userTeam()->totalRecord = MakePtr<TeamTotalRecord>(season().userTeamID(), season().userTeamID());
  season().userTeam()->totalResult = MakePtr<Season::OtherRecord>();
  Open(PennantRace, 0);
}

TestSeason::~TestSeason() {
  season().Initialize();
  RosterManager::Inst().Destroy();
  CardManager::Inst().Destroy();
  UserBase::Inst().SetTeamNo(formerClubNo_);
  Config::project = formerProject_;
  Config::gameMaxInning = formerMaxInning_;
}

void TestSeason::PlayUserGame(Luck luck) {
  const Ptr<Match::DataManager>& setUp = season().matchDataMgr;
  bool isHome = season().GetUserMatchPlay()->homeTeamID() == season().userTeamID(), hasWon;
  do {
    Require(season().ApplyMatchStart(), "setting up the user's game");
    Season::Utility::ApplySimulationEx(setUp, isScoresOnly);
    hasWon = isHome == (setUp->gameResult->homeDeltaScore() > 0);
  } while (luck != Fair && hasWon != (luck == Wins));
}

void TestSeason::PlayGame(Luck luck) {
  if (const Season::MatchPlaying& round = *season().GetMatchPlaying(); round.GetHRDerby() || round.GetAllStar()) {
    season().SetHRDerby(round.GetHRDerby());
    season().SetAllStar(round.GetAllStar());
    season().ApplyNextRound();
  }
  bool plays = static_cast<bool>(season().GetUserMatchPlay());
  if (plays) PlayUserGame(luck);
  Require(season().ApplyRoundFinish(plays, isScoresOnly) && season().ApplyRoundResult(), "finishing the round");
  season().OnStatus(SeasonStatus::MatchResult);

  SeasonSeries stage = season().seriesType();
  bool isOver = stage == PennantRace ? season().roundNumber() == season().pennantRace.maxRoundNumber()
                                     : season().postSeason.IsSeriesEnding(stage);
  season().Next(isOver ? SeasonSeries{ToInt(stage) + 1} : stage, isOver ? 0 : season().roundNumber(), false);
}

void TestSeason::MoveOn() {
  const SeasonInfo& info = season().seasonInfo;
  if (info.nextSeriesType == info.seriesType) return Open(info.seriesType, info.nextRoundIndex);
  Enter(info.nextSeriesType);
}

void TestSeason::Enter(SeasonSeries stage) {
  season().Reset(stage, 0, SeasonMatchStatus::Waiting);
  if (stage == PennantResult) return EndPennantRace();
  if (stage == SeriesResult) return EndPostSeason();
  if (!IsPostSeasonSeries(stage)) return season().OnStatus(SeasonStatus::Result);
  if (stage == PostSeason_C) SeedTeams();
  Require(stage == PostSeason_C ? season().ApplyPostSeason() : season().ApplyNextSeries(stage), "filling the bracket");
  Open(stage, 0);
}

void TestSeason::EndPennantRace() {
  season().teamRanking.ApplyUniqueRank();
  int rank = season().userTeam()->ranking();
  season().Result(0, rank,
                  SeasonSettingDifficultTBL::GetData(season().seasonLevel())->isHasPostSeason && rank <= kQualifiers);
  season().RefreshAwardPlayers(true);
  season().OnStatus(SeasonStatus::Playing);
}

void TestSeason::SeedTeams() {
  for (const auto& team : season().teamMgr.teams)
    team->seedNo = team->ranking() <= kQualifiers ? 2 * (team->ranking() - 1) + team->league() : 0;
}

void TestSeason::EndPostSeason() {
  int champion = season().postSeason.GetTeamIDByResult(PostSeason_S, 1, true);
  for (SeasonSeries stage : {PostSeason_C, PostSeason_B, PostSeason_A, PostSeason_S}) {
    if (season().postSeason.FindScheduleByUserMatch(stage))
      season().Result(ToInt(stage) + season().IsUserTeam(champion));
  }
  season().leaders.playerAwardMgr.ApplyFinalSerisMVP(season().teamMgr.FindTeam(champion).get());
  season().OnStatus(SeasonStatus::Result);
}

void TestSeason::PlayRounds(int count, Luck luck) {
  for (; count > 0; --count) {
    PlayGame(luck);
    MoveOn();
  }
}

void TestSeason::PlayUntil(SeasonSeries stage, Luck luck) {
  while (season().seriesType() < stage) {
    if (season().seriesType() == PennantRace || season().isPostSeason()) {
      PlayRounds(1, luck);
    } else if (stage >= SeasonResult && !season().seasonInfo.isHasPostSeason) {
      Enter(stage);
    } else {
      Enter(SeasonSeries{ToInt(season().seriesType()) + 1});
    }
  }
}

void TestSeason::PlayUntilDerby(Luck luck) {
  while (!season().isPlayHRDerby()) PlayRounds(1, luck);
}
