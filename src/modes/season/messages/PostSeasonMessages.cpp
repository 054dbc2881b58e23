/*
 * Keeps the post-season's bracket in step with the server: loads seeds and played games, reports
 * finished rounds and simulated games, and books the rewards. The requests that report games first
 * check that the stage or round is over, and send nothing otherwise. Each answer is checked with
 * `Answer` before its fields are read. An answer that moves the season on does so through
 * `season().Next`, directly or by `EndStage`.
 */
#include "modes/season/messages/PostSeasonMessages.h"

#include "app/frame/Assert.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/messages/GameOnWire.h"
#include "modes/season/messages/RewardBlocks.h"
#include "net/Request.h"
#include "user/items/ItemLists.h"
#include "user/trophies/TrophyRoomManager.h"

using enum PROTOCOL_TYPE;

namespace Net::GProtocol {
namespace {

Season::PostSeason& bracket() { return season().postSeason; }

// The team id is still the season's here; `ApplySeed` converts it. The ids in a `PlayedGame` are
// already the client's, because `GameOnWire::ReadSides` converts them.
struct Seed {
  int teamID, ranking, seedNo;
};

struct PlayedGame {
  SeasonSeries stage;
  GameOnWire game;
};

void ApplySeed(const Seed& seed) {
  Ptr<Season::Team> team = season().teamMgr.FindTeam(season().ConvertToUserTeamID(seed.teamID));
  if (!team) return LogMistake();
  // A ranking that differs from the client's own is only logged; the server's is then applied. An
  // unknown team is skipped.
  if (team->ranking() != seed.ranking)
    Log::Info("[SEASON] team({0}) ranking({1} != {2}) error!", team->teamID, seed.ranking, team->ranking());
  team->seedNo = seed.seedNo;
  team->rankInfo->ApplyTeamRanking(seed.ranking, 0);
}

// Enters one played game in its series. A game whose series cannot be found is ignored; if only
// its round is missing, this is logged and the series is refreshed anyway.
void EnterGame(SeasonSeries stage, const GameOnWire& game) {
  int awayID = game.away.teamID, homeID = game.home.teamID;
  Season::PostSeason::Series series = bracket().FindScheduleByMatchTeam(stage, awayID, homeID);
  if (!series) return;
  if (Ptr<Season::MatchInfo> scheduled = series->FindRoundMatch(game.round, awayID, homeID)) {
    game.ApplyTo(*scheduled);
  } else {
    Log::Error("[SEASON] {3} round({0}) match({1} vs {2}) find is faild!", game.round, awayID, homeID, stage);
  }
  series->RefreshSeries(season().teamMgr);
  // When this game completes its stage, the next one is prepared at once, so that the games of
  // that stage, which follow in the sorted list, can find their series.
  if (bracket().IsSeriesEnding(stage) && !season().ApplyNextSeries(SeasonSeries(ToInt(stage) + 1))) LogMistake();
}

}  // namespace

Result OnSend_R_SEASON_POSTSEASON_INFO() { return Request(R_SEASON_POSTSEASON_INFO); }

Result OnRecv_A_SEASON_POSTSEASON_INFO(PacketRead& in) {
  if (Result result = Answer(R_SEASON_POSTSEASON_INFO, in); !result.isOK()) return result;
  // Braces evaluate their values from left to right, so the reads follow the message. Function
  // arguments in parentheses would not guarantee that order.
  auto seeds = in.ReadList([&] { return Seed{in.ReadInt32(), in.ReadByte(), in.ReadByte()}; });
  auto games = in.ReadList([&] {
    PlayedGame played{in.ReadEnum<SeasonSeries>(), {.round = in.ReadByte()}};
    GameOnWire::ReadSides(in, played.game.home, played.game.away);
    return played;
  });

  if (!bracket().isValid) Log::Error("[SEASON] Post-Season object isn't valid!");
  for (const Seed& seed : seeds) ApplySeed(seed);
  // The seeds are in place before this call, and no game is entered if it fails.
  if (!season().ApplyPostSeason()) return Result::Failed;
  // A stage's games can only be found once the winners of the stage before have moved on.
  std::ranges::stable_sort(games, {}, [](const PlayedGame& it) { return std::pair(it.stage, it.game.round); });
  for (const auto& [stage, game] : games) EnterGame(stage, game);
  return Result::OK;
}

Result OnSend_R_SEASON_POSTSEASON_SIMULATION(SeasonSeries seriesType, int sendStartRoundIndex) {
  if (!bracket().IsSeriesEnding(seriesType)) {
    Log::Error("[SEASON] {0} isn't ending!", season().seriesType());
    return Result::Missing;
  }
  Season::Matches games = bracket().GatherResultMatches(seriesType, sendStartRoundIndex);
  if (games.empty()) {
    Log::Error("[SEASON] {0} match.result isn't exists!", season().seriesType());
    return {0, 1002};
  }
  // `WriteHead` has no flags about the pitchers, so they are added here. The round goes out as its
  // index, not as the `round` that `GameOnWire` holds.
  auto write = [](PacketWriter& out, const Ptr<Season::MatchInfo>& game) {
    GameOnWire::Of(*game).WriteHead(out.Write(uint8_t(game->roundIndex())));
    out.Write(game->homeIsMyPlayer, game->awayIsMyPlayer, game->awayIsAwakening, game->homeIsAwakening);
  };
  return Request(R_SEASON_POSTSEASON_SIMULATION, Counted<uint8_t>(games, write));
}

Result OnRecv_A_SEASON_POSTSEASON_SIMULATION(PacketRead& in) {
  constexpr int kGameBytes = 25;
  if (Result result = Answer(R_SEASON_POSTSEASON_SIMULATION, in); !result.isOK()) return result;
  int next = ToInt(in.ReadEnum<SeasonSeries>()), seriesRank = in.ReadByte();
  // The client decided these games itself, so their list is skipped: a count in one byte, then 25
  // bytes for each game. Two games make 50 bytes. The skip is needed to reach the trophies behind
  // it.
  in.ReadBytes(in.ReadByte() * kGameBytes);
  TrophyRoomManager::Inst().AddTrophies(in.ReadIDs());

  // The answer names the stage that comes next, so the reported one is the stage before it. A
  // mismatch with the bracket is only logged.
  auto reported = SeasonSeries(next - 1);
  if (!bracket().isValid || !bracket().IsSeriesEnable(reported) || !bracket().IsSeriesEnding(reported)) LogMistake();
  season().Result(seriesRank);
  // Beyond `SeriesResult` there is no stage to go to, so the season then stays at the reported
  // one.
  season().Next(next > ToInt(SeasonSeries::SeriesResult) ? reported : SeasonSeries(next), 0, false);
  return Result::OK;
}

// Reports the whole round at once, the other teams' games included, and so only when all of it has
// ended.
Result OnSend_R_SEASON_POSTSEASON_MATCHEND() {
  if (!bracket().matchPlaying.IsRoundEnd()) {
    LogMistake();
    return Result::Missing;
  }
  auto game = [](PacketWriter& out, const auto& play) { GameOnWire::Of(*play).Write(out); };
  return Request(R_SEASON_POSTSEASON_MATCHEND, Counted<uint8_t>(bracket().matchPlaying.roundMatches, game));
}

Result OnRecv_A_SEASON_POSTSEASON_MATCHEND(PacketRead& in, SeasonMatchResult& info) {
  if (Result result = Answer(R_SEASON_POSTSEASON_MATCHEND, in); !result.isOK()) return result;
  GameEarnings earnings;
  earnings.result = in.ReadByte();
  auto nextSeries = in.ReadEnum<SeasonSeries>();
  uint8_t seriesRank, nextRound, combo;
  in.Into(seriesRank, nextRound);
  earnings.ReadPoints(in, /*withMvp*/ false);
  in.Into(earnings.seasonActionPoints, combo, earnings.gold);
  earnings.ReadCards(in);
  Season::MatchMission::Info mission = ReadMatchMission(in, /*withProgress*/ false);
  // The combo comes earlier in the answer than the mission it belongs to, so it is kept aside
  // until the mission has been read.
  mission.comboCount = combo;
  earnings.ReadTimes(in);
  earnings.ReadItems(in);
  earnings.ReadDecoys(in);
  std::vector<int> trophies = in.ReadIDs();
  earnings.ReadPlayPoints(in);
  earnings.ReadEvents(in);

  // The trophies belong to the user and are added even if the season has been left. The mission,
  // the next round and the rank belong to the season and are then dropped.
  bool isInSeason = earnings.Book(info);
  for (int id : trophies) TrophyRoomManager::Inst().AddTrophyDataForReward(id, 1);
  if (!isInSeason) return Result::OK;
  season().matchMission.ApplyMission(mission);
  season().Next(nextSeries, nextRound, true);
  season().Result(seriesRank);
  return Result::OK;
}

Result OnSend_R_SEASON_POSTSEASON_REWARD() { return Request(R_SEASON_POSTSEASON_REWARD); }

Result OnRecv_A_SEASON_POSTSEASON_REWARD(PacketRead& in) {
  if (Result result = Answer(R_SEASON_POSTSEASON_REWARD, in); !result.isOK()) return result;
  auto next = in.ReadEnum<SeasonSeries>();
  // Starts from a copy of the reward kept so far: rank and most valuable player are replaced, and
  // the items are added behind those already there. `EndStage` stores the copy back.
  Season::ProvidedRewardInfo provided = season().rewardInfo.providedRewardInfo;
  in.Into(provided.seriesRank, provided.seriesMVP);
  std::ranges::copy(ReadItemUnits(in), std::back_inserter(provided.rewardItems));

  EndStage(provided, next);
  return Result::OK;
}

}  // namespace Net::GProtocol
