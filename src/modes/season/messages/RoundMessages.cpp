/*
 * Reports a finished round and takes the season on to the next one. Each sender packs state held
 * by the season manager. Each receiver checks the answer first, returns the refusal if there is
 * one, and then reads the fields in the order they were packed. The round senders refuse to run
 * while a game is open. After a game or a day off, the answer names the next round, which is
 * applied as the last step. The reward answer ends the stage instead.
 */
#include "modes/season/messages/RoundMessages.h"

#include "app/frame/Assert.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/messages/GameOnWire.h"
#include "modes/season/messages/RewardBlocks.h"
#include "modes/season/messages/SeasonRecordMessages.h"
#include "net/Request.h"
#include "user/items/ItemLists.h"
#include "user/trophies/TrophyRoomManager.h"

using enum PROTOCOL_TYPE;

namespace Net::GProtocol {
namespace {

const Season::MatchPlaying& round() { return season().pennantRace.matchPlaying; }

// Callers return `Result::Missing` on false, so nothing goes out for an open round.
bool IsRoundOver() {
  if (!round().IsRoundEnd()) LogMistake();
  return round().IsRoundEnd();
}

/// The stage and the round that come next, and how the user's club stands.
struct NextRound {
  // Members are initialized in the order of their declaration, so the round byte is read before
  // the series. Swapping the declarations of `index` and `series` would swap the reads as well.
  explicit NextRound(PacketRead& in) : index(in.ReadByte()), series(in.ReadEnum<SeasonSeries>()) {
    in.Into(pennantRaceRank, seriesRank, hasQualified);
  }
  void Apply(bool isCount) const {
    season().Next(series, index, isCount);
    // The packet holds the pennant race rank first, but `Result` takes the series rank first.
    season().Result(seriesRank, pennantRaceRank, hasQualified);
  }

  int index;
  SeasonSeries series;
  uint8_t pennantRaceRank = 0, seriesRank = 0;
  bool hasQualified = false;
};

/// Writes as many records as a one-byte count allows, and removes them from the list.
template <class Record>
void WriteSomeLines(PacketWriter& out, std::vector<Ptr<Record>>& lines) {
  // With 300 records the first call writes 255 and the second the remaining 45. An empty list
  // still writes a count of 0, which keeps the packet's layout.
  int count = std::min(Count(lines), UINT8_MAX);
  out.WriteCount<uint8_t>(count);
  for (const Ptr<Record>& line : std::span(lines).first(count)) {
    out.Write(line->uID);
    for (int type = 0; type < Count(RecordValues()); ++type) out.Write(uint16_t((*line)[type]));
  }
  // Removing what was written is what lets the loop in `OnSend_N_SEASON_MATCHEND` come to an end.
  lines.erase(lines.begin(), lines.begin() + count);
}

}  // namespace

Result OnSend_R_SEASON_MATCHEND() {
  if (!IsRoundOver()) return Result::Missing;
  auto game = [](PacketWriter& out, const auto& play) { GameOnWire::Of(*play).Write(out); };
  const Ptr<IRecord>& mvp = round().mvpRecord;
  // The MVP is named only if he belongs to the user's team; otherwise the field is 0.
  return Request(R_SEASON_MATCHEND, Counted<uint8_t>(round().roundMatches, game),
                 mvp && mvp->teamID == season().userTeamID() ? mvp->subID : 0);
}

Result OnRecv_A_SEASON_MATCHEND(PacketRead& in, SeasonMatchResult& info) {
  if (Result result = Answer(R_SEASON_MATCHEND, in); !result.isOK()) return result;
  GameEarnings earnings;
  earnings.result = in.ReadByte();
  NextRound next(in);
  earnings.ReadPoints(in, /*withMvp*/ true);
  // The combo count arrives before the mission it belongs to, so it is held here until the mission
  // has been read.
  uint8_t combo;
  in.Into(earnings.gold, earnings.seasonActionPoints, combo);
  earnings.ReadCards(in);
  auto clears = in.ReadList([&] { return MissionClearOnWire::Read(in); });
  earnings.ReadItems(in);
  Season::MatchMission::Info mission = ReadMatchMission(in, /*withProgress*/ true);
  mission.comboCount = combo;
  earnings.ReadTimes(in);
  earnings.ReadDecoys(in);
  earnings.ReadPlayPoints(in);
  for (int left = in.ReadCount(); left > 0; --left) earnings.reward.SetMyPlayerBuff(in.ReadInt32());
  earnings.ReadEvents(in);

  // If `Book` returns false, the missions and the next round are left alone, yet the answer still
  // counts as OK.
  if (!earnings.Book(info)) return Result::OK;
  ApplyMissionClears(clears);
  season().matchMission.ApplyMission(mission);
  next.Apply(/*isCount*/ true);
  return Result::OK;
}

Result OnSend_R_SEASON_BREAKTIME() {
  if (!IsRoundOver()) return Result::Missing;
  // A day off needs no full game: the head and the two pitchers' awakening flags are enough.
  auto write = [](PacketWriter& out, const auto& play) {
    GameOnWire game = GameOnWire::Of(*play);
    game.WriteHead(out);
    out.Write(game.away.pitcher.IsAwakePitcher, game.home.pitcher.IsAwakePitcher);
  };
  return Request(R_SEASON_BREAKTIME, uint8_t(season().settings.playRoster()),
                 Counted<uint8_t>(round().roundMatches, write));
}

Result OnRecv_A_SEASON_BREAKTIME(PacketRead& in) {
  if (Result result = Answer(R_SEASON_BREAKTIME, in); !result.isOK()) return result;
  NextRound next(in);
  // The braces fix the order of evaluation: the card's id is read first, then its stamina.
  ApplyCardForms(in.ReadList([&] { return CardForm{.uniqueID = in.ReadInt32(), .stamina = in.ReadUInt16()}; }));
  season().OnStatus(SeasonStatus::Playing);
  next.Apply(/*isCount*/ false);
  return Result::OK;
}

Result OnSend_N_SEASON_MATCHEND(int league) {
  if (!IsRoundOver()) return Result::Missing;
  Season::MatchPlaying::PlayerRecords lines = round().GatherAIPlayerRecords(league);
  if (!lines.isValid()) Log::Info("[SEASON] AI-Match's player record isn't gather!");
  // This result is returned when there are no records to send, because the loop then doesn't run.
  Result result{0, 1002};
  // 300 batters and 100 pitchers take two packets: 255 and 100, then 45 and 0.
  while (!lines.batters.empty() || !lines.pitchers.empty()) {
    result = Notify(N_SEASON_MATCHEND, [&](PacketWriter& out) {
      WriteSomeLines(out, lines.batters);
      WriteSomeLines(out, lines.pitchers);
    });
  }
  return result;
}

Result OnSend_R_SEASON_REWARD() {
  // Failing to refresh the awards is only logged; the request goes out with whatever
  // `GatherAwardPlayers` finds.
  if (!season().RefreshAwardPlayers(true)) Log::Warning("[SEASON] award player(s) isn't exists!");
  auto award = [](PacketWriter& out, const Season::PlayerAwardInfo& it) {
    out.Write(uint8_t(it.type), uint8_t(it.ranking), it.playerID(), season().ConvertToSeasonTeamID(it.teamID()));
  };
  return Request(R_SEASON_REWARD, Counted<uint8_t>(season().leaders.playerAwardMgr.GatherAwardPlayers(), award));
}

Result OnRecv_A_SEASON_REWARD(PacketRead& in) {
  if (Result result = Answer(R_SEASON_REWARD, in); !result.isOK()) return result;
  auto next = in.ReadEnum<SeasonSeries>();
  // This is a copy. The values read below reach the season through `EndStage`.
  Season::ProvidedRewardInfo provided = season().rewardInfo.providedRewardInfo;
  in.Into(provided.seasonMVP, provided.seasonRank, provided.goldenGlove, provided.playerRecord);
  std::ranges::copy(ReadItemUnits(in), std::back_inserter(provided.rewardItems));
  TrophyRoomManager::Inst().AddTrophies(in.ReadIDs());

  EndStage(provided, next);
  return Result::OK;
}

}  // namespace Net::GProtocol
