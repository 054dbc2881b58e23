#include "modes/challenge/ChallengeManager.h"
#include "modes/challenge/messages/ChallengeMessages.h"
#include "net/Request.h"

using Challenge::ActionType;
using Challenge::ListInfo;
using Progress = ChallengeManager::Progress;
using enum PROTOCOL_TYPE;

namespace Net::GProtocol {
namespace {

ActionType ReadActionType(PacketRead& in) { return in.ReadEnum<ActionType>(); }

Ptr<ListInfo> ReadWeeklyEntry(PacketRead& in, int season) {
  ListInfo it{.isUser = true, .challengeSeason = season};
  it.rankType = in.ReadByte();
  it.actionType = ReadActionType(in);
  it.rank = in.ReadByte();
  in.Into(it.teamUID, it.gameIndex, it.teamName, it.playCount, it.totalWinCount, it.maxWinCount, it.nCreateDate,
          it.nEndDate);
  return MakePtr<ListInfo>(std::move(it));
}

Ptr<ListInfo> ReadEventEntry(PacketRead& in) {
  ListInfo it;
  it.eventTID = in.ReadInt32();
  it._sortOrder = in.ReadByte();
  in.Into(it.teamUID, it.playCount, it.totalWinCount, it.maxWinCount);
  it.actionType = ReadActionType(in);
  in.Into(it.btStartInning, it.btPitcherIndex);
  it._lstReward = {{in.ReadInt32(), in.ReadInt32()}, {in.ReadInt32(), in.ReadInt32()}};
  in.Into(it.nCreateDate, it.nEndDate);
  return MakePtr<ListInfo>(std::move(it));
}

Progress ReadWeeklyProgress(PacketRead& in) {
  return {.challengeSeason = in.ReadInt32(),
          .teamUID = in.ReadInt32(),
          .gameIndex = in.ReadInt32(),
          .rankType = in.ReadByte(),
          .actionType = ReadActionType(in),
          .myWinCount = in.ReadInt32(),
          .isReward = in.ReadByte() == 1,
          .nClearData = in.ReadInt32()};
}

Progress ReadEventProgress(PacketRead& in) {
  Progress it;
  int eventTID;
  in.Into(eventTID, it.teamUID, it.myWinCount, it.isReward, it.nClearData);
  return it;
}

}  // namespace

Result OnSend_R_CHALLENGE_LIST() { return Request(R_CHALLENGE_LIST); }

Result OnRecv_A_CHALLENGE_LIST(PacketRead& in) {
  // The first byte says why the server refuses, but only when nothing follows. Before a list it has no meaning.
  Result refusal = Answer(R_CHALLENGE_LIST, in);
  if (!refusal.isOK() && in.remaining() == 0) return refusal;
  int season, settingTerm, rewardTerm;
  in.Into(season, settingTerm, rewardTerm);
  auto weekly = in.ReadList([&] { return ReadWeeklyEntry(in, season); });
  auto events = in.ReadList([&] { return ReadEventEntry(in); });
  auto weeklyProgress = in.ReadList([&] { return ReadWeeklyProgress(in); });
  auto eventProgress = in.ReadList([&] { return ReadEventProgress(in); });
  auto previous = in.ReadList([&] { return ReadWeeklyEntry(in, season - 1); });
  auto previousProgress = in.ReadList([&] { return ReadWeeklyProgress(in); });
  for (const auto* running : {&weekly, &events}) {
    for (const Ptr<ListInfo>& it : *running) it->totalWinCount = std::min(it->totalWinCount, it->maxWinCount);
  }

  ChallengeManager& challengeMgr = ChallengeManager::Inst();
  // `A_GAMEMODE_LOBBY_INFO` has named the season, too, but a new one may have begun since.
  challengeMgr.SetPlayerPrefs(season);
  challengeMgr.teamSettingSeason = settingTerm;
  challengeMgr.teamChoiceRewardSeason = rewardTerm;
  challengeMgr.lstListInfo = std::move(weekly);
  challengeMgr.lstEventListInfo = std::move(events);
  challengeMgr.lstPrevListInfo = std::move(previous);
  for (const Progress& progress : weeklyProgress) challengeMgr.SetListInfo(progress);
  for (const Progress& progress : eventProgress) challengeMgr.SetEventListInfo(progress);
  for (const Progress& progress : previousProgress) challengeMgr.SetPrevListInfo(progress);
  return Result::OK;
}

Result OnSend_R_CHALLENGE_REWARD(const ListInfo& listInfo) {
  return Request(R_CHALLENGE_REWARD, !listInfo.isUser, listInfo.challengeSeason, listInfo.teamUID, listInfo.gameIndex,
                 uint8_t(listInfo.rankType), uint8_t(listInfo.actionType));
}

Result OnRecv_A_CHALLENGE_REWARD(PacketRead& in) { return Answer(R_CHALLENGE_REWARD, in); }

}  // namespace Net::GProtocol
