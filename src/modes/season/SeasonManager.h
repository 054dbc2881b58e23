#pragma once

#include "match/modules/results/MyPlayerPlayPointManager.h"
#include "modes/season/CreateInfo.h"
#include "modes/season/PlaySettings.h"
#include "modes/season/ResumeInfo.h"
#include "modes/season/SeasonConfig.h"
#include "modes/season/SeasonInfo.h"
#include "modes/season/SeasonLobbyInfo.h"
#include "modes/season/awards/Leaders.h"
#include "modes/season/missions/MatchMission.h"
#include "modes/season/missions/MissionManager.h"
#include "modes/season/postseason/PostSeason.h"
#include "modes/season/rewards/RewardInfo.h"
#include "modes/season/schedule/PennantRace.h"
#include "modes/season/standings/TeamManager.h"
#include "modes/season/standings/TeamRanking.h"

namespace Season {
class AllStarFactory;
class HomerunRankers;
class HRDerbyManager;

/// The home run derby and the all-star game while they are being held.
struct MidSeasonEvents {
  Ptr<HomerunRankers> homerunRankers;
  Ptr<HRDerbyManager> hrDerbyMgr;
  Ptr<AllStarFactory> asFactory;
  /// The all-star side with the user's club; 0 outside the all-star game.
  int userAllStarTeamID = 0;
};
}  // namespace Season

/// Which page of the season is due.
GAME_ENUM(SeasonStatus, int, None, Create, Playing, Result, Ending, MatchStart = 11, MatchFinish, MatchResult,
          MatchResultEx, Load_Info = 20, Load_MyRecord, Load_AIRecord, Load_Schedule, HRDerbyStart = 30, HRDerbyPlaying,
          HRDerbyFinish, HRDerbyResult)

/// The season that the user plays, and how the user likes to play it. It goes through the stages of `SeasonSeries`.
/// Games are played in rounds: days on which a club plays one game or rests. The server names every next stage and
/// grants the rewards; the client decides the other clubs' games, the standings and the awards.
class SeasonManager : public Singleton<SeasonManager> {
 public:
  SeasonManager();

  void Initialize(const Season::IConfig& cfg = Season::DefaultConfig);
  /// Forgets the season, but keeps the status and the play settings.
  void Cleanup();
  void Destroy() { Cleanup(); }
  void OnStatus(SeasonStatus s);
  void OnMatchStatus(SeasonMatchStatus s) { seasonInfo_.matchStatus = s; }
  /// Takes over the server's summary for the lobby. A later summary only updates whether an event runs and how long the
  /// user must wait for a new season, because the client keeps the other values up to date.
  void UpdateLobby(const Season::SeasonLobbyInfo& told);

  // The course of a season. `round` counts from 0; `isCount` adds one to the `playCount` of `settings`.
  /// Begins a season: replaces the teams and forgets all their games.
  void Start(const SeasonSetInfo& setInfo, bool isCount);
  void Start(int year, int level, int selTeamID, bool isCount) { Start({year, level, selTeamID}, isCount); }
  /// Notes where the season goes next, without going there; `Reset` does that.
  void Next(SeasonSeries type, int round, bool isCount);
  /// Moves the season to that stage and round. Entering `PennantRace` or `PennantResult` from another stage rebuilds
  /// the schedule, without scores.
  void Reset(SeasonSeries type, int round, SeasonMatchStatus matchStatus);
  void Result(int seriesRank, int pennantRaceRank, bool isPostSeason) {
    seasonInfo_.Result(seriesRank, pennantRaceRank, isPostSeason);
  }
  void Result(int seriesRank) { seasonInfo_.Result(seriesRank); }
  /// Builds the post-season's bracket; the teams must have their seeds.
  bool ApplyPostSeason();
  /// Moves the winners of the previous stage into their series of `nextSeries`.
  bool ApplyNextSeries(SeasonSeries nextSeries);

  // These play a round, step by step. They fail and change nothing at a stage without games.
  bool ApplyNextRound();
  /// Sets up the user's game or, if that is over or there is none, the next game without a result. False if none is
  /// left.
  bool ApplyMatchStart();
  bool ApplyMatchResult();
  /// Ends the games of the round: stores the result of the user's game if it was played, and simulates the others, or
  /// with `isRandom` gives them a random score. True only if every game then has its result.
  bool ApplyRoundFinish(bool isUserMatch, bool isRandom);
  /// Enters the finished round in schedule and standings; a second call fails.
  bool ApplyRoundResult();

  /// The round in play; null at a stage that has none.
  const Season::MatchPlaying* GetMatchPlaying() const;
  /// The user's game of the round; null on a day off.
  Ptr<Season::MatchPlay> GetUserMatchPlay() const;
  /// Counts the user's games of the pennant race from 1; 0 if this round has none.
  int GetUserMatchNo() const;
  /// The `gameNo` of the user's game; 0 if this round has none.
  int GetMatchPlayNo() const;
  /// A team's rank in the pennant race, or its wins in its series; -1 when unknown.
  int GetSeasonModeValue(SeasonSeries type, int teamId) const;

  int seasonYear() const { return seasonInfo.seasonYear(); }
  int seasonLevel() const { return seasonInfo.seasonLevel(); }
  SeasonSeries seriesType() const { return seasonInfo.seriesType; }
  int roundNumber() const { return seasonInfo.roundNumber; }
  bool isValid() const { return seasonInfo.isValid(); }
  /// True if there is a season and all its records have been loaded.
  bool isLoaded() const { return isValid() && hasLoaded; }
  bool isPennantRace() const { return seasonInfo.isPennantRace(); }
  bool isPostSeason() const { return IsPostSeasonSeries(seriesType()); }

  // The user's team has an id of its own. Tables and server know it by the id of the club whose place it takes.
  int userTeamID() const { return seasonInfo.userTeamID; }
  Ptr<Season::Team> userTeam() const { return teamMgr.FindTeam(userTeamID()); }
  /// 0 without a season.
  int userTeamLeague() const;
  /// Also true for the user's all-star side.
  bool IsUserTeam(int teamID) const;
  bool IsUserSeasonTeam(int teamID) const { return seasonInfo.IsUserSeasonTeam(teamID); }
  int ConvertToUserTeamID(int teamID) const { return seasonInfo.ConvertToUserTeamID(teamID); }
  int ConvertToSeasonTeamID(int teamID) const { return seasonInfo.ConvertToSeasonTeamID(teamID); }
  int GetSortID(int teamID) const { return IsUserTeam(teamID) ? 0 : 1; }

  void RefreshPlayerRecRanking() { leaders.playerRecRankingEx.RefreshPlayerRecRanking(userTeamID(), false); }
  void RefreshPlayerPosRanking() { leaders.playerPosRankingEx.RefreshPlayerPosRanking(false); }
  /// Finds out who would get the awards today; false if nobody has earned one yet.
  bool RefreshAwardPlayers(bool forced);
  void RefreshMissionInfo() { missionMgr.ApplyMissionInfo(); }
  // These rank the players of the user's league.
  Ptr<Season::PlayerRecRanking> playerRecRanking() const {
    return leaders.playerRecRankingEx.GetRecRanking(userTeamLeague());
  }
  Ptr<Season::PlayerPosRanking> playerPosRanking() const {
    return leaders.playerPosRankingEx.GetPosRanking(userTeamLeague());
  }

  // True if the event is due before the games of this round. The derby comes before the all-star game.
  bool isPlayHRDerby() const;
  bool isPlayAllStar() const;
  void SetHRDerby(int held) { seasonInfo_.hrDerbyIndex = held; }
  void SetAllStar(int held) { seasonInfo_.allStarIndex = held; }
  void SetActionPoint(int total) { seasonInfo_.actionPoint = total; }
  bool ApplyHomerunRankers();
  bool ApplyHomerunDerby();
  void ClearHomerunDerby();
  /// Picks the all-star sides, or keeps them if the user still owns all cards that were picked.
  bool ApplyAllStarTeams();
  void ClearAllStarTeams();

  /// Loads the play settings; call it once the rosters have arrived.
  void RegLoad();
  /// True if the game that is set up is a quick game, which is simulated at once, without being shown.
  bool isQuickPlay() const;

  const SeasonStatus& status = status_;
  const SeasonInfo& seasonInfo = seasonInfo_;

  Season::PlaySettings settings;
  Season::SeasonLobbyInfo lobbyInfo;
  Season::CreateInfo createInfo;
  Season::ResumeInfo resumeInfo;
  Season::TeamManager teamMgr;
  Season::TeamRankingEx teamRanking;
  Season::PennantRace pennantRace;
  Season::PostSeason postSeason;
  Season::MatchMission matchMission;
  Season::MissionManager missionMgr;
  Season::Leaders leaders;
  Season::RewardInfo rewardInfo;
  Season::MidSeasonEvents events;
  Match::MyPlayerPlayPointManager myPlayerPlayPointMgr;
  /// The teams, the rules and the result of the season's current game, played or simulated; the same object as
  /// `GameData::RecordOf(Season)`.
  const Ptr<Match::DataManager> matchDataMgr;
  bool isPlayBreakTime = false, isQuickHRDerby = false;

 private:
  void ForgetGames();
  void InitSeasonTeams();
  void CountPlay();
  void HandOverSettings() const;

  SeasonStatus status_ = SeasonStatus::None;
  SeasonInfo seasonInfo_;
  Season::IConfig config = Season::DefaultConfig;
  bool hasLoaded = false;
};

inline SeasonManager& season() { return SeasonManager::Inst(); }
inline Season::HRDerbyManager& derbyMgr() { return *season().events.hrDerbyMgr; }
