// In each round of the pennant race, a club plays one game or has a day off. Here are the reports that close a round,
// and the reward for the race.

#include "league/tables/SeasonSettingDifficultTBL.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/tables/SeasonRewardTables.h"
#include "net/ReadArray.h"
#include "standin/Answer.h"
#include "standin/mail/Paid.h"
#include "standin/season/Earnings.h"
#include "standin/season/League.h"
#include "standin/season/Missions.h"

using namespace StandIn;
using Season::PlayerAwardType;

namespace {

/// Adds the user's game to the statistics of both sides, as its turns reported them.
void BookUsersGame(Seasons& seasons, int lead) {
  RunningSeason& season = seasons.current;
  const GameInProgress& game = season.game;
  // The game's lines are keyed by player ID, but the season's by the unique ID of the card. Each
  // player with a line has to be in the user's team for this to work.
  auto cardOf = [&](int playerID) { return game.userTeam().Find(playerID)->uniqueID; };
  for (const auto& [playerID, line] : game.user().lines.batting) Add(season.mine.batting[cardOf(playerID)], line);
  for (const auto& [playerID, line] : game.user().lines.pitching) Add(season.mine.pitching[cardOf(playerID)], line);
  // Streaks are overwritten, not summed like the counters.
  for (const auto& [playerID, streaks] : game.now.streaks) season.streaks[cardOf(playerID)] = streaks;
  // The opponent's players have no cards of the user, so their lines stay keyed by player ID.
  season.others.Add(game.opponent().lines);

  Seasons::Career& career = seasons.career;
  Add(career.batting, Lines::Sum(game.user().lines.batting));
  Add(career.pitching, Lines::Sum(game.user().lines.pitching));
  // A lead of 3 counts as a win, -1 as a loss and 0 as a draw.
  ++(lead > 0 ? career.wins : lead < 0 ? career.losses : career.draws);
}

void CloseRound(RunningSeason& season, const RoundReport& report) {
  season.others.Add(report.lines);
  BookRound(season, report.games);
  // TakeReport lets only rounds of the pennant race through, so any other stage here means that
  // BookRound has just ended the race.
  bool isRaceOver = season.stage != SeasonSeries::PennantRace;
  RestPitchers(season, isRaceOver);
  if (!isRaceOver) return;
  // The place and the qualification are fixed once, from the final standings. A seed of 0 means
  // that the club is not in the post-season.
  Standing standing = UserStanding(season);
  season.pennantRaceRank = standing.place;
  season.hasQualified = standing.seed != 0;
}

void WriteNextRound(PacketWriter& out, const RunningSeason& season) {
  out.Write(season.round, uint8_t(season.stage), season.pennantRaceRank, season.seriesRank, season.hasQualified);
}

// A day off pays nothing and draws no new mission, so the current one stays for the next game.
void AnswerRestDay(Session& session, const RoundReport& report) {
  RunningSeason& season = session.user().Of<Seasons>().current;
  CloseRound(season, report);
  auto stamina = [&](PacketWriter& out, int uniqueID) { out.Write(uniqueID, season.FormOf(uniqueID).stamina); };
  session.Send(
      PROTOCOL_TYPE::A_SEASON_BREAKTIME, kOK, [&](PacketWriter& out) { WriteNextRound(out, season); },
      Counted<uint8_t>(CardsWithForm(session.user()), stamina));
}

// The order of steps matters. The season missions count the statistics that BookUsersGame has just
// added, and the earnings and missions still need the game's team, so the game is cleared only
// after them. The next mission is drawn last, from the season as it stands after the round.
void AnswerGameDay(Session& session, const RoundReport& report) {
  User& user = session.user();
  RunningSeason& season = user.Of<Seasons>().current;
  int lead = UsersLead(season, report.games);
  BookUsersGame(user.Of<Seasons>(), lead);
  Earnings earnings = Earnings::Pay(session.peers(), user, lead, season.game.userTeam().Find(report.mvpPlayerID));
  std::vector<MissionClear> clears = JudgeSeasonMissions(user, season);
  TirePlayers(session.peers(), season);
  season.game = {};
  CloseRound(season, report);
  season.mission = DrawGameMission(session.peers(), user, season);

  // The protocol is named here because this answer may go out while N_SEASON_MATCHEND is handled,
  // not the request itself. The lambda writes the season after all changes, so the client gets the
  // new round, stage and mission.
  session.Send(PROTOCOL_TYPE::A_SEASON_MATCHEND, kOK, earnings.result, [&](PacketWriter& out) {
    WriteNextRound(out, season);
    earnings.WritePoints(out, true);
    out.Write(user.gold, season.actionPoints, season.combo);
    WriteForms(out, user);
    out.Write(Counted<uint8_t>(clears, WriteMissionClear));
    earnings.WriteItems(out);
    WriteGameMission(out, season.mission, true);
    earnings.WriteTimes(out);
    earnings.WriteDecoys(out);
    earnings.playPoints.Write(out);
    out.WriteCount<uint8_t>(/*buffs*/ 0);
    Earnings::WriteEvents(out);
  });
}

/// After its report, the client sends the statistics of the other games in messages of their own. Only the last of
/// these books the round and gets the answer. So nothing is half booked if the connection is lost before.
void AnswerIfComplete(Session& session) {
  RunningSeason& season = session.user().Of<Seasons>().current;
  if (!season.report->clubsWithoutLines.empty()) return;
  // The report is taken out of the season before it is booked. A further N_SEASON_MATCHEND then
  // finds none and can't book the same round twice.
  RoundReport report = *std::exchange(season.report, std::nullopt);
  season.game.isOn() ? AnswerGameDay(session, report) : AnswerRestDay(session, report);
}

void TakeReport(Session& session, RoundReport report, bool isRestDay) {
  RunningSeason& season = session.user().Of<Seasons>().current;
  // The report has to fit the season: a game day needs the user's turn and a game that is on, a
  // day off needs neither to be the case. This is also what lets AnswerIfComplete tell the two
  // apart by the game alone.
  if (season.stage != SeasonSeries::PennantRace || IsUsersTurn(season) == isRestDay ||
      season.game.isOn() == isRestDay || season.game.isAllStar() || !IsWholeRound(season, report.games))
    return session.Reply(kRefused);
  // The lines of the user's own game are already known from its turns. With five games of which
  // one is the user's, the report waits for eight clubs. If no other game was played, it is
  // complete at once.
  for (const PlayedGame& game : report.games) {
    if (!game.HasTeam(season.teamID)) report.clubsWithoutLines.insert({game.away.teamID, game.home.teamID});
  }
  season.report = std::move(report);
  AnswerIfComplete(session);
}

struct Award {
  PlayerAwardType type;
  int ranking, playerID, teamID;
};

/// What the user earns by the awards of the team's players.
struct AwardPay {
  int forMvp = 0, forGloves = 0, forOthers = 0;
  std::vector<ItemUnit> items;
  std::vector<int> trophies;
};

AwardPay PayAwards(User& user, const std::vector<Award>& awards) {
  const RunningSeason& season = user.Of<Seasons>().current;
  constexpr int kLeagueWithoutDH = 2;
  // An award type in this set pays nothing more. Series_MVP is in it from the start because it is
  // paid with the post-season reward.
  std::set<PlayerAwardType> settled{PlayerAwardType::None, PlayerAwardType::Series_MVP};
  if (UserStanding(season).league == kLeagueWithoutDH) settled.insert(PlayerAwardType::Golden_DH);

  AwardPay pay;
  for (const Award& award : awards) {
    // The insertion comes last in the condition, so that an award of another club or a lower
    // ranking doesn't use up the type for the user's own player.
    if (award.teamID != season.teamID || award.ranking != 1 || !settled.insert(award.type).second) continue;
    // The trophy doesn't depend on the table below, so it is granted even if there is no row with
    // gold and an item.
    if (auto trophy = GrantTrophy(user, award.type)) pay.trophies.push_back(*trophy);
    const SeasonPlayerRewardData* row = SeasonPlayerRewardTBL::GetData(award.type, award.ranking);
    if (!row) continue;
    int& sum = IsGoldenGlove(award.type)                   ? pay.forGloves
               : award.type == PlayerAwardType::Season_MVP ? pay.forMvp
                                                           : pay.forOthers;
    sum += season.Scaled(row->gold);
    pay.items.push_back(row->item);
  }
  user.GiveUntold(kGoldItem, pay.forMvp + pay.forGloves + pay.forOthers);
  return pay;
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_SEASON_MATCHEND) {
  // Braces evaluate their elements from left to right, so the list is read before the number that
  // follows it.
  TakeReport(session, {in.ReadList([&] { return PlayedGame::Read(in); }), in.ReadInt32()}, false);
}

ANSWER(PROTOCOL_TYPE::R_SEASON_BREAKTIME) {
  in.ReadByte();
  auto games = in.ReadList([&] {
    PlayedGame game = PlayedGame::ReadHead(in);
    // These flags come away first, while ReadHead reads home first.
    in.Into(game.away.isAwakened, game.home.isAwakened);
    return game;
  });
  TakeReport(session, {games}, true);
}

ANSWER(PROTOCOL_TYPE::N_SEASON_MATCHEND) {
  RunningSeason& season = session.user().Of<Seasons>().current;
  if (!season.report) return;
  // This has to be a copy. A club is struck off the season's set at its first line, but its other
  // lines in this message, batting and pitching, still have to be accepted. A later message that
  // repeats the club is skipped.
  std::set<int> due = season.report->clubsWithoutLines;
  for (Lines::Players* players : {&season.report->lines.batting, &season.report->lines.pitching}) {
    for (int left = in.ReadCount(); left > 0; --left) {
      int playerID = in.ReadInt32(), club = Season::Utility::GetSeasonTeamIDFromPlayerID(season.level, playerID);
      // The values are read even for a club that isn't due, so that the next entry starts at the
      // right place.
      auto values = Net::ReadArray<uint16_t, Counters().size()>(in);
      if (!due.contains(club)) continue;
      std::ranges::copy(values, (*players)[playerID].begin());
      season.report->clubsWithoutLines.erase(club);
    }
  }
  AnswerIfComplete(session);
}

ANSWER(PROTOCOL_TYPE::R_SEASON_REWARD) {
  User& user = session.user();
  Seasons& seasons = user.Of<Seasons>();
  RunningSeason& season = seasons.current;
  auto awards =
      in.ReadList([&] { return Award{in.ReadEnum<PlayerAwardType>(), in.ReadByte(), in.ReadInt32(), in.ReadInt32()}; });
  if (season.stage != SeasonSeries::PennantResult) return session.Reply(kRefused);

  AwardPay pay = PayAwards(user, awards);
  // The reward for the race goes in front of the items for awards.
  if (const auto* row = SeasonPennantRaceRewardTBL::GetData(season.pennantRaceRank, season.level))
    pay.items.insert(pay.items.begin(), row->rewardItems.begin(), row->rewardItems.end());
  GrantByMail(user, pay.items);
  // Where there is no post-season, first place in the race is the victory of that level. Otherwise
  // winning the final counts it.
  if (!season.setting().isHasPostSeason && season.pennantRaceRank == 1) ++seasons.victories[season.level];
  // Leaving the stage PennantResult also makes a second request for this reward fail the check
  // above.
  season.MoveTo(season.hasQualified ? SeasonSeries::PostSeason_C : SeasonSeries::SeasonResult);
  session.Reply(kOK, uint8_t(season.stage), pay.forMvp, int{season.pennantRaceRank}, pay.forGloves, pay.forOthers,
                Units(pay.items), Counted<uint8_t>(pay.trophies));
}
