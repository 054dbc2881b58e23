/*
 * Follows one game from the client's reports and writes it out again when the client resumes it.
 * `Begin` fixes the teams and the opening streaks, and all that happens afterwards goes into
 * `now`, so that `Rewind` can start over from what `Begin` stored. Substitutions and stamina are
 * kept beside the teams and do not alter them. `now.half` is also the index of the batting side,
 * so `OpenHalf` must have set it before `ReadTurn` reads a turn of that half. Players are checked
 * against the teams when they are recorded, and the writing functions rely on that.
 */
#include "standin/season/GameInProgress.h"

#include "cards/tables/PlayerTBL.h"
#include "league/MatchTypes.h"
#include "net/ReadArray.h"
#include "standin/Answer.h"

namespace StandIn {
namespace {

// In the messages, three bytes follow each value of a player: whether he is user-created, whether he is awakened, and
// his potential. They are skipped when reading, because the teams contain the same.
constexpr int kPlayerMarks = 3;
// The index of the counter for games, which the client never reports.
constexpr int kGames = 0;

/// Reads counters; each is the player's total for this game so far.
void ReadCounters(PacketRead& in, const MatchTeam& team, Lines::Players& players) {
  // The marks are read even for a player who is then skipped, or the next entry would start at the
  // wrong byte. Since values are totals, they replace the old ones, and reading the same report
  // twice changes nothing.
  for (int left = in.ReadCount(); left > 0; --left) {
    int playerID = in.ReadInt32(), type = in.ReadByte(), value = in.ReadByte();
    in.ReadBytes(kPlayerMarks);
    if (!team.Find(playerID)) continue;
    At(players[playerID], type) = value;
    // Any reported counter shows that the player took part, so his game is counted here. This
    // comes last, so that a value sent for that index cannot stand.
    players[playerID][kGames] = 1;
  }
}

void ReadStreaks(PacketRead& in, const MatchTeam& team, std::map<int, Streaks>& streaks) {
  for (int left = in.ReadCount(); left > 0; --left) {
    int playerID = in.ReadInt32(), type = in.ReadByte();
    // The braces guarantee that the running streak is read before the longest one; function
    // arguments would have no fixed order.
    std::pair<uint16_t, uint16_t> value{in.ReadUInt16(), in.ReadUInt16()};
    in.ReadBytes(kPlayerMarks);
    if (team.Find(playerID)) At(streaks[playerID], type) = value;
  }
}

/// Writes the values that are not empty, each with its player and index before it and the player's marks after it.
/// `write` writes the value itself.
template <class Values>
void WriteValues(PacketWriter& out, const MatchTeam& team, const std::map<int, Values>& players, auto write) {
  // The entries are collected first because their number has to be written before them.
  std::vector<std::pair<int, int>> entries;
  for (const auto& [playerID, values] : players) {
    for (int type = 0; type < Count(values); ++type) {
      if (values[type] != typename Values::value_type{}) entries.emplace_back(playerID, type);
    }
  }
  out.WriteCount<uint8_t>(entries.size());
  for (auto [playerID, type] : entries) {
    // This relies on every key being a player of `team`; the functions that fill these maps look
    // him up before they add him.
    const MatchPlayer& player = *team.Find(playerID);
    out.Write(playerID, uint8_t(type));
    write(players.at(playerID)[type]);
    out.Write(player.isCreated(), player.isAwakened, player.potentialGrade);
  }
}

}  // namespace

int GameInProgress::Side::score() const {
  int sum = 0;
  for (auto [inning, scored] : runs) sum += scored;
  return sum;
}

GameInProgress GameInProgress::Begin(const Settings& settings, MatchTeam away, MatchTeam home, int userSide,
                                     std::map<int, Streaks> streaks) {
  GameInProgress game{settings, {std::move(away), std::move(home)}, userSide, DateTime::UtcNow(), std::move(streaks)};
  game.Rewind();
  return game;
}

// Replaces the whole progress, so nothing of an earlier attempt remains. The starting pitcher and
// the players in the batting order are credited with a game at once; the bench gets one only by
// coming in or through a reported counter.
void GameInProgress::Rewind() {
  now = {.streaks = openingStreaks};
  for (int side : {kAway, kHome}) {
    Side& it = now.sides[side];
    it.pitcher = teams[side].startingPitcher().playerID;
    it.lines.pitching[it.pitcher][kGames] = 1;
    for (const MatchPlayer& player : teams[side].players) {
      if (player.batterSlot < Match::kBattingOrderLength) it.lines.batting[player.playerID][kGames] = 1;
    }
  }
}

void GameInProgress::RewindIfQuick() {
  if (isOn() && settings.isQuick) Rewind();
}

// Ignores players who are not on that side, which lets `TiredTeams` use each key without checking
// it.
void GameInProgress::NoteStamina(int side, int playerID, int points) {
  if (const MatchPlayer* pitcher = teams[side].Find(playerID))
    now.sides[side].stamina[playerID] = pitcher->StaminaFromPoints(points);
}

void GameInProgress::ReadTurn(PacketRead& in) {
  // The away team bats in half 0 and the home team in half 1, so the half is the index of the
  // batting side and the other one fields.
  Side &batting = now.sides[now.half], &fielding = now.sides[1 - now.half];
  uint8_t playType, runs, stamina;
  in.Into(playType, runs, stamina, fielding.pitchCount, batting.batterIndex, now.outs, now.strikes, now.balls);
  // The number is the total for the inning so far and replaces the last one: reports of 2 and then
  // 3 runs leave 3, not 5.
  batting.runs[now.inning] = runs;
  // The report of a quick game says neither in which half inning the game ended nor who pitched last.
  if (!settings.isQuick) NoteStamina(1 - now.half, fielding.pitcher, stamina);

  // The client sends the home team's counters first, whereas the answer that resumes the game
  // starts with the away team.
  for (int side : {kHome, kAway}) ReadLines(in, side);
  ReadStreaks(in, userTeam(), now.streaks);
  ReadPlaysAndRunners(in);
  bool isCreated;
  now.pitchersOfRecord = Net::ReadArray<int, 3>(in);
  in.Into(isCreated, isCreated, isCreated);
  // These are pitchers of the user's side. If the current pitcher is among them, this later value
  // replaces the one noted above.
  for (int left = in.ReadCount(); left > 0; --left) {
    int playerID;
    in.Into(playerID, stamina, isCreated);
    NoteStamina(userSide, playerID, stamina);
  }
}

void GameInProgress::ReadLines(PacketRead& in, int side) {
  ReadCounters(in, teams[side], now.sides[side].lines.pitching);
  ReadCounters(in, teams[side], now.sides[side].lines.batting);
}

void GameInProgress::ReadPlaysAndRunners(PacketRead& in) {
  // Plays are appended, unlike counters and runs, so each report must bring only new ones.
  for (int left = in.ReadCount(); left > 0; --left)
    now.plays.push_back({in.ReadInt32(), in.ReadInt32(), Net::ReadArray<uint8_t, Play().details.size()>(in)});
  bool isCreated;
  for (auto& [runner, pitcher] : now.runners) in.Into(runner, pitcher, isCreated, isCreated);
  // The last report of a half, or of the game, may still show the count and the runners of its last play.
  if (now.outs >= Match::kOutsPerHalf) now.runners = {};
  // A count of 3 balls and 2 strikes stays, as the batter is still up; a third strike or a fourth
  // ball clears both numbers.
  if (now.strikes > 2 || now.balls > 3) now.strikes = now.balls = 0;
}

// Clears only what belongs to a half inning. Pitch counts, batting positions and lines run on
// through the game.
void GameInProgress::OpenHalf(int inning, int half) {
  now.inning = inning;
  now.half = half;
  now.outs = now.strikes = now.balls = 0;
  now.runners = {};
}

bool GameInProgress::Substitute(int side, int out, int in) {
  // Both players are checked before anything changes, so a false result leaves the game as it was.
  if (!teams[side].Find(out) || !teams[side].Find(in)) return false;
  Side& it = now.sides[side];
  it.changes.emplace_back(out, in);
  // The newcomer is credited with a game as a batter only if the player he replaces has a batting
  // line, which a pitcher outside the batting order may lack.
  if (it.lines.batting.contains(out)) it.lines.batting[in][kGames] = 1;
  if (out == it.pitcher) {
    it.lines.pitching[in][kGames] = 1;
    it.pitcher = in;
    it.pitchCount = 0;
  }
  // A substitute takes over the base of a runner he replaces. The pitcher charged with a runner
  // stays the same, so a reliever does not inherit the runs of those already on base.
  for (auto& [runner, pitcher] : now.runners) {
    if (side == now.half && runner == out) runner = in;
  }
  return true;
}

void GameInProgress::AnswerPlayerChange(Session& session, PacketRead& in) {
  uint8_t side = in.ReadInRange(0, 1);
  auto changes = in.ReadList([&] {
    std::pair<int, int> change{in.ReadInt32(), in.ReadInt32()};
    in.ReadBytes(/*user-created*/ 2);
    return change;
  });
  // The changes are tried on a copy, in order, and each sees the effect of those before it. If one
  // fails, the copy is dropped and the game stays unchanged.
  GameInProgress changed = *this;
  for (auto [left, came] : changes) {
    if (!changed.Substitute(side, left, came)) return session.Reply(kRefused);
  }
  *this = std::move(changed);
  session.Reply(kOK, side, Counted<uint8_t>(changes, [&team = teams[side]](PacketWriter& out, auto change) {
                  auto [left, came] = change;
                  out.Write(left, came, team.HasCreated(left), team.HasCreated(came));
                }));
}

std::array<MatchTeam, 2> GameInProgress::TiredTeams() const {
  std::array<MatchTeam, 2> tired = teams;
  for (int side : {kAway, kHome}) {
    for (auto [playerID, stamina] : now.sides[side].stamina) tired[side].Find(playerID)->stamina = stamina;
  }
  return tired;
}

void GameInProgress::WriteRuns(PacketWriter& out) const {
  const auto& sides = now.sides;
  // One count covers both sides, and each entry then names its own side.
  out.WriteCount<int16_t>(sides[0].runs.size() + sides[1].runs.size());
  for (uint8_t side : {0, 1}) {
    for (auto [inning, runs] : sides[side].runs) out.Write(uint8_t(inning), side, int16_t(runs));
  }
}

void GameInProgress::WriteChanges(PacketWriter& out) const {
  for (int side : {kAway, kHome}) {
    const MatchTeam& team = teams[side];
    out.WriteCount<uint8_t>(now.sides[side].changes.size());
    // The numbers start again from 1 for each side.
    for (int number = 1; auto [left, came] : now.sides[side].changes)
      out.Write(number++, left, came, team.HasCreated(left), team.HasCreated(came));
  }
}

void GameInProgress::WritePlays(PacketWriter& out) const {
  const auto& plays = now.plays;
  // The count is a single byte, so only the last 255 plays are sent. With 300 plays, `first` is 45
  // and the entries are numbered 46 to 300, keeping their places in the whole game.
  int first = std::max(Count(plays) - UINT8_MAX, 0);
  out.WriteCount<uint8_t>(Count(plays) - first);
  for (int index = first; index < Count(plays); ++index) {
    const Play& play = plays[index];
    out.Write(index + 1, play.playerID, play.uniqueID).WriteBytes(play.details);
    const MatchPlayer* player = userTeam().Find(play.matchID());
    // The same match id can occur in both teams, so a player of the user's team counts only if his
    // unique id fits too; otherwise the opponent's team is searched.
    if (!player || player->uniqueID != play.uniqueID) player = teams[1 - userSide].Find(play.matchID());
    if (player && player->created) {
      out.Write(player->created->name, player->created->mainPosition, player->created->teamNo, player->playStyle);
    } else if (const PlayerData* data = player ? PlayerTBL::GetData(player->playerID) : nullptr) {
      out.Write(data->fullName(), uint8_t(data->mainPosition), uint8_t(data->teamNo), player->playStyle);
    } else {
      // An unknown player still fills the name and the three fields after it, so that the next
      // entry stays in place.
      out.Write("", Zeros(3));
    }
  }
}

std::array<const MatchPlayer*, 3> GameInProgress::PitchersOfRecord() const {
  auto [winner, loser, saver] = now.pitchersOfRecord;
  // The comparison serves as an index: at 5 to 3 for the home team, the winner and the saver are
  // sought in `teams[1]` and the loser in `teams[0]`.
  bool hasHomeWon = now.sides[kHome].score() > now.sides[kAway].score();
  const MatchTeam &winners = teams[hasHomeWon], &losers = teams[!hasHomeWon];
  return {winners.Find(winner), losers.Find(loser), winners.Find(saver)};
}

void GameInProgress::WritePitchersOfRecord(PacketWriter& out) const {
  for (int playerID : now.pitchersOfRecord) out.Write(playerID);
  for (const MatchPlayer* pitcher : PitchersOfRecord()) out.Write(pitcher && pitcher->isAwakened);
}

void GameInProgress::WriteLines(PacketWriter& out) const {
  for (int side : {kAway, kHome}) {
    // Counters go out as single bytes, the width in which `ReadCounters` takes them in.
    auto counter = [&](int value) { out.Write(uint8_t(value)); };
    WriteValues(out, teams[side], now.sides[side].lines.pitching, counter);
    WriteValues(out, teams[side], now.sides[side].lines.batting, counter);
  }
}

void GameInProgress::WriteRunners(PacketWriter& out) const {
  const MatchTeam &batting = teams[now.half], &fielding = teams[1 - now.half];
  // Runners belong to the side at bat and the pitchers charged with them to the side in the field,
  // so each is looked up in his own team.
  for (auto [runner, pitcher] : now.runners)
    out.Write(runner, pitcher, batting.HasCreated(runner), fielding.HasCreated(pitcher));
}

void GameInProgress::Write(PacketWriter& out) const {
  const auto& [away, home] = now.sides;
  // The sections below are written from this copy, so that the players carry the stamina they have
  // left and not what they started with.
  std::array tired = TiredTeams();
  auto both = [&](auto section) {
    for (const MatchTeam& team : tired) (team.*section)(out);
  };

  out.Write(settings.playType, settings.playPart, settings.passInning, settings.isQuick, isAllStar(),
            settings.allStarTeamID, teams[kAway].starter, teams[kHome].starter, away.holdCondition, home.holdCondition,
            away.pitchCount, home.pitchCount, away.batterIndex, home.batterIndex, teams[kAway].teamID,
            teams[kHome].teamID);
  both(&MatchTeam::WriteBadges);
  both(&MatchTeam::WriteStaff);
  both(&MatchTeam::WriteStaffStats);
  out.Write(now.half, now.inning, now.outs, now.strikes, now.balls);
  WriteRuns(out);
  both(&MatchTeam::WritePlayers);
  WriteChanges(out);
  both(&MatchTeam::WriteStats);
  WriteLines(out);
  WriteValues(out, userTeam(), now.streaks, [&](auto streak) { out.Write(streak.first, streak.second); });
  WritePlays(out);
  WriteRunners(out);
  WritePitchersOfRecord(out);
  for (const MatchPlayer* pitcher : PitchersOfRecord()) out.Write(pitcher && pitcher->isCreated());
  both(&MatchTeam::WriteUniform);
  MatchTeam::WriteCreatedPlayers(out, tired);
  both(&MatchTeam::WriteBadgeBonus);
}

}  // namespace StandIn
