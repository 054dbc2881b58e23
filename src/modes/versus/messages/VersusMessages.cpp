/*
 * Sends the ranked lobby's requests and applies the server's answers and events to
 * `VersusManager`, mostly to the `VersusInfo` of one mode. Many messages name their mode with a
 * byte that `ReadMode` resolves, while the mission change and renewal act on the manager's current
 * mode, which the info and history answers set. Larger answers are built in a local value and
 * moved into the stored record once read. Fields are read in packet order, so the order of the
 * reads is part of the protocol.
 */
#include "modes/versus/messages/VersusMessages.h"

#include "cards/PlayerBase.h"
#include "cards/records/TeamRecord.h"
#include "cards/utility/SearchUtility.h"
#include "economy/ads/AdManager.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/VersusUtility.h"
#include "net/ReadArray.h"
#include "net/Request.h"
#include "user/Balances.h"
#include "user/UserBase.h"
#include "user/trophies/TrophyRoomManager.h"

using namespace Versus;

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;

VersusManager& Manager() { return VersusManager::Inst(); }
/// Reads the byte for a ranked mode, and returns the user's record in that mode. 0 means `Action`, any other value
/// `Simulation`.
VersusInfo& ReadMode(PacketRead& in) { return *Manager().GetVersusInfo(Utility::GetModeType(in.ReadByte())); }

// Braced initializers are evaluated from left to right, so the order of the fields here is the
// order of the bytes. Reordering `UserRankInfo` means the wire order no longer fits this form.
std::vector<UserRankInfo> ReadRankers(PacketRead& in) {
  return in.ReadList([&] {
    return UserRankInfo{.ranking = in.ReadInt32(),
                        .rankPoint = in.ReadInt32(),
                        .prevRanking = in.ReadInt32(),
                        .userIndex = in.ReadInt32(),
                        .userDevision = in.ReadByte(),
                        .userTeamNo = in.ReadByte(),
                        .userNational = in.ReadByte(),
                        .userTeamName = in.ReadString()};
  });
}

// Reads one number for each type below `Max`, so adding a type to `eRankRecordType` also changes
// how many bytes are consumed.
VersusRankRecordInfo ReadRanks(PacketRead& in) {
  VersusRankRecordInfo ranks;
  for (int type = 0; type < ToInt(eRankRecordType::Max); ++type) ranks.SetRank(eRankRecordType(type), in.ReadInt32());
  return ranks;
}

void ReadRate(PacketRead& in, VersusRateInfo& rate) {
  rate.SetCurrSeasonCurrPoint(in.ReadInt32());
  rate.currRankRecord = ReadRanks(in);
  rate.prevRankRecord = ReadRanks(in);
  in.Into(rate.nWinCount, rate.nDrawCount, rate.nLoseCount, rate.nNowSuccessiveCount, rate.nMaxSuccessiveCount,
          rate.nBatterHomerunCount, rate.nPitcherStrikeOutCount);
  // A negative streak is stored as 0: -3 becomes 0, while 4 stays 4.
  rate.nNowSuccessiveCount = std::max(rate.nNowSuccessiveCount, 0);
}

// Leaves `btIsAllClear` at its default, since the weekly renewal doesn't send it.
// `OnRecv_A_VERSUS_INFO` reads that byte itself, directly afterwards.
CurrRecordMission ReadCurrentMission(PacketRead& in) {
  return {.btMissionType = in.ReadByte(),
          .nRecordScore = in.ReadInt32(),
          .nRecordTargetScore = in.ReadInt32(),
          .nRewardItem = in.ReadInt32()};
}

// Replaces the list of missions but reads no rewards. The full answer reads those next, whereas
// the answer to a change goes on using the ones in the copy it passes in.
void ReadMissions(PacketRead& in, RecordMission& missions) {
  in.Into(missions.btCurrentMission, missions.btChangeCount);
  missions.ClearRecordMission();
  for (int left = in.ReadCount(); left > 0; --left)
    missions.AddRecordMission({.btMissionType = in.ReadByte(),
                               .nRecordValue = in.ReadInt32(),
                               .btClearStep = in.ReadByte(),
                               .btMissionState = in.ReadByte()});
}

/// Reads the gold and the trophies with which both weekly messages end, credits them, and returns the trophies.
std::vector<int> TakeGoldAndTrophies(PacketRead& in) {
  int64_t gold = in.ReadInt64();
  std::vector<int> trophies = in.ReadIDs();

  // Both values are read before either is credited.
  ApplyBalance(E_GAME_MONEY::eGM_POINT, gold);
  TrophyRoomManager::Inst().AddTrophies(trophies);
  return trophies;
}

// One card's counters in one mode. `mode` points into the manager's own records, so storing
// through it changes them directly.
struct PlayerEntry {
  int uniqueID;
  VersusInfo* mode;
  /// As many counters as a pitcher has; a batter's last ones are unused.
  std::array<int16_t, 18> values;
};

std::vector<PlayerEntry> ReadPlayerEntries(PacketRead& in) {
  return in.ReadList([&] { return PlayerEntry{in.ReadInt32(), &ReadMode(in), ReadArray<int16_t, 18>(in)}; });
}

// Creates a record for each entry in the entry's own mode. `make` selects the batter or the
// pitcher factory, and `Record::Type::RecordMax` limits how many of the 18 values are used.
template <class Record>
void Store(std::span<const PlayerEntry> entries, Ptr<Record> (VersusInfo::*make)(const PlayerBase&, int)) {
  for (const auto& [uniqueID, mode, values] : entries) {
    Ptr<PlayerBase> card = Manage::Utility::FindPlayerCard(uniqueID);
    // Entries whose card can't be found are skipped; the others are still stored.
    if (!card) continue;
    Ptr<Record> record = (mode->*make)(*card, UserBase::Inst().TeamID());
    for (int i = 0; i < ToInt(Record::Type::RecordMax); ++i) record->SetRecord(typename Record::Type(i), At(values, i));
  }
}

// Shared by the ticket answer and the match start, which both carry the count followed by the
// refill time.
Result TakeTickets(PacketRead& in) {
  auto [count, refillTime] = ReadArray<int, 2>(in);
  Manager().vsDescInfo.SetTicketCount(count, refillTime);
  return Result::OK;
}

// Both kinds of join send the same five fields in this order; only the protocol id differs.
Result RequestJoin(PROTOCOL_TYPE id, const VersusSetInfo& set) {
  return Request(id, set.btRosterNum(), set.btVersusType(), set.btActionType(), set.btMatchInning(), set.isAD);
}

}  // namespace

Result OnSend_R_VERSUS_INFO(eModeType modeType) { return Request(R_VERSUS_INFO, uint8_t(modeType)); }

Result OnRecv_A_VERSUS_INFO(PacketRead& in) {
  Answered(R_VERSUS_INFO);
  VersusInfo& stored = ReadMode(in);
  // Works on a copy, so that what this answer doesn't bring, such as the match history, survives
  // when the whole record is written back.
  VersusInfo info = stored;
  auto [seasonNo, seasonExpire, ticketCnt, refillTime] = ReadArray<int, 4>(in);
  info.seasonNo = seasonNo;
  info.vsCurrRecordMission = ReadCurrentMission(in);
  info.vsCurrRecordMission.btIsAllClear = in.ReadByte();
  ReadRate(in, info.rateInfo);
  info.penaltyPoint = in.ReadInt32();
  // The copy still holds the earlier rankers, which would otherwise remain beside the new ones.
  info.rankerInfos.Clear();
  for (const UserRankInfo& ranker : ReadRankers(in)) info.rankerInfos.Add(ranker);
  info.rankerInfos.Sort();

  stored = std::move(info);
  // Makes this the current mode, on which later mission changes and renewals act.
  Manager().SetModeType(stored.modeType());
  Manager().SetVersusDescInfo(0, seasonNo, seasonExpire, ticketCnt, refillTime);
  return Result::OK;
}

Result OnRecv_E_VERSUS_WEEKLY_REWARD(PacketRead& in, eModeType& modeType) {
  ResultInfo result{.seasonNo = in.ReadInt32()};
  VersusInfo& info = ReadMode(in);
  int unused;
  in.Into(result.rankPoint, result.playCount, unused, result.rank_Point, result.rank_Successive, result.rank_HomeRun,
          result.rank_StrikeOut);
  RewardInfo reward;
  for (int left = in.ReadCount(); left > 0; --left) {
    ItemUnit item{in.ReadInt32(), in.ReadInt32()};
    auto type = RewardInfo::Type(in.ReadByte());
    // The type byte is read before this check, so a dropped invalid item doesn't shift the next
    // one.
    if (item.isValid()) reward.rewardItems.push_back({type, item});
  }
  // Credited before the season is checked, so gold and trophies arrive even when the message holds
  // no week's result.
  reward.trophyRewards = TakeGoldAndTrophies(in);

  modeType = eModeType::Max;
  // A season below 1 means that there is no result. The stored result and rewards stay as they
  // were, and the caller sees `Max`.
  if (result.seasonNo < 1) return Result::OK;
  modeType = info.modeType();
  info.resultInfo = result;
  info.rewardInfo = std::move(reward);
  // The result counts only if enough matches were played. While this is set, the lobby's list item
  // offers the previous result in place of joining.
  info.isPrevResultValid = result.playCount >= Utility::minMatchCount();
  return Result::OK;
}

Result OnRecv_E_VERSUS_WEEKLY_REWARD_EX(PacketRead& in) {
  TakeGoldAndTrophies(in);
  return Result::OK;
}

Result OnSend_R_VERSUS_PLAYER_RECORD() { return Request(R_VERSUS_PLAYER_RECORD); }

Result OnRecv_A_VERSUS_PLAYER_RECORD(PacketRead& in) {
  Answered(R_VERSUS_PLAYER_RECORD);
  // Two declarators in one statement are initialized in order, so the batters are read first. Both
  // lists are complete before the old records are reset.
  auto batters = ReadPlayerEntries(in), pitchers = ReadPlayerEntries(in);
  Manager().ResetPlayerRecords();
  Store(batters, &VersusInfo::MakeBatterRecord);
  Store(pitchers, &VersusInfo::MakePitcherRecord);
  return Result::OK;
}

Result OnSene_R_VERSUS_RANKING_USER(Match::PlayType playType, eRankType rankType) {
  Result result =
      Request(R_VERSUS_RANKING_USER, Utility::GetVersusType(playType), Utility::ConvertToRankTypeByByte(rankType));
  // Remembered only if the request went out, because the answer may fall back on it.
  if (result.isOK()) Manager().tempRankTypeIdx = rankType;
  return result;
}

Result OnRecv_A_VERSUS_RANKING_USER(PacketRead& in, UserRankList& rankInfos) {
  Answered(R_VERSUS_RANKING_USER);
  eModeType mode = ReadMode(in).modeType();
  uint8_t rankType = in.ReadByte();
  rankInfos = {.modeType = mode,
               .rankType = rankType == 0 ? Manager().tempRankTypeIdx : Utility::ConvertToByteByRankType(rankType),
               .pageNumber = 1,
               .userRankList = ReadRankers(in)};
  rankInfos.Sort();
  return Result::OK;
}

Result OnSend_R_VERSUS_HISTORY(eModeType modeType) {
  if (modeType == eModeType::Friendly) return Result::Locked;
  // The comparison yields 1 for `Simulation` and 0 otherwise, which matches how `ReadMode`
  // interprets the byte.
  return Request(R_VERSUS_HISTORY, modeType == eModeType::Simulation);
}

Result OnRecv_A_VERSUS_HISTORY(PacketRead& in) {
  Answered(R_VERSUS_HISTORY);
  VersusInfo& info = ReadMode(in);
  auto [startDate, nowDate] = ReadArray<int, 2>(in);
  History history;
  for (int left = in.ReadCount(); left > 0; --left) {
    history.AddMatchPoint({.vsTeamID = in.ReadInt32(),
                           .vsTeamName = in.ReadString(),
                           .vsTeamNational = in.ReadByte(),
                           .homeScore = in.ReadInt16(),
                           .awayScore = in.ReadInt16(),
                           .result = in.ReadByte(),
                           .rankPoint = in.ReadInt32(),
                           .matchType = in.ReadByte(),
                           .btMyTeam = in.ReadByte()});
  }
  for (int left = in.ReadCount(); left > 0; --left) history.AddDayPoint({in.ReadInt32(), in.ReadInt32()});
  // Called once both the matches and the daily points are in, and before the history is moved into
  // the stored record.
  history.OnLoadEnding(startDate, nowDate);

  info.vsHistory = std::move(history);
  Manager().SetModeType(info.modeType());
  return Result::OK;
}

Result OnSene_R_VERSUS_TICKET(int currentTickCount) { return Request(R_VERSUS_TICKET, currentTickCount); }

Result OnRecv_A_VERSUS_TICKET(PacketRead& in) {
  Result result = Answer(R_VERSUS_TICKET, in);
  // The counts are read only after a success; a refusal leaves the tickets unchanged.
  return result.isOK() ? TakeTickets(in) : result;
}

Result OnRecv_E_VERSUS_COMMERCIAL_UPDATE(PacketRead& in) {
  auto [tickets, watched, most] = ReadArray<int, 3>(in);
  bool isEnable = in.ReadByte() == 1;
  AdManager::Inst().AddCountLimitDic(ADCOUNTLIMIT::LiveBattle, {isEnable, watched, most, in.ReadInt32()});
  // Sets the count alone, since this event brings no refill time and `SetTicketCount` would need
  // one.
  Manager().vsDescInfo.ticketCount = tickets;
  return Result::OK;
}

Result OnSend_R_VERSUS_RECORD_MISSION_INFO(int seasonNum, uint8_t type) {
  return Request(R_VERSUS_RECORD_MISSION_INFO, seasonNum, type);
}

Result OnRecv_A_VERSUS_RECORD_MISSION_INFO(PacketRead& in) {
  if (Result result = Answer<int>(R_VERSUS_RECORD_MISSION_INFO, in); !result.isOK()) return result;
  VersusInfo& info = ReadMode(in);
  // Starts empty, so rewards from an earlier answer don't linger once this replaces the stored
  // set.
  RecordMission missions;
  ReadMissions(in, missions);
  for (int left = in.ReadCount(); left > 0; --left)
    missions.AddRecordMissionReward({.btMissionType = in.ReadByte(),
                                     .btMissionclass = in.ReadByte(),
                                     .nRecordTarget = in.ReadInt32(),
                                     .nRewardItem = in.ReadInt32(),
                                     .nRewardCount = in.ReadInt32()});
  info.vsRecordMission = std::move(missions);
  return Result::OK;
}

Result OnSend_R_VERSUS_RECORD_MISSION_CHANGE(int versusSeason, uint8_t type, uint8_t currMission, uint8_t changeCount) {
  return Request(R_VERSUS_RECORD_MISSION_CHANGE, versusSeason, type, currMission, changeCount);
}

Result OnRecv_A_VERSUS_RECORD_MISSION_CHANGE(PacketRead& in) {
  // The answer begins with a number. If nothing follows, it says why the server refuses; if missions follow, it means
  // nothing.
  if (Result result = Answer<int>(R_VERSUS_RECORD_MISSION_CHANGE, in); !result.isOK() && in.remaining() == 0)
    return result;
  VersusInfo* info = Manager().vsCurrent();
  // Returns before the cash is read or applied, so without a current mode nothing changes.
  if (!info) return Result::Failed;
  int64_t cash = in.ReadInt64();
  // Copied rather than started afresh, because the answer brings no rewards and the lookup below
  // needs the known ones.
  RecordMission missions = info->vsRecordMission;
  ReadMissions(in, missions);

  ApplyBalance(E_GAME_MONEY::eGM_CASH, cash);
  const RecordMissionRewardInfo* goal = missions.GetRecordMissionRewardInfo(missions.btCurrentMission);
  // The new mission starts with a score of 0. If mission 3 has a reward with target 50 and item 7,
  // this becomes {3, 0, 50, 7}; without a reward, target and item are 0. `goal` comes from
  // `missions`, so it has to be used before the move below.
  info->vsCurrRecordMission = {missions.btCurrentMission, 0, goal ? goal->nRecordTarget : 0,
                               goal ? goal->nRewardItem : 0};
  info->vsRecordMission = std::move(missions);
  return Result::OK;
}

Result OnRecv_E_VERSUS_WEEKLY_RECORD_MISSION_RENEW(PacketRead& in) {
  VersusInfo* info = Manager().vsCurrent();
  if (!info) return Result::Failed;
  info->vsCurrRecordMission = ReadCurrentMission(in);
  // Flags that the mission was replaced by the server, not by the user's own request.
  info->isChangeMission = true;
  return Result::OK;
}

Result OnSend_R_VERSUS_AI_JOIN(const VersusSetInfo& sInfo) { return RequestJoin(R_VERSUS_AI_JOIN, sInfo); }
Result OnRecv_A_VERSUS_AI_JOIN(PacketRead& in) { return Answer(R_VERSUS_AI_JOIN, in); }
Result OnSend_R_VERSUS_JOIN(const VersusSetInfo& sInfo) { return RequestJoin(R_VERSUS_JOIN, sInfo); }
Result OnRecv_A_VERSUS_JOIN(PacketRead& in) { return Answer(R_VERSUS_JOIN, in); }
Result OnSend_R_VERSUS_CANCEL() { return Request(R_VERSUS_CANCEL); }
Result OnRecv_A_VERSUS_CANCEL(PacketRead& in) { return Answer(R_VERSUS_CANCEL, in); }
// Here the server's byte itself becomes the result, with no request to answer.
Result OnRecv_E_VERSUS_CANCEL(PacketRead& in) { return Result(in.ReadByte()); }

Result OnRecv_E_VERSUS_MATCHING(PacketRead& in, int& eventType) {
  Packet::Unlock(E_VERSUS_MATCHING);
  eventType = in.ReadByte();
  // The id and the address are read in statements of their own because C++ doesn't fix the order
  // in which a call's arguments are evaluated. Only the last read, the port, can stand inside the
  // call.
  uint32_t matchID = in.ReadUInt32();
  std::string address = in.ReadStringA();
  Manager().SetMatchInfo(matchID, address, in.ReadUInt16());
  return Result::OK;
}

Result OnRecv_E_VERSUS_MATCHSTART(PacketRead& in) { return TakeTickets(in); }

}  // namespace Net::GProtocol
