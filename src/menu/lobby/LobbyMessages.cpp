#include "menu/lobby/LobbyMessages.h"

#include "menu/lobby/GameModeLobbyInfo.h"
#include "modes/challenge/ChallengeManager.h"
#include "modes/season/SeasonManager.h"
#include "net/Request.h"
#include "user/items/ItemManager.h"

namespace Net::GProtocol {
namespace {

Season::SeasonLobbyInfo ReadSeason(PacketRead& in) {
  Season::SeasonLobbyInfo season;
  double seconds = 0;
  in.Into(season.btSeriesType, season.btLevel, season.btRound, season.btWin, season.btLose, season.btDraw,
          season.isEvent, seconds);
  season.remainTime = TruncToInt(seconds);
  return season;
}

void ReadVersus(PacketRead& in, VersusLobbyInfo& versus) {
  in.ReadInt32();
  versus.expireTime.Active(in.ReadInt32());
  in.Into(versus.actionRanking, versus.simulRanking, versus.nActionRankPoint, versus.nSimulRankPoint,
          versus.btActionPlaying, versus.btSimulPlaying, versus.isActionEvent, versus.isSimulEvent);
}

void ReadTurnVersus(PacketRead& in, TurnVersusLobbyInfo& turns) {
  turns.expireTime.Active(in.ReadInt32());
  in.Into(turns.nActivePoint, turns.btTurnCount, turns.isEvent);
}

}  // namespace

Result OnSend_R_GAMEMODE_LOBBY_INFO(bool isExistSeasonData) {
  return Request(PROTOCOL_TYPE::R_GAMEMODE_LOBBY_INFO, isExistSeasonData);
}

Result OnRecv_A_GAMEMODE_LOBBY_INFO(PacketRead& in, GameModeLobbyInfo& info) {
  Answered(PROTOCOL_TYPE::R_GAMEMODE_LOBBY_INFO);
  Season::SeasonLobbyInfo season = ReadSeason(in);
  ReadVersus(in, info.versusInfo);
  ReadTurnVersus(in, info.turnVersusInfo);
  int challengeSeason = 0;
  in.Into(challengeSeason, info.challengeInfo.playableCount, info.challengeInfo.clearableCount);

  SeasonManager::Inst().UpdateLobby(season);
  ChallengeManager::Inst().SetPlayerPrefs(challengeSeason);
  return Result::OK;
}

Result OnSend_R_SEASON_REMOVE_LIMIT() { return Request(PROTOCOL_TYPE::R_SEASON_REMOVE_LIMIT); }

Result OnRecv_A_SEASON_REMOVE_LIMIT(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE::R_SEASON_REMOVE_LIMIT, in); !result.isOK()) return result;
  int unused = 0, count = 0, uniqueID = 0;
  in.Into(unused, count, uniqueID, unused);
  SeasonManager::Inst().lobbyInfo.Clear();
  SeasonManager::Inst().OnStatus(SeasonStatus::None);
  ItemManager::Inst().UseItem(uniqueID, count);
  return Result::OK;
}

}  // namespace Net::GProtocol
