/*
 * Keeps a match between two users who bat in turns, and writes it for the client. `Begin` sets up
 * the teams and opens the first half inning, `ReadPlay` takes over what the client reports, and
 * `CloseHalf` settles the half and opens the next one unless the match is over. `now.half` is the
 * side at bat and also indexes teams, sides and users, so `1 - now.half` is the side in the field.
 */
#include "standin/turnversus/TurnMatch.h"

#include "match/core/GameScore.h"
#include "modes/turnversus/TurnVersusManager.h"
#include "modes/turnversus/tables/TurnVersusDefineTBL.h"
#include "net/ReadArray.h"
#include "standin/Answer.h"

using enum TurnVersusDefineTBL::Type;

namespace StandIn {
namespace {

constexpr int kAway = GameInProgress::kAway, kHome = GameInProgress::kHome;
// Where these values stand in a play's details.
constexpr int kInning = 1, kHalf = 2, kSituation = 3, kRunsBattedIn = 8;

// Both users must still exist, or `at` throws.
void WriteUsers(PacketWriter& out, const TurnMatch& match, const Peers& peers) {
  const User &away = peers.users.all().at(match.users[kAway]), &home = peers.users.all().at(match.users[kHome]);
  out.Write(away.teamName, home.teamName, away.userKey, home.userKey, away.teamNo, home.teamNo, away.nation,
            home.nation);
}

void WritePowers(PacketWriter& out, const GameInProgress& game) {
  for (const MatchTeam& team : game.teams) out.Write(team.Power(true), team.Power(false));
}

void WriteCourse(PacketWriter& out, const GameInProgress& game) {
  game.WriteRuns(out);
  // Taken once, so that players and stats describe the same state. The players of both teams go
  // out before the stats of either.
  std::array teams = game.TiredTeams();
  for (const MatchTeam& team : teams) team.WritePlayers(out);
  for (const MatchTeam& team : teams) team.WriteStats(out);
  game.WriteChanges(out);
  game.WriteLines(out);
  game.WritePlays(out);
}

void WriteCreatedPlayersAndBonuses(PacketWriter& out, const GameInProgress& game) {
  MatchTeam::WriteCreatedPlayers(out, game.teams);
  for (const MatchTeam& team : game.teams) team.WriteBadgeBonus(out);
}

}  // namespace

// Counts and table rows are matched by position alone. If the first two rows pay 10 and 30, counts
// of 2 and 1 earn 2 * 10 + 1 * 30 = 50 points.
int PointsFor(const PlayCounts& counts) {
  int points = 0;
  for (int row = 0; const auto& kind : TurnVersusActivePointTBL::Rows())
    points += AtOrEmpty(counts, row++) * kind.ActivePoint;
  return points;
}

TurnMatch TurnMatch::Begin(uint32_t id, const User& away, int awayRoster, const User& home, int homeRoster) {
  // The client assumes that the first pitcher of the rotation has started the match.
  constexpr int kStarter = 0;
  TurnMatch match{id, {away.userKey, home.userKey}};
  match.game = GameInProgress::Begin({}, MatchTeam::OfUser(away, awayRoster, true, kStarter),
                                     MatchTeam::OfUser(home, homeRoster, true, kStarter), kAway);
  // The table decides in which inning the match starts.
  match.game.OpenHalf(TurnVersusDefineTBL::GetData(Start_Match_Inning), kAway);
  match.turnBeganAt = DateTime::UtcNow();
  return match;
}

PlayCounts TurnMatch::PlaysOf(int side, int firstInning) const {
  using PointType = TurnVersusManager::PointType;
  PlayCounts counts{};
  auto add = [&](PointType type, int times) {
    // Slots are counted from `HIT`, which has slot 0. `Max` marks a play that has no slot, and
    // would index wrongly.
    if (type != PointType::Max) counts[ToInt(type) - ToInt(PointType::HIT)] += times;
  };
  for (const GameInProgress::Play& play : game.now.plays) {
    if (play.details[kHalf] != side || play.details[kInning] < firstInning) continue;
    add(TurnVersusManager::GetActivePointType(Match::GameSituationType(play.details[kSituation])), 1);
    // A play can count twice: a home run that brings in three runs adds 1 to its own kind and 3 to
    // `RBI`.
    add(PointType::RBI, play.details[kRunsBattedIn]);
  }
  return counts;
}

// Falls below 0 when the time is up; nothing here ends the turn by itself.
double TurnMatch::secondsLeftOfTurn() const {
  TimeSpan allowed = TimeSpan::FromDays(TurnVersusDefineTBL::GetData(Delete_Game_Day));
  return (turnBeganAt + allowed - DateTime::UtcNow()).totalSeconds();
}

void TurnMatch::ReadPlay(PacketRead& in) {
  GameInProgress::Progress& now = game.now;
  GameInProgress::Side &batting = now.sides[now.half], &fielding = now.sides[1 - now.half];
  // These two don't go straight into the state: the runs belong to the current inning, and the
  // stamina to the pitcher in the field.
  uint8_t runs, stamina;
  in.Into(runs, now.outs, now.strikes, now.balls, stamina, fielding.pitchCount, batting.batterIndex);
  // The report holds the runs of the inning so far, so it replaces the number instead of adding to
  // it.
  batting.runs[now.inning] = runs;
  game.NoteStamina(1 - now.half, fielding.pitcher, stamina);
  // The pitchers of record only count at the end of the match, when they are sent again.
  in.ReadBytes(now.pitchersOfRecord.size() * (sizeof(int) + sizeof(bool)));
  for (int side : {kAway, kHome}) game.ReadLines(in, side);
  game.ReadPlaysAndRunners(in);
}

// Judges the half inning that `now` points to, so it has to be asked before the next half is
// opened.
bool TurnMatch::IsDecided() const {
  return Match::GameScore{.inning = game.now.inning,
                          .awayScore = game.now.sides[kAway].score(),
                          .homeScore = game.now.sides[kHome].score(),
                          .inningType = Match::InningType(game.now.half),
                          .inningLimit = TurnVersusDefineTBL::GetData(ExtentionInningCount)}
      .IsGameEnd(game.now.outs);
}

// Needs `latestRuns` of the half that has just ended, while `now` still points to it.
void TurnMatch::NameDecidingPitchers() {
  GameInProgress::Progress& now = game.now;
  const GameInProgress::Side &batting = now.sides[now.half], &fielding = now.sides[1 - now.half];
  int lead = batting.score() - fielding.score();
  if (lead == 0) now.pitchersOfRecord = {};
  // A lead no larger than the runs of this half was gained in it. At 5 to 3 after three runs, the
  // side was behind 2 to 3, so the pitchers change. After one run it already led 4 to 3, and the
  // earlier pitchers stay.
  if (lead > 0 && lead <= latestRuns) now.pitchersOfRecord = {batting.pitcher, fielding.pitcher};
}

void TurnMatch::CloseHalf() {
  GameInProgress::Progress& now = game.now;
  // Must be set first, since the choice of pitchers compares the lead with it.
  latestRuns = now.sides[now.half].runs[now.inning];
  NameDecidingPitchers();
  turnBeganAt = DateTime::UtcNow();
  isPushed = false;
  isOver = IsDecided();
  // The half is 0 for away and 1 for home, so the inning only goes up after the home half: 3 + 0
  // stays 3, 3 + 1 gives 4. A finished match keeps its last inning and half.
  if (!isOver) game.OpenHalf(now.inning + now.half, 1 - now.half);
}

void TurnMatch::WriteDetails(PacketWriter& out, const Peers& peers) const {
  out.Write(id, isOver, game.now.inning, game.now.half);
  WriteUsers(out, *this, peers);
  out.Write(game.teams[kAway].starter, game.teams[kHome].starter);
  WritePowers(out, game);
  game.WritePitchersOfRecord(out);
  WriteCourse(out, game);
  auto [winner, loser, saver] = game.PitchersOfRecord();
  // The client gets the saver before the loser, unlike the order in which they are unpacked. A
  // missing pitcher is written as false.
  for (const MatchPlayer* pitcher : {winner, saver, loser}) out.Write(pitcher && pitcher->isCreated());
  WriteCreatedPlayersAndBonuses(out, game);
}

void TurnMatch::WriteTurn(PacketWriter& out, const Peers& peers) const {
  const GameInProgress::Progress& now = game.now;
  const auto& [away, home] = now.sides;
  out.Write(id, now.inning, now.half, now.outs, now.strikes, now.balls);
  WriteUsers(out, *this, peers);
  // Writes one section for both teams before the next section starts.
  for (auto section : {&MatchTeam::WriteBadges, &MatchTeam::WriteStaff, &MatchTeam::WriteStaffStats}) {
    for (const MatchTeam& team : game.teams) (team.*section)(out);
  }
  WritePowers(out, game);
  for (const MatchTeam& team : game.teams) team.WriteUniform(out);
  // The points are those of the side at bat, from the whole match so far.
  out.Write(away.batterIndex, home.batterIndex, game.teams[kAway].starter, game.teams[kHome].starter,
            away.holdCondition, home.holdCondition, away.pitchCount, home.pitchCount, PointsFor(PlaysOf(now.half)));
  WriteCourse(out, game);
  game.WriteRunners(out);
  WriteCreatedPlayersAndBonuses(out, game);
}

}  // namespace StandIn
