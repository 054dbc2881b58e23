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

/// The home run derby and the all-star game, while they are on.
struct MidSeasonEvents {
  Ptr<HomerunRankers> homerunRankers;
  Ptr<HRDerbyManager> hrDerbyMgr;
  Ptr<AllStarFactory> asFactory;
  /// 0 outside the all-star game.
  int userAllStarTeamID = 0;
};
}  // namespace Season

/// Which page of the season is due.
GAME_ENUM(SeasonStatus, int, None, Create, Playing, Result, Ending, MatchStart = 11, MatchFinish, MatchResult,
          MatchResultEx, Load_Info = 20, Load_MyRecord, Load_AIRecord, Load_Schedule, HRDerbyStart = 30, HRDerbyPlaying,
          HRDerbyFinish, HRDerbyResult)

/// The season that the user plays, and how the user likes to play it. The server names every next stage and grants the
/// rewards; the other clubs' games, the standings and the awards are decided here.
class SeasonManager : public Singleton<SeasonManager> {
 public:
  SeasonManager();

  void Initialize(const Season::IConfig& cfg = Season::DefaultConfig);
  /// Forgets the season; the status and the play settings stay.
  void Cleanup();
  void Destroy() { Cleanup(); }
  void OnStatus(SeasonStatus s);
  void OnMatchStatus(SeasonMatchStatus s) { seasonInfo_.matchStatus = s; }
  /// The server only knows best until the client has a season or a summary of its own; the event and the wait are
  /// always its word.
  void UpdateLobby(const Season::SeasonLobbyInfo& told);

  // The course of a season. `round` counts from 0; `isCount` counts a play.
  /// Replaces the teams, and all that was known of their games.
  void Start(const SeasonSetInfo& setInfo, bool isCount);
  void Start(int year, int level, int selTeamID, bool isCount) { Start({year, level, selTeamID}, isCount); }
  /// Only notes where the season goes; `Reset` takes it there.
  void Next(SeasonSeries type, int round, bool isCount);
  /// Entering the pennant race or its result builds the schedule anew, without scores.
  void Reset(SeasonSeries type, int round, SeasonMatchStatus matchStatus);
  void Result(int seriesRank, int pennantRaceRank, bool isPostSeason) {
    seasonInfo_.Result(seriesRank, pennantRaceRank, isPostSeason);
  }
  void Result(int seriesRank) { seasonInfo_.Result(seriesRank); }
  /// Builds the bracket, once the teams have their seeds.
  bool ApplyPostSeason();
  /// Moves the winners into the series of that stage.
  bool ApplyNextSeries(SeasonSeries nextSeries);

  // A round, step by step. All fail, and change nothing, at a stage without games.
  bool ApplyNextRound();
  /// Sets up the user's game, or else the next one that has no result; false when none is left.
  bool ApplyMatchStart();
  bool ApplyMatchResult();
  /// Takes the result of the user's game, when that was played, and simulates all that are left, in full or by a
  /// random score. True only when every game of the round then has its result.
  bool ApplyRoundFinish(bool isUserMatch, bool isRandom);
  /// Books the finished round, once.
  bool ApplyRoundResult();

  /// The round in play; null at a stage that has none.
  const Season::MatchPlaying* GetMatchPlaying() const;
  /// Null on a day of rest.
  Ptr<Season::MatchPlay> GetUserMatchPlay() const;
  /// Which of the user's games of the pennant race it is; 0 without one.
  int GetUserMatchNo() const;
  /// Its game number; 0 without one.
  int GetMatchPlayNo() const;
  /// A team's rank in the pennant race, or its wins in its series; -1 when unknown.
  int GetSeasonModeValue(SeasonSeries type, int teamId) const;

  int seasonYear() const { return seasonInfo.seasonYear(); }
  int seasonLevel() const { return seasonInfo.seasonLevel(); }
  SeasonSeries seriesType() const { return seasonInfo.seriesType; }
  int roundNumber() const { return seasonInfo.roundNumber; }
  bool isValid() const { return seasonInfo.isValid(); }
  /// Valid, and not broken off while its records were being fetched.
  bool isLoaded() const { return isValid() && hasLoaded; }
  bool isPennantRace() const { return seasonInfo.isPennantRace(); }
  bool isPostSeason() const { return IsPostSeasonSeries(seriesType()); }

  // Team ids: see `SeasonInfo`.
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
  /// False while nobody has earned an award.
  bool RefreshAwardPlayers(bool forced);
  void RefreshMissionInfo() { missionMgr.ApplyMissionInfo(); }
  // Of the user's league.
  Ptr<Season::PlayerRecRanking> playerRecRanking() const {
    return leaders.playerRecRankingEx.GetRecRanking(userTeamLeague());
  }
  Ptr<Season::PlayerPosRanking> playerPosRanking() const {
    return leaders.playerPosRankingEx.GetPosRanking(userTeamLeague());
  }

  // The derby and then the all-star game are held before the games of their round.
  bool isPlayHRDerby() const;
  bool isPlayAllStar() const;
  void SetHRDerby(int held) { seasonInfo_.hrDerbyIndex = held; }
  void SetAllStar(int held) { seasonInfo_.allStarIndex = held; }
  void SetActionPoint(int total) { seasonInfo_.actionPoint = total; }
  bool ApplyHomerunRankers();
  bool ApplyHomerunDerby();
  void ClearHomerunDerby();
  /// Keeps the sides picked before, while the user still owns their cards.
  bool ApplyAllStarTeams();
  void ClearAllStarTeams();

  /// After the rosters have arrived.
  void RegLoad();
  /// Of the game that is set up.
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
  /// The set-up of every game of the season, played or simulated: `GameData::RecordOf(Season)`.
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
