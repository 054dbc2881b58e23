/*
 * Handles the end of a live match in two stages. `ReadPush` first turns the packet into one
 * `GameResultPush`, field by field in the order of the message, so reads can't be moved or dropped
 * without shifting what follows. `OnRecv_E_MATCH_GAME_RESULT` then fills in what the packet lacks
 * from the match data that `VersusManager` still holds, updates the user's standing and reward,
 * and hands the result to the caller. The connection to the match server is closed last.
 */
#include "modes/versus/messages/ResultMessages.h"

#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "match/core/loading/MatchSections.h"
#include "match/core/loading/TeamSections.h"
#include "match/modules/results/GameReward.h"
#include "match/modules/results/PlayPointReport.h"
#include "modes/results/MatchResults.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/VersusUtility.h"
#include "net/NetworkManager.h"
#include "net/PacketRead.h"
#include "social/club/ClubManager.h"
#include "user/EVENT_INFO.h"
#include "user/UserBase.h"
#include "user/items/ItemLists.h"

namespace Net::GProtocol {
namespace {

using namespace Match;
using Match::GameReward;

// Collects the message's values before any standing is changed, so the later steps can use them in
// a different order from the packet's.
struct GameResultPush {
  uint8_t noneResult = 0, versusType = 0, result = 0;
  bool isExercise = false;
  int rank = 0, rankPoint = 0, successive = 0;
  GameLoader game{.isNetMode = true, .isContinue = true};
  double startTime = 0, endTime = 0;
  Versus::eInningType innings{};
  GameReward reward;
  uint8_t missionType = 0, isAllClear = 0;
  int missionScore = 0;
  std::vector<int> missionTargets;
  PlayPointReport playPoints;
  uint8_t versusLevel = 0, eventPlayPoint = 0;
};

// This list sends one id per player, which serves as both `playerID` and `uniqueID`. The list of
// the user's own players below sends a `uniqueID` and a name instead.
std::vector<xPlayerData> OnRead_E_MATCH_GAME_RESULT_P_LIST(PacketRead& in) {
  return in.ReadList([&] {
    xPlayerData card;
    in.Into(card.playerID, card.enchant, card.rank);
    card.uniqueID = card.playerID;
    card.isAwakening = in.ReadByte() == 1;
    card.potentialGrade = in.ReadEnum<PotentialGrade>();
    card.isStatTransfer = in.ReadBoolean();
    ReadPlaces(in, card);
    return card;
  });
}

// Appends to `players`, so it must run after `ReadGame`, which assigns the whole list and would
// discard these entries.
void OnRead_E_MATCH_GAME_RESULT_MP_LIST(PacketRead& in, std::vector<xPlayerData>& players) {
  for (int left = in.ReadCount(); left > 0; --left) {
    xPlayerData& card = players.emplace_back(xPlayerData{.isMyPlayer = true});
    in.Into(card.uniqueID, card.playerName);
    ReadPlaces(in, card);
  }
}

void OnRead_E_MATCH_GAME_RESULT_PITCHER_RECORD(PacketRead& in, GameLoader& game) {
  // The packet is laid out by column: three ids, then three awake flags, then three ownership
  // flags, then three names, each in the order win, lose, save. Merging the four loops into one
  // would misread it.
  const std::array pitchers{&game.winPitcherInfo, &game.losePitcherInfo, &game.savePitcherInfo};
  for (auto* pitcher : pitchers) pitcher->pitcherUID = in.ReadInt32();
  for (auto* pitcher : pitchers) pitcher->IsAwakePitcher = in.ReadByte() == 1;
  for (auto* pitcher : pitchers) pitcher->IsMyPlayerPitcher = in.ReadBoolean();
  for (auto* pitcher : pitchers) pitcher->myPlayerName = in.ReadString();
}

void ReadPoints(PacketRead& in, GameReward& reward) {
  int match, active, addition, pickItem, pickCount, goldRate, unused, buffValue, buffReward, training;
  // `unused` takes a number that nothing here needs, but it must be read to keep the later ones in
  // place.
  in.Into(match, active, addition, pickItem, pickCount, goldRate, unused, buffValue, buffReward, training);
  reward.SetPickItem(pickItem, pickCount);
  reward.SetEventRate(goldRate);
  reward.AddRewardPoint(match, active, addition);
  reward.AddTrainingPoint(training);
  reward.SetPremiumBuff(buffValue, buffReward);
}

void ReadGame(PacketRead& in, GameLoader& game) {
  xTeamLoadInfo &away = game.awayTeamInfo, &home = game.homeTeamInfo;
  ReadInningScores(in, away.inningScore, home.inningScore);
  for (auto* team : {&away, &home}) team->players = OnRead_E_MATCH_GAME_RESULT_P_LIST(in);
  for (auto* team : {&away, &home}) team->changeDatas = ReadNumberedChanges(in);
  // Records come home team first, unlike the players and changes above, which come away team
  // first. Within a team, pitchers precede batters.
  for (auto* team : {&home, &away}) {
    team->pitcherRecords = ReadPlayerRecords(in);
    team->batterRecords = ReadPlayerRecords(in);
  }
  OnRead_E_MATCH_GAME_RESULT_PITCHER_RECORD(in, game);
  game.gameSituation = ReadPlayByPlay(in);
}

void ReadMyPlayers(PacketRead& in, GameResultPush& push) {
  OnRead_E_MATCH_GAME_RESULT_MP_LIST(in, push.game.awayTeamInfo.players);
  OnRead_E_MATCH_GAME_RESULT_MP_LIST(in, push.game.homeTeamInfo.players);
  push.playPoints.Read(in);
  // The play points count towards the reward here, while `OnRecv_E_MATCH_GAME_RESULT` books them
  // to the user's players later.
  push.reward.AddPlayPoint(push.playPoints.sum);
  push.versusLevel = in.ReadByte();
  for (int skillID : in.ReadIDs()) push.reward.SetMyPlayerBuff(skillID);
  push.eventPlayPoint = in.ReadByte();
}

GameResultPush ReadPush(PacketRead& in) {
  GameResultPush push;
  uint8_t unused;
  in.Into(push.noneResult, push.versusType, push.isExercise, push.result, unused, unused);
  // The play type isn't sent; it follows from `versusType`, which must therefore be read first.
  push.game.playType = Versus::Utility::GetPlayType(push.versusType);
  push.game.playInningType = in.ReadEnum<InningType>();
  push.game.playInning = in.ReadByte();
  in.Into(push.rank, push.rankPoint, push.successive);
  ReadPoints(in, push.reward);
  ReadGame(in, push.game);
  in.Into(push.startTime, push.endTime);
  push.innings = in.ReadEnum<Versus::eInningType>();

  for (ItemUnit item : ReadItemUnits(in)) push.reward.AddDecoItem(item.itemID, item.itemCount);
  push.reward.AddClubWarPoint(in.ReadInt64());
  for (ItemUnit item : ReadItemUnits(in)) push.reward.AddRecordRewardItem(item.itemID, item.itemCount);
  in.Into(push.missionType, push.missionScore, unused, push.isAllClear);
  push.missionTargets = in.ReadIDs();
  ReadMyPlayers(in, push);
  return push;
}

// Writes the pushed rank, points, streak and record mission into the mode's stored state. It
// overwrites the old mission score, so a caller that needs that score must save it beforehand.
void MoveStanding(const GameResultPush& push, VersusInfo& mode, bool isNewWeek) {
  mode.setInfo.SetVersusType(push.versusType);
  mode.setInfo.inningType = push.innings;
  VersusRateInfo& rate = mode.rateInfo;
  // A new week drops all the old counters by replacing the whole struct. The points are already
  // set in the new one, so `SetCurrSeasonCurrPoint` below finds the same value that it is given.
  if (isNewWeek) rate = {.currSeasonCurrPoint = push.rankPoint};
  rate.hasRestarted = isNewWeek;
  // The old rank has to be saved before the next line replaces it: going from 40 to 35 leaves 40
  // as previous and 35 as current. In a new week the struct has just been reset, so the previous
  // rank is its initial one.
  rate.prevRankRecord.SetRank(Versus::eRankRecordType::UserRank, rate.currRankUser());
  rate.currRankRecord.SetRank(Versus::eRankRecordType::UserRank, push.rank);
  rate.SetCurrSeasonCurrPoint(push.rankPoint);
  rate.nNowSuccessiveCount = push.successive;
  mode.noneResult = push.noneResult;

  mode.vsCurrRecordMission.btMissionType = push.missionType;
  mode.vsCurrRecordMission.nRecordScore = push.missionScore;
  mode.vsCurrRecordMission.btIsAllClear = push.isAllClear;
  mode.vsRecordMission.Cleanup();
  // The message brings only target values, so the other fields of these rewards keep their
  // defaults.
  for (int target : push.missionTargets) mode.vsRecordMission.AddRecordMissionReward({.nRecordTarget = target});
}

// Adds the user, team and starter, which the packet doesn't carry. The player list must be filled
// already for `PutStarterFirst` to have something to reorder.
void NameTeam(xTeamLoadInfo& info, const TeamInfo& team) {
  info.userID = team.userCode;
  info.teamID = team.teamID;
  info.PutStarterFirst(team.starter);
}

}  // namespace

Result OnRecv_E_MATCH_GAME_RESULT(PacketRead& reader, VersusMatchResult& info) {
  GameResultPush push = ReadPush(reader);
  VersusManager& versus = VersusManager::Inst();
  DataManager& record = *versus.matchDataMgr;
  NameTeam(push.game.awayTeamInfo, *record.teamMgr->awayTeam());
  NameTeam(push.game.homeTeamInfo, *record.teamMgr->homeTeam());
  if (!record.isClubWarMatch || !ClubManager::Inst().clubWarInfo.isOpenedClubWar()) push.reward.AddClubWarPoint(-1);

  versus.SetModeType(Versus::Utility::GetModeType(push.versusType, push.isExercise));
  // Fetched after `SetModeType`, so that it is the record of the mode just played.
  VersusInfo& mode = *versus.vsCurrent();
  bool isNewWeek = versus.vsDescInfo.isWeekOver();
  // Keeps the mission score from before this match, so it must precede `MoveStanding`. With 12
  // stored and 15 pushed, this holds 12 and the mission then holds 15. A new week starts from 0.
  versus.tempVsRecordScore = isNewWeek ? 0 : mode.vsCurrRecordMission.nRecordScore;
  versus.versusLevel = push.versusLevel;
  MoveStanding(push, mode, isNewWeek);
  push.playPoints.Book(versus.myPlayerPlayPointMgr);
  EVENT_INFO::SetPlayPoint(push.eventPlayPoint);
  push.game.ApplyMatchResult(record);
  push.reward.CopyTo(*record.gameReward);

  info.result = push.result;
  // Points at the manager's own record, so later changes to it show through `info`; the reward
  // below is a separate copy.
  info.vsInfo = &mode;
  info.rewardInfo = MakePtr<GameReward>(push.reward);
  info.SetPlayTime(push.startTime, push.endTime);
  Log::Warning("Reguler Season : playTime minute {0}", info.playTime.totalMinutes());
  versus.OnStatus(Versus::eStatus::MatchResult);
  UserBase::Inst().TrainingPoint_Add(push.reward.trainingPoint);
  NetworkManager::Inst().Disconnect(SERVER_TYPE::ASERVER);
  return Result::OK;
}

}  // namespace Net::GProtocol
