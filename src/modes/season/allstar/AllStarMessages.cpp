/*
 * Exchanges the messages of the all-star game with the server: start, end and skip. The start
 * sends the chosen rosters, and its answer supplies the data from which the match is set up. The
 * end reports score and MVP, and its answer books the earnings and moves the season on. Fields
 * have no names in the packets, so the order of the reads and writes is part of the protocol and
 * must not change.
 */
#include "modes/season/allstar/AllStarMessages.h"

#include "app/frame/Assert.h"
#include "economy/ads/AdManager.h"
#include "economy/ads/AdMessages.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "match/core/loading/TeamSections.h"
#include "modes/season/SeasonLog.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/allstar/AllStarFactory.h"
#include "modes/season/messages/RewardBlocks.h"
#include "modes/season/messages/TeamBlocks.h"
#include "net/ReadArray.h"
#include "net/Request.h"

using enum PROTOCOL_TYPE;

namespace Net::GProtocol {
namespace {

// Logs the misuse and gives the caller a result to return instead of sending a request.
Result NotReady() {
  LogMistake();
  return Result::Missing;
}

void WriteRosters(PacketWriter& out) {
  const Season::AllStarFactory& sides = *season().events.asFactory;
  // One count covers both sides, so two rosters of 25 give 50, and each entry has to name its
  // side. It must fit into one byte.
  out.Write(sides.userTeamID).WriteCount<uint8_t>(sides.teams[0].players.size() + sides.teams[1].players.size());
  for (const Season::AllStarTeam& team : sides.teams) {
    // The last two IDs differ: team.teamID is the all-star side and it.teamID the player's own
    // club.
    for (const Season::AllStarPlayer& it : team.players)
      out.Write(it.uniqueID, it.playerID, uint8_t(it.position), uint8_t(it.lineup), team.teamID, it.teamID);
  }
}

}  // namespace

Result OnSend_R_SEASON_ALLSTAR_START(const Season::MatchStartRequest& it) {
  // WriteRosters dereferences the factory and indexes both sides, so neither may be missing.
  if (!season().events.asFactory || !season().events.asFactory->isValid()) return NotReady();
  return Request(
      R_SEASON_ALLSTAR_START, uint8_t(it.playType), uint8_t(it.playStyle), uint8_t(it.passInning), it.uItemID,
      [](PacketWriter& out) { WriteRosters(out); }, it.isCommercial);
}

Result OnRecv_A_SEASON_ALLSTAR_START(PacketRead& in) {
  if (Result result = Answer(R_SEASON_ALLSTAR_START, in); !result.isOK()) return result;
  // The packet names the home side before the visitor, the reverse of the order used for the
  // loader.
  auto [ticket, homeID, awayID, userID] = ReadArray<int, 4>(in);
  const Match::TeamManager& teams = *season().matchDataMgr->teamMgr;
  if (!teams.IsUserTeam(userID)) LogMistake();
  Ptr<Match::TeamInfo> away = teams.GetTeam(awayID), home = teams.GetTeam(homeID);
  if (!away || !home) return Result::Missing;
  Match::DataLoader loader{SeasonRules(homeID, true), IdentityOf(*away), IdentityOf(*home)};
  OnRead_A_SEASON_ONGAME_P_LIST(in, loader);
  OnRead_A_SEASON_ONGAME_P_STAT(in, loader);
  OnRead_MyPlayer(in, loader.awayTeamData.myPlayers, loader.homeTeamData.myPlayers);
  // The last read of the packet. The ticket, the ad limit and the new game follow it, so the
  // season's state changes only after the whole answer has been read.
  ADCountLimitData adLimit = ReadAdCountLimit(in);

  int usedItem = UseQuickTicket(ticket);
  AdManager::Inst().AddCountLimitDic(ADCOUNTLIMIT::SeasonPlayQuick, adLimit);
  OnCorrectAllStarTeamInfo(awayID, homeID);
  if (!SetUpNewGame(loader)) return {0, 1002};
  TellSeasonSoFar();
  SeasonLog::MatchStart(usedItem);
  return Result::OK;
}

Result OnSend_R_SEASON_ALLSTAR_END() {
  const Season::MatchPlaying& round = season().pennantRace.matchPlaying;
  Ptr<Season::MatchPlay> game = season().GetUserMatchPlay();
  if (!round.IsRoundEnd() || !game) return NotReady();
  // An MVP is reported only if he played for the user's all-star side. Otherwise, or without an
  // MVP, the request carries 0.
  bool isOurs = round.mvpRecord && round.mvpRecord->teamID == season().events.userAllStarTeamID;
  return Request(R_SEASON_ALLSTAR_END, season().ConvertToSeasonTeamID(game->homeTeamID()),
                 season().ConvertToSeasonTeamID(game->awayTeamID()), uint16_t(game->matchResult.homeScore()),
                 uint16_t(game->matchResult.awayScore()), isOurs ? round.mvpRecord->subID : 0);
}

Result OnRecv_A_SEASON_ALLSTAR_END(PacketRead& in, SeasonMatchResult& info) {
  if (Result result = Answer(R_SEASON_ALLSTAR_END, in); !result.isOK()) return result;
  // Read first because of its place in the packet, but applied only after the earnings have been
  // booked.
  int held = in.ReadByte();
  GameEarnings earnings;
  earnings.result = in.ReadByte();
  earnings.ReadPoints(in, /*withMvp*/ true);
  in.Into(earnings.gold, earnings.seasonActionPoints);
  earnings.ReadCards(in);
  earnings.ReadItems(in);
  earnings.ReadTimes(in);
  earnings.ReadDecoys(in);
  earnings.ReadEvents(in);

  // If nothing is booked, the all-star state and the round stay as they are, yet the answer still
  // counts as OK.
  if (!earnings.Book(info)) return Result::OK;
  // The all-star game counts for no mission, so its result must not show the missions of the game before it.
  season().missionMgr.NewMissionClear();
  season().SetAllStar(held);
  // The season's own games of this day are still to come.
  season().Next(season().seriesType(), season().seasonInfo.roundIndex(), false);
  return Result::OK;
}

Result OnSend_N_SEASON_ALLSTAR_SKIP() {
  // Skipping moves the index on by one locally, from 0 to 1 for example, before the server is
  // told.
  season().SetAllStar(season().seasonInfo.allStarIndex + 1);
  return Notify(N_SEASON_ALLSTAR_SKIP);
}

}  // namespace Net::GProtocol
