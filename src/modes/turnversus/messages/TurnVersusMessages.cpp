#include "modes/turnversus/messages/TurnVersusMessages.h"

#include "app/frame/Assert.h"
#include "league/TeamUtility.h"
#include "match/core/DataManager.h"
#include "match/core/loading/DataLoader.h"
#include "match/core/loading/MatchSections.h"
#include "match/core/loading/TeamSections.h"
#include "modes/turnversus/TurnVersusManager.h"
#include "modes/turnversus/TurnVersusUtility.h"
#include "net/ReadArray.h"
#include "net/Request.h"
#include "user/Balances.h"
#include "user/UserBase.h"
#include "user/items/ItemLists.h"

using namespace Match;
using namespace TurnVersus;
using enum PROTOCOL_TYPE;

namespace Net::GProtocol {
namespace {

InningType ReadHalf(PacketRead& in) { return InningType(in.ReadInRange(0, ToInt(InningType::Bottom))); }

template <class Week>
Week ReadWeek(PacketRead& in) {
  return {in.ReadInt32(), in.ReadInt32(), ReadArray<int, WeeklyRecord().size()>(in)};
}

MatchInfo ReadListedMatch(PacketRead& in, bool isOpen) {
  MatchInfo match{.matchIDx = in.ReadUInt32(),
                  .otherTeamName = in.ReadString(),
                  .otherTeamID = in.ReadByte(),
                  .countryCode = in.ReadByte()};
  if (isOpen) {
    match.inning = in.ReadByte();
    match.inningType = ReadHalf(in);
  }
  in.Into(match.awayUserIDx, match.homeUserIDx);
  match.awayTeamScore = in.ReadInt16();
  match.homeTeamScore = in.ReadInt16();
  if (isOpen) {
    match.latestInningScore = in.ReadInt16();
    match.pushTimer.Active(in.ReadDouble());
    match.pushInningType = InningType(in.ReadByte());
  }
  match.Adjust();
  return match;
}

/// Reads a stored match section by section; each section has the away team first.
struct StoredMatch {
  void ReadHalfToPlay(PacketRead& in) {
    game->playInning = in.ReadByte();
    game->playInningType = ReadHalf(in);
  }

  void ReadUsers(PacketRead& in) {
    in.Into(away.teamName, home.teamName, away.userID, home.userID);
    for (xTeamLoadData* team : teams) team->teamID = Manage::Utility::GetTeamIDFromTeamNO(in.ReadByte());
    ReadBytes(in, away.countryCode, home.countryCode);
    for (int side : {0, 1}) {
      sides[side]->userID = teams[side]->userID;
      sides[side]->teamID = teams[side]->teamID;
    }
  }

  void ReadPowers(PacketRead& in) { in.Into(away.pitcherPower, away.batterPower, home.pitcherPower, home.batterPower); }

  void ReadCourse(PacketRead& in) {
    ReadInningScores(in, awaySide.inningScore, homeSide.inningScore);
    for (xTeamLoadData* team : teams) team->players = OnRead_PLAYER_LIST(in);
    for (xTeamLoadData* team : teams) OnRead_PLAYER_STAT(in, team->players);
    for (xTeamLoadInfo* side : sides) side->changeDatas = ReadNumberedChanges(in);
    for (xTeamLoadInfo* side : sides) {
      side->pitcherRecords = ReadPlayerRecords(in);
      side->batterRecords = ReadPlayerRecords(in);
    }
    game->gameSituation = ReadPlayByPlay(in);
  }

  void ReadCreatedPlayersAndBonuses(PacketRead& in) {
    OnRead_MyPlayer(in, away.myPlayers, home.myPlayers);
    for (xTeamLoadData* team : teams) team->lstAbilityBonusStat = OnRead_TeamAbility_BONUS_STAT(in);
  }

  static void ReadBytes(PacketRead& in, auto&... values) { ((values = in.ReadByte()), ...); }

  bool ApplyTo(DataManager& setUp, uint32_t matchIDx, bool isUserHome) {
    (isUserHome ? home : away).isUserTeam = true;
    data.rules.gameNo = int(matchIDx);
    data.rules.gameInning = kRegulationInnings;
    data.rules.gameLevel = GameLevel::Normal;
    data.rules.stadiumID = Manage::Utility::GetStadiumIDFromTeamID(home.teamID);
    if (data.ApplyMatchData(setUp)) return setUp.ApplyGameLoader(game);
    LogMistake();
    return false;
  }

  /// Copies the players from `data` to `game`, because the result is made from `game` alone.
  void ListPlayers() {
    for (int side : {0, 1}) {
      sides[side]->players = teams[side]->players;
      for (const xMyPlayerData& created : teams[side]->myPlayers) sides[side]->players.push_back(created.xplayerData);
      sides[side]->PutStarterFirst(teams[side]->starter);
    }
  }

  DataLoader data;
  Ptr<GameLoader> game = MakePtr<GameLoader>();
  xTeamLoadData &away = data.awayTeamData, &home = data.homeTeamData;
  xTeamLoadInfo &awaySide = game->awayTeamInfo, &homeSide = game->homeTeamInfo;
  std::array<xTeamLoadData*, 2> teams{&away, &home};
  std::array<xTeamLoadInfo*, 2> sides{&awaySide, &homeSide};
};

}  // namespace

Result OnSend_R_TURNVERSUS_USER_INFO(bool isAwaited) {
  return RequestWith({.waiting = isAwaited}, R_TURNVERSUS_USER_INFO);
}

Result OnRecv_A_TURNVERSUS_USER_INFO(PacketRead& in) {
  Answered(R_TURNVERSUS_USER_INFO);
  auto week = ReadWeek<WeeklyInfo>(in);
  int turns = in.ReadInt32();
  week.expireTime.Active(in.ReadInt32());
  auto open = in.ReadList([&] { return ReadListedMatch(in, true); });
  auto finished = in.ReadList([&] { return ReadListedMatch(in, false); });

  TurnVersusManager& turnVs = TurnVersusManager::Inst();
  turnVs.weeklyInfo = week;
  turnVs.weeklyPlayTurnCount = turns;
  turnVs.matchList = std::move(open);
  turnVs.historyList = std::move(finished);
  return Result::OK;
}

Result OnRecv_E_TURNVERSUS_REWARD(PacketRead& in) {
  auto week = ReadWeek<WeeklyResult>(in);
  int turns;
  int64_t gold;
  in.Into(turns, week.rewardGold, gold);
  week.rewardItems = ReadItemUnits(in);

  ApplyBalance(E_GAME_MONEY::eGM_POINT, gold);
  TurnVersusManager::Inst().preWeeklyPlayTurnCount = turns;
  TurnVersusManager::Inst().weeklyResult = std::move(week);
  return Result::OK;
}

Result OnSend_R_TURNVERSUS_MATCH_PUSH(uint32_t matchIDx, uint8_t inningState) {
  return Request(R_TURNVERSUS_MATCH_PUSH, matchIDx, inningState);
}

Result OnRecv_A_TURNVERSUS_MATCH_PUSH(PacketRead& in) { return Answer(R_TURNVERSUS_MATCH_PUSH, in); }

Result OnSend_R_TURNVERSUS_MATCH_INFO(uint32_t matchIDx) { return Request(R_TURNVERSUS_MATCH_INFO, matchIDx); }

Result OnRecv_A_TURNVERSUS_MATCH_INFO(PacketRead& in, uint32_t& matchIDx) {
  if (Result result = Answer(R_TURNVERSUS_MATCH_INFO, in); !result.isOK()) return result;
  StoredMatch match;
  GameResultPitcherInfo &win = match.game->winPitcherInfo, &lose = match.game->losePitcherInfo,
                        &save = match.game->savePitcherInfo;
  bool isMatchEnd;
  in.Into(matchIDx, isMatchEnd);
  match.ReadHalfToPlay(in);
  match.ReadUsers(in);
  match.ReadBytes(in, match.away.starter, match.home.starter);
  match.ReadPowers(in);
  in.Into(win.pitcherUID, lose.pitcherUID, save.pitcherUID);
  for (GameResultPitcherInfo* pitcher : {&win, &lose, &save}) pitcher->IsAwakePitcher = in.ReadByte() == 1;
  match.ReadCourse(in);
  in.Into(win.IsMyPlayerPitcher, save.IsMyPlayerPitcher, lose.IsMyPlayerPitcher);
  match.ReadCreatedPlayersAndBonuses(in);

  DataManager setUp(GameMode::TurnVersus);
  match.ListPlayers();
  if (!match.ApplyTo(setUp, matchIDx, match.away.userID != UserBase::Inst().nUserKey()) ||
      !match.game->ApplyMatchResult(setUp))
    return Result::Missing;
  TurnVersusManager::Inst().AddMatchInfoEx(MatchInfoEx::Of(setUp, isMatchEnd));
  return Result::OK;
}

Result OnSend_R_TURNVERSUS_MATCH_PLAY(bool btIsMatching, uint8_t btRosterNo, uint32_t matchIDx) {
  return Request(R_TURNVERSUS_MATCH_PLAY, btIsMatching, btRosterNo, matchIDx);
}

Result OnRecv_A_TURNVERSUS_MATCH_PLAY(PacketRead& in, uint32_t& matchIDx) {
  if (Result result = Answer(R_TURNVERSUS_MATCH_PLAY, in); !result.isOK()) return result;
  StoredMatch match;
  GameLoader& game = *match.game;
  game.isContinue = !in.ReadBoolean();
  matchIDx = in.ReadUInt32();
  match.ReadHalfToPlay(in);
  match.ReadBytes(in, game.outCount, game.strikeCount, game.ballCount);
  match.ReadUsers(in);
  for (xTeamLoadData* team : match.teams) team->teamAbilityIDs = OnRead_TEAMABILITY(in);
  for (xTeamLoadData* team : match.teams) team->staffs = OnRead_A_STAFF_INFO(in);
  for (xTeamLoadData* team : match.teams) OnRead_A_STAFF_STAT(in, team->staffs);
  match.ReadPowers(in);
  for (xTeamLoadData* team : match.teams) OnRead_UNIFORM(in, *team);
  match.ReadBytes(in, match.awaySide.batterIndex, match.homeSide.batterIndex, match.away.starter, match.home.starter,
                  match.awaySide.holdCondition, match.homeSide.holdCondition);
  int points;
  in.Into(match.awaySide.pitchCount, match.homeSide.pitchCount, points);
  match.ReadCourse(in);
  game.runners = ReadRunners(in);
  match.ReadCreatedPlayersAndBonuses(in);

  TurnVersusManager& turnVs = TurnVersusManager::Inst();
  DataManager& setUp = *turnVs.matchDataMgr();
  if (!match.ApplyTo(setUp, matchIDx, game.playInningType == InningType::Bottom)) return Result::Missing;
  for (auto side : {Match::FieldType::Away, Match::FieldType::Home})
    TurnVersus::Utility::BuildRealPlayerRecords(setUp, side);
  turnVs.matchActivePoint = turnVs.preMatchActivePoint = points;
  turnVs.RefreshSequence(*game.gameSituation);
  return Result::OK;
}

}  // namespace Net::GProtocol
