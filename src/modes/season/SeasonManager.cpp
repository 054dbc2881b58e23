/*
 * Holds the season's state and keeps its parts in step: the progress record, the teams and
 * standings, the schedules, and the match data shared with the game itself. `Start` empties the
 * games and enters the teams; `Reset` then moves through the stages and builds a schedule when a
 * new stage needs one. Play settings live in `settings` and are copied to the match data whenever
 * they are loaded or reset here.
 */
#include "modes/season/SeasonManager.h"

#include "app/frame/AccountManagers.h"
#include "app/frame/Config.h"
#include "app/helpers/Debug.h"
#include "league/tables/TeamGroupTBL.h"
#include "match/core/DataManager.h"
#include "match/core/GameData.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/tables/SeasonSpecTBL.h"

static Season::IConfig ConfigOfProject() {
  using namespace Season;
  // Indexed by `Config::project`, so the order must match the values of that enumeration.
  constexpr std::array kByProject{DefaultConfig, Config_QSL, Config_RJV, Config_WSX, Config_DHUZ};
  return At(kByProject, Config::project);
}

ACCOUNT(SeasonManager, Initialize(ConfigOfProject()))

using namespace Season;

SeasonManager::SeasonManager() : matchDataMgr(GameData::RecordOf(Match::GameMode::Season)) {}

void SeasonManager::Initialize(const IConfig& cfg) {
  Cleanup();
  config = cfg;
  status_ = SeasonStatus::None;
  myPlayerPlayPointMgr.ClearPointInfo();
  isPlayBreakTime = isQuickHRDerby = false;
  // Only the values in memory return to their defaults; what the device has stored stays until
  // `RegLoad` reads it.
  settings = {};
  HandOverSettings();
}

void SeasonManager::Cleanup() {
  seasonInfo_.Clear();
  lobbyInfo.Clear();
  createInfo.Clear();
  resumeInfo.Clear();
  matchMission.Clear();
  missionMgr.Clear();
  rewardInfo.Clear();
  ForgetGames();
}

void SeasonManager::ForgetGames() {
  teamMgr.Clear();
  teamRanking.Clear();
  pennantRace.Destroy();
  postSeason.Destroy();
  leaders = {};
  matchDataMgr->Destroy();
  ClearHomerunDerby();
  ClearAllStarTeams();
  // `isLoaded` stays false from here until `OnStatus` reports a page beyond loading.
  hasLoaded = false;
}

void SeasonManager::RegLoad() {
  settings.Load();
  HandOverSettings();
}

// The match data has its own copies, so a later change to `settings` does not reach it until it is
// handed over again.
void SeasonManager::HandOverSettings() const {
  matchDataMgr->playType = settings.playType();
  matchDataMgr->playQuick = settings.playQuick();
  matchDataMgr->playCount = settings.playCount();
  matchDataMgr->playRoster = settings.playRoster();
  matchDataMgr->SetPlayStyle(settings.playStyle());
  matchDataMgr->SetPassInning(settings.passInning());
}

void SeasonManager::CountPlay() {
  settings.CountPlay();
  matchDataMgr->playCount = settings.playCount();
}

bool SeasonManager::isQuickPlay() const { return matchDataMgr->isQuickPlay(); }

void SeasonManager::OnStatus(SeasonStatus s) {
  using enum SeasonStatus;
  status_ = s;
  // `Load_Info` to `Load_Schedule` are 20 to 23, so `Playing` (2) or `HRDerbyStart` (30) sets the
  // flag, but `Load_AIRecord` (22) does not. No status clears it.
  if (s != None && s != Create && (s < Load_Info || s > Load_Schedule)) hasLoaded = true;
}

void SeasonManager::UpdateLobby(const SeasonLobbyInfo& told) {
  if (!lobbyInfo.isInitialzed) lobbyInfo = told;
  lobbyInfo.isEvent = told.isEvent;
  lobbyInfo.remainTime = told.remainTime;
  lobbyInfo.isInitialzed = true;
  // Right after `Start` the stage is still `None`, so the lobby keeps its earlier values until
  // `Reset` names a stage.
  if (!seasonInfo.isExistSetInfo()) return;

  lobbyInfo.btSeriesType = ToInt(seriesType());
  lobbyInfo.btLevel = seasonLevel();
  lobbyInfo.btRound = seasonInfo.roundIndex();
  auto show = [&](const auto& record) {
    lobbyInfo.btWin = record.winCount;
    lobbyInfo.btLose = record.loseCount;
    lobbyInfo.btDraw = record.drawCount;
  };
  // At `SeasonEnd` the lobby shows the pennant race's record again; in the post-season it shows
  // the wins and losses of the user's series.
  if (isPennantRace() || seriesType() == SeasonSeries::SeasonEnd) {
    if (userTeam()) show(*userTeam()->rankInfo);
  } else if (auto series = postSeason.FindScheduleByUserMatch(seriesType())) {
    show(*series->SideOf(userTeamID()));
  }
}

void SeasonManager::Start(const SeasonSetInfo& setInfo, bool isCount) {
  if (isCount) CountPlay();
  ForgetGames();
  // The teams come after this, because their list depends on the level and their ids on the club
  // that the user replaces.
  seasonInfo_.Start(setInfo);
  InitSeasonTeams();
}

void SeasonManager::InitSeasonTeams() {
  const SeasonSpecData* spec = Utility::GetSeasonSpecData(seasonLevel());
  if (!spec) return Debug::LogErrorFormat("[SEASON] season({0}) initialize failed!!", seasonLevel());
  for (int seasonID : spec->teams) {
    // If the user replaces club 7 and has the id 1001, entry 7 becomes team 1001; the other ids
    // stay as they are.
    int id = ConvertToUserTeamID(seasonID);
    bool isUser = IsUserSeasonTeam(seasonID);
    const TeamGroupData* club = Utility::GetTeamGroupData(id);
    // A club without group data goes to league 1, division 1.
    auto team = MakePtr<Team>(id, GetSortID(id), club ? club->teamLeague : 1, club ? club->teamDivision : 1, isUser);
    teamMgr.AddTeam(team);
    teamRanking.Add(team->rankInfo, config.isDivisionRank);
  }
  leaders.Init(teamMgr);
}

int SeasonManager::userTeamLeague() const {
  Ptr<Team> team = userTeam();
  return team ? team->league() : 0;
}

void SeasonManager::Next(SeasonSeries type, int round, bool isCount) {
  // Counts only if an earlier play was counted, so a `playCount` of 0 stays 0.
  if (isCount && settings.playCount() > 0) CountPlay();
  seasonInfo_.Next(type, round);
}

void SeasonManager::Reset(SeasonSeries type, int round, SeasonMatchStatus matchStatus) {
  using enum SeasonSeries;
  // Must be read before the next line overwrites it.
  SeasonSeries old = seriesType();
  seasonInfo_.Reset(type, round, matchStatus);
  // A new round within the same stage keeps the schedule. `Start` leaves the stage at `None`, so
  // the first move to `PennantRace` gets past this check.
  if (type == old) return;
  if (type == PennantRace || type == PennantResult) {
    if (!pennantRace.Initialize(seasonInfo)) Debug::LogError("[SEASON] pennant-race initialize failed!!");
  } else if (type >= PostSeason_C && type <= SeriesResult && !postSeason.isValid) {
    postSeason.Initialize();
  }
}

bool SeasonManager::IsUserTeam(int teamID) const {
  // Without the test for 0, a `teamID` of 0 would match whenever no all-star game is on.
  return seasonInfo.IsUserTeam(teamID) || (events.userAllStarTeamID > 0 && teamID == events.userAllStarTeamID);
}

bool SeasonManager::RefreshAwardPlayers(bool forced) {
  // The rankings below are those of the user's league, which is unknown without a team.
  if (!userTeam()) return false;
  // Valid awards are kept unless `forced`. If choosing them fails, the records and expected
  // rewards are still refreshed, and the return value tells whether awards exist.
  if (forced || !leaders.playerAwardMgr.isValid()) {
    leaders.playerAwardMgr.ClearPlayerAwards();
    if (!leaders.playerAwardMgr.ApplyPlayerPosAwards(*playerPosRanking(), userTeamID()))
      Debug::LogWarningFormat("[SEASON] ({0}) ApplyPlayerPosAwards is failed!", seasonLevel());
    playerRecRanking()->RefreshPlayerRecRanking(userTeamID(), false);
    rewardInfo.expectedRewardInfo.RefreshRewardInfo(*this);
  }
  return leaders.playerAwardMgr.isValid();
}
