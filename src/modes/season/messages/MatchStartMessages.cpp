/*
 * Starts a game of the user, or goes on with an interrupted one, from the server's answer. The
 * requests for a new game go out only while the season waits for a game. Both kinds of answer
 * collect the teams in a `DataLoader`: `StartGame` takes the team identities from the teams
 * already set up, while `SavedGame` reads ids, score and records from the message and then applies
 * them in `Resume`. The fields have no markers of their own, so the reads must keep the order of
 * the message.
 */
#include "modes/season/messages/MatchStartMessages.h"

#include "app/frame/Assert.h"
#include "economy/ads/AdManager.h"
#include "economy/ads/AdMessages.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "match/core/loading/MatchSections.h"
#include "match/core/loading/TeamSections.h"
#include "modes/season/SeasonLog.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonModeInfo.h"
#include "modes/season/messages/TeamBlocks.h"
#include "modes/season/schedule/MatchUtility.h"
#include "net/Request.h"

using namespace Match;
using enum PROTOCOL_TYPE;

namespace Net::GProtocol {
namespace {

// Returned when the data was read but could not be applied to the match.
constexpr Result kNotSetUp{0, 1002};

// Nothing is sent unless the season is waiting for a game; the caller then gets `Missing`. The
// team ids are the client's until here and are converted as they are written.
Result RequestStart(PROTOCOL_TYPE id, const Season::MatchStartRequest& it) {
  if (!season().seasonInfo.isMatchWaiting()) {
    Log::Error("[SEASON] match start error! (match playing is exists)");
    return Result::Missing;
  }
  return Request(id, uint8_t(it.playRoster), uint8_t(it.playType), uint8_t(it.playStyle), uint8_t(it.passInning),
                 it.uItemID, season().ConvertToSeasonTeamID(it.homeTeam), season().ConvertToSeasonTeamID(it.awayTeam),
                 it.isCommercial);
}

void ReadStarters(PacketRead& in, DataLoader& loader) {
  loader.awayTeamData.starter = in.ReadByte();
  loader.homeTeamData.starter = in.ReadByte();
}

void ReadBadgesAndStaff(PacketRead& in, DataLoader& loader) {
  loader.awayTeamData.teamAbilityIDs = OnRead_TEAMABILITY(in);
  loader.homeTeamData.teamAbilityIDs = OnRead_TEAMABILITY(in);
  OnRead_A_SEASON_STAFF(in, loader);
}

void ReadCreatedPlayersAndBonus(PacketRead& in, DataLoader& loader) {
  OnRead_MyPlayer(in, loader.awayTeamData.myPlayers, loader.homeTeamData.myPlayers);
  loader.awayTeamData.lstAbilityBonusStat = OnRead_TeamAbility_BONUS_STAT(in);
  loader.homeTeamData.lstAbilityBonusStat = OnRead_TeamAbility_BONUS_STAT(in);
}

// Shared by the regular season and the post-season, whose answers have the same layout; `request`
// tells them apart. The two teams must exist before the answer comes, because the loader takes
// their identity from them and the answer does not repeat it.
Result StartGame(PROTOCOL_TYPE request, PacketRead& in) {
  if (Result result = Answer(request, in); !result.isOK()) return result;
  DataManager& setUp = *season().matchDataMgr;
  Ptr<TeamInfo> away = setUp.teamMgr->awayTeam(), home = setUp.teamMgr->homeTeam();
  if (!away || !home) return Result::Missing;

  DataLoader loader{SeasonRules(home->teamID, false), IdentityOf(*away), IdentityOf(*home)};
  int ticket = in.ReadInt32();
  ReadStarters(in, loader);
  OnRead_A_SEASON_ONGAME_P_LIST(in, loader);
  OnRead_A_SEASON_ONGAME_P_STAT(in, loader);
  OnRead_A_SEASON_ONGAME_UNIFORM(in, loader);
  ReadBadgesAndStaff(in, loader);
  ReadCreatedPlayersAndBonus(in, loader);
  ADCountLimitData adLimit = ReadAdCountLimit(in);

  // The ticket and the advert limit were read at opposite ends of the answer and are booked only
  // after the last read. Both come before the set-up, so they stay booked even if that returns
  // `kNotSetUp`.
  int usedItem = UseQuickTicket(ticket);
  AdManager::Inst().AddCountLimitDic(ADCOUNTLIMIT::SeasonPlayQuick, adLimit);
  if (!SetUpNewGame(loader)) return kNotSetUp;
  // Only the regular season's start builds streak records. If that fails, it is logged and the
  // game starts all the same.
  if (request == R_SEASON_MATCHSTART && !Season::Utility::BuildUserStreakRecords(setUp)) LogMistake();
  TellSeasonSoFar();
  SeasonLog::MatchStart(usedItem);
  return Result::OK;
}

/// An interrupted game as the server has kept it.
class SavedGame {
 public:
  // The order of these calls is the layout of the message, and later steps also need earlier ones:
  // `ReadSides` compares with the all-star team's id from `ReadSettings`, and `ReadPlayers` needs
  // the `isUserTeam` flags from `ReadSides`.
  explicit SavedGame(PacketRead& in) {
    ReadSettings(in);
    ReadSides(in);
    ReadBadgesAndStaff(in, teams);
    ReadScore(in);
    ReadPlayers(in);
    game->gameSituation = ReadPlayByPlay(in);
    game->runners = ReadRunners(in);
    ReadPitchersOfRecord(in);
    OnRead_A_SEASON_ONGAME_UNIFORM(in, teams);
    ReadCreatedPlayersAndBonus(in, teams);
  }

  // Applies what the constructor has read. The settings and the rules come first, then the teams,
  // and then the game itself, which is loaded only if the teams could be applied.
  Result Resume() {
    season().settings.ApplyPlayType(playType, playStyle, game->playQuick);
    season().settings.ApplyPassInning(passInning);
    if (userAllStarTeamID > 0) season().events.userAllStarTeamID = userAllStarTeamID;
    // These are copies, and the rules and the mode info are made from them after the all-star
    // step.
    int awayID = teams.awayTeamData.teamID, homeID = teams.homeTeamData.teamID;
    if (isAllStar) OnCorrectAllStarTeamInfo(awayID, homeID);
    teams.rules = SeasonRules(homeID, isAllStar);
    game->playType = PlayTypeToGoOnWith();

    DataManager& setUp = *season().matchDataMgr;
    if (!teams.ApplyMatchData(setUp)) return kNotSetUp;
    setUp.ApplyGameLoader(game);
    setUp.gameModeInfo = SeasonModeInfo::MakeModeInfo(season(), awayID, homeID);
    // A finished game has nothing left to play, so it goes straight to its result. A quick game is
    // not closed here, even if it is over.
    if (game->IsGameEnd() && !setUp.isQuickPlay()) return Close(setUp);
    TellSeasonSoFar();
    return Result::OK;
  }

 private:
  // Pairs the two records kept for one team, so that one loop can fill both. The members are
  // references, so a `Side` copied in a loop still writes to `teams` and `game`.
  struct Side {
    xTeamLoadData& data;
    xTeamLoadInfo& info;
  };
  // The away team comes first, which is also the order in which the message gives each pair of
  // values.
  std::array<Side, 2> sides() {
    return {{{teams.awayTeamData, game->awayTeamInfo}, {teams.homeTeamData, game->homeTeamInfo}}};
  }

  void ReadSettings(PacketRead& in) {
    playType = in.ReadEnum<PlayType>();
    playStyle = in.ReadEnum<PlayPart>();
    in.Into(passInning, game->playQuick, isAllStar, userAllStarTeamID);
    game->isContinue = true;
  }

  void ReadSides(PacketRead& in) {
    ReadStarters(in, teams);
    for (Side side : sides()) side.info.holdCondition = in.ReadByte();
    for (Side side : sides()) side.info.pitchCount = in.ReadInt32();
    for (Side side : sides()) side.info.batterIndex = in.ReadByte();
    for (Side side : sides()) {
      // The id goes into all four fields so that both records name the same team. The all-star
      // team that the user plays with counts as the user's, though it is not their season team.
      int id = season().ConvertToUserTeamID(in.ReadInt32());
      side.data.userID = side.data.teamID = side.info.userID = side.info.teamID = id;
      side.data.isUserTeam = season().IsUserTeam(id) || id == userAllStarTeamID;
    }
  }

  void ReadScore(PacketRead& in) {
    // The half-inning is checked against the range of the enum before the cast, so a value beyond
    // `Bottom` never becomes an `InningType`.
    game->playInningType = InningType(in.ReadInRange(0, ToInt(InningType::Bottom)));
    for (int* value : {&game->playInning, &game->outCount, &game->strikeCount, &game->ballCount})
      *value = in.ReadByte();
    ReadInningScores(in, game->awayTeamInfo.inningScore, game->homeTeamInfo.inningScore);
  }

  void ReadPlayers(PacketRead& in) {
    OnRead_A_SEASON_ONGAME_P_LIST(in, teams);
    for (Side side : sides()) side.info.changeDatas = ReadNumberedChanges(in);
    OnRead_A_SEASON_ONGAME_P_STAT(in, teams);
    for (Side side : sides()) {
      side.info.pitcherRecords = ReadPlayerRecords(in);
      side.info.batterRecords = ReadPlayerRecords(in);
    }
    // The message has streak records for the user's team only. If `isUserTeam` were wrong here,
    // too much or too little would be read and everything after it would be out of place.
    for (Side side : sides()) {
      if (side.data.isUserTeam) side.info.streakRecords = ReadStreakRecords(in);
    }
  }

  void ReadPitchersOfRecord(PacketRead& in) {
    // Each field comes for all three pitchers before the next field does, in the order win, loss,
    // save; hence three loops instead of one.
    std::array pitchers{&game->winPitcherInfo, &game->losePitcherInfo, &game->savePitcherInfo};
    for (auto* pitcher : pitchers) pitcher->pitcherUID = in.ReadInt32();
    for (auto* pitcher : pitchers) pitcher->IsAwakePitcher = in.ReadByte() == 1;
    for (auto* pitcher : pitchers) pitcher->IsMyPlayerPitcher = in.ReadBoolean();
  }

  /// How the game goes on: as before or, if the user has left this half-inning to the computer, as a `Relay`, which
  /// only reports the plays.
  PlayType PlayTypeToGoOnWith() const {
    if (playType != PlayType::Play) return playType;
    // The away team bats in the top half, the home team in the bottom half.
    bool userBats = (game->playInningType == InningType::Top ? teams.awayTeamData : teams.homeTeamData).isUserTeam;
    // The user has passed if the inning lies before `passInning`, or if they play only the other
    // half. With `passInning` 5, inning 3 is relayed, while inning 5 is played if the style is
    // `All`. With the style `Defense`, each half in which the user's team bats is relayed.
    bool hasPassed = game->playInning < passInning || playStyle == (userBats ? PlayPart::Defense : PlayPart::Attack);
    return hasPassed ? PlayType::Relay : PlayType::Play;
  }

  // Builds the line-ups that the result needs, since the game will not be played on. The created
  // players must be in the list before the starter is moved to its front. The status changes only
  // once the result has been applied, and `kGameHasEnded` tells the caller that only the report is
  // left to send.
  Result Close(DataManager& setUp) {
    for (Side side : sides()) {
      side.info.players = side.data.players;
      for (const xMyPlayerData& created : side.data.myPlayers) side.info.players.push_back(created.xplayerData);
      side.info.PutStarterFirst(side.data.starter);
    }
    if (!game->ApplyMatchResult(setUp)) return kNotSetUp;
    season().OnStatus(SeasonStatus::MatchFinish);
    return kGameHasEnded;
  }

  PlayType playType{};
  PlayPart playStyle{};
  uint8_t passInning = 0;
  bool isAllStar = false;
  int userAllStarTeamID = 0;
  DataLoader teams;
  Ptr<GameLoader> game = MakePtr<GameLoader>();
};

}  // namespace

Result OnSend_R_SEASON_MATCHSTART(const Season::MatchStartRequest& request) {
  return RequestStart(R_SEASON_MATCHSTART, request);
}

Result OnRecv_A_SEASON_MATCHSTART(PacketRead& in) { return StartGame(R_SEASON_MATCHSTART, in); }

Result OnSend_R_SEASON_POSTSEASON_MATCHSTART(const Season::MatchStartRequest& request) {
  return RequestStart(R_SEASON_POSTSEASON_MATCHSTART, request);
}

Result OnRecv_A_SEASON_POSTSEASON_MATCHSTART(PacketRead& in) { return StartGame(R_SEASON_POSTSEASON_MATCHSTART, in); }

Result OnSend_R_SEASON_ONGAME_LOAD() { return Request(R_SEASON_ONGAME_LOAD); }

Result OnRecv_A_SEASON_ONGAME_LOAD(PacketRead& in) {
  if (Result result = Answer(R_SEASON_ONGAME_LOAD, in); !result.isOK()) return result;
  // The constructor reads the whole answer before `Resume` begins to apply it.
  return SavedGame(in).Resume();
}

}  // namespace Net::GProtocol
