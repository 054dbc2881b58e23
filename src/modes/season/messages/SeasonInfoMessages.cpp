/*
 * Finds, creates, loads and closes a season. `OnRecv_A_SEASON_INFO` decides between these paths:
 * it either rebuilds a running season or returns a client code that sends the scene to closing or
 * creating one. A rebuilt season then passes through the statuses for the user's records, the
 * computer teams' records and the schedule. Packets are read strictly in order, and a season's
 * level and club are checked before the season is touched.
 */
#include "modes/season/messages/SeasonInfoMessages.h"

#include "cards/CardManager.h"
#include "match/core/loading/TeamSections.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/messages/GameOnWire.h"
#include "modes/season/messages/RewardBlocks.h"
#include "modes/season/messages/SeasonRecordMessages.h"
#include "net/Request.h"

using enum PROTOCOL_TYPE;

namespace Net::GProtocol {
namespace {

// One club's line in the table, as sent by the server. The club has the server's id, which must be
// converted before a team can be looked up.
struct Standing {
  int teamID;
  uint8_t wins, losses, draws;
  int16_t streak;
  // The user's results against this club.
  uint8_t otherWins, otherLosses, otherDraws;
};

Standing ReadStanding(PacketRead& in) {
  Standing it;
  in.Into(it.teamID, it.wins, it.losses, it.draws, it.streak, it.otherWins, it.otherLosses, it.otherDraws);
  return it;
}

void ApplyStandings(const std::vector<Standing>& standings) {
  for (const Standing& it : standings) {
    Ptr<Season::Team> team = season().teamMgr.FindTeam(season().ConvertToUserTeamID(it.teamID));
    // Clubs that this season doesn't know are skipped; the others are still applied.
    if (!team) continue;
    team->rankInfo->ApplyTeamRecord(it.wins, it.losses, it.draws, it.streak);
    team->recordInfo.ApplyOtherRecord(it.otherWins, it.otherLosses, it.otherDraws);
    // The game count is taken from the rank info, so it has to follow `ApplyTeamRecord`.
    team->SetGameCountFromRankInfo();
  }
  // Ranking once at the end is enough, as it compares finished records. Without standings the
  // ranking stays as it was.
  if (!standings.empty()) season().teamRanking.ApplyRanking();
}

Season::ResumeInfo ReadResumeInfo(PacketRead& in) {
  // The order inside the braces is the order in the packet: inning, half of the inning, then two
  // numbers. The half is limited to 0 or 1.
  return {in.ReadByte(), Match::InningType(in.ReadInRange(0, 1)), in.ReadInt32(), in.ReadInt32()};
}

}  // namespace

Result OnSend_R_SEASON_INFO() { return Request(R_SEASON_INFO); }

Result OnRecv_A_SEASON_INFO(PacketRead& in) {
  constexpr uint16_t kHasNone = 1;
  if (Result result = Answer(R_SEASON_INFO, in); !result.isOK()) {
    // Server code 1 means that the user has no season. It is turned into `kNoSeason`, which makes
    // the scene ask for the list; other refusals go back unchanged.
    if (result.server() != kHasNone) return result;
    season().OnStatus(SeasonStatus::Create);
    return {kHasNone, kNoSeason};
  }
  // Declarators are evaluated from left to right, so the club is read before the year. The same
  // holds for level and round below.
  int teamID = in.ReadInt32(), year = in.ReadUInt16();
  auto series = in.ReadEnum<SeasonSeries>();
  int level = in.ReadByte(), round = in.ReadByte();
  auto matchStatus = in.ReadEnum<SeasonMatchStatus>();
  uint8_t derbies, allStarGames, pennantRaceRank, seriesRank;
  bool hasQualified;
  in.Into(derbies, allStarGames, pennantRaceRank, seriesRank, hasQualified);
  Season::MatchMission::Info mission = ReadMatchMission(in, /*withProgress*/ true);
  mission.comboCount = in.ReadByte();
  int actionPoints = in.ReadInt32();

  // A finished season needs no loading, so the rest of the packet stays unread. `SeasonEnd` means
  // it is already closed and a new one can be created; other values from `SeasonResult` on mean it
  // must still be closed with `R_SEASON_END`.
  if (series >= SeasonSeries::SeasonResult) {
    bool isClosed = series == SeasonSeries::SeasonEnd;
    season().OnStatus(isClosed ? SeasonStatus::Create : SeasonStatus::Ending);
    return {0, isClosed ? kNoSeason : kSeasonIsOver};
  }
  if (!Season::Utility::IsVaildSeason(level, teamID)) {
    Log::Error("[SEASON] season(year.{0}, team.{1}) data error!", year, teamID);
    return Result::Failed;
  }
  auto standings = in.ReadList([&] { return ReadStanding(in); });
  auto cards = in.ReadList([&] { return CardForm{in.ReadInt32(), ReadCondition(in), in.ReadInt16()}; });
  // The packet has this block only while a game is being played. Reading it in another state would
  // run past the data.
  auto resumeInfo = matchStatus == SeasonMatchStatus::Playing ? ReadResumeInfo(in) : Season::ResumeInfo();

  // `false` marks a season that is being resumed; `OnRecv_A_SEASON_START` passes true. The steps
  // below fill in the season set up here, so they have to come after it.
  season().Start(year, level, teamID, false);
  season().Reset(series, round, matchStatus);
  season().Result(seriesRank, pennantRaceRank, hasQualified);
  season().SetHRDerby(derbies);
  season().SetAllStar(allStarGames);
  season().SetActionPoint(actionPoints);
  season().matchMission.ApplyMission(mission);
  season().resumeInfo = resumeInfo;
  ApplyStandings(standings);
  ApplyCardForms(cards);
  // Tells the load stage that the user's own records are the next thing to fetch.
  season().OnStatus(SeasonStatus::Load_MyRecord);
  return Result::OK;
}

Result OnSend_R_SEASON_LIST() { return Request(R_SEASON_LIST); }

Result OnRecv_A_SEASON_LIST(PacketRead& in) {
  Answered(R_SEASON_LIST);
  // Holds the level flagged as newly opened. If several are flagged, the last one counts; if none
  // is, the season is told false and level 0.
  std::optional<uint8_t> newLevel;
  auto levels = in.ReadList([&] {
    Season::CreateBaseInfo level{.difficult = in.ReadByte(),
                                 .isOpenSeason = in.ReadByte(),
                                 .openCondition = in.ReadInt32(),
                                 .victoryCount = in.ReadInt32()};
    if (in.ReadBoolean()) newLevel = level.difficult;
    return level;
  });
  for (const auto& level : levels) season().createInfo.AddCreateInfo(level);
  season().createInfo.SetNewSeasonOpenState(newLevel.has_value(), newLevel.value_or(0));
  return Result::OK;
}

Result OnSend_R_SEASON_START(const SeasonSetInfo& setInfo) {
  return Request(R_SEASON_START, uint16_t(setInfo.seasonYear), uint8_t(setInfo.seasonLevel), /*any club*/ 0);
}

Result OnRecv_A_SEASON_START(PacketRead& in) {
  if (Result result = Answer(R_SEASON_START, in); !result.isOK()) return result;
  int teamID = in.ReadInt32(), year = in.ReadUInt16(), level = in.ReadByte();
  Season::MatchMission::Info mission = ReadMatchMission(in, /*withProgress*/ false);
  Career career = ReadCareer(in);
  // Checked before the cards are changed, so a bad level or club leaves their condition and
  // stamina alone.
  if (!Season::Utility::IsVaildSeason(level, teamID)) {
    Log::Error("[SEASON] season(level.{0}, team.{1}) data error!", level, teamID);
    return Result::Failed;
  }

  // All players begin the new season rested and in their best condition.
  for (const auto& card : CardManager::Inst().GetPlayers()) card->condition = ConditionState::Best;
  Season::Utility::ApplyFillFullStamina();
  season().Start(year, level, teamID, true);
  season().Reset(SeasonSeries::PennantRace, 0, SeasonMatchStatus::Waiting);
  season().matchMission.ApplyMission(mission);
  // The career is stored in the user's team, so the season must have been started with that club.
  ApplyCareer(career);
  // Without a next round the status doesn't become `Playing`.
  if (!season().ApplyNextRound()) return Result::Failed;
  season().OnStatus(SeasonStatus::Playing);
  return Result::OK;
}

Result OnSend_R_SEASON_ROUND() { return Request(R_SEASON_ROUND); }

bool OnRecv_A_SEASON_ROUND(PacketRead& in) {
  bool isLast = in.ReadBoolean();
  // The request counts as answered only with the last packet; until then more are expected.
  if (isLast) Answered(R_SEASON_ROUND);
  auto games = in.ReadList<uint16_t>([&] {
    GameOnWire game{.round = in.ReadByte()};
    GameOnWire::ReadSides(in, game.away, game.home);
    return game;
  });

  if (!season().pennantRace.isValid) Log::Error("[SEASON] Pennant-Race object isn't valid!");
  for (const GameOnWire& game : games) {
    // A game is identified by its round and both clubs, with the away club first. One that isn't
    // in the schedule is logged and skipped, and the remaining games are still applied.
    if (auto scheduled = season().pennantRace.matchSchedule.Find(game.round, game.away.teamID, game.home.teamID)) {
      game.ApplyTo(*scheduled);
    } else {
      Log::Error("[SEASON] round({0}) match({1} vs {2}) find is faild!", game.round, game.away.teamID,
                 game.home.teamID);
    }
  }
  return isLast;
}

Result OnSend_R_SEASON_END() { return Request(R_SEASON_END); }

Result OnRecv_A_SEASON_END(PacketRead& in, SeasonSeries& seriesType) {
  Result result = Answer(R_SEASON_END, in);
  // A refusal leaves `seriesType` as the caller set it.
  if (result.isOK()) seriesType = in.ReadEnum<SeasonSeries>();
  return result;
}

Result OnSend_R_SEASON_EXIT() { return Request(R_SEASON_EXIT); }

Result OnRecv_A_SEASON_EXIT(PacketRead& in) {
  if (Result result = Answer(R_SEASON_EXIT, in); !result.isOK()) return result;
  // The status is set after the cleanup, so that `None` is what remains.
  season().Cleanup();
  season().OnStatus(SeasonStatus::None);
  return Result::OK;
}

}  // namespace Net::GProtocol
