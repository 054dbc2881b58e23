#pragma once

#include "engine/base/Date.h"
#include "standin/match/MatchTeam.h"
#include "standin/season/Lines.h"

class PacketRead;

namespace StandIn {

class Session;

/// A player's current and longest streak of each of ten kinds, such as games with a hit.
using Streaks = std::array<std::pair<uint16_t, uint16_t>, 10>;

/// The user's season game as far as the client has reported it. Players have the ids by which the match knows them.
struct GameInProgress {
  static constexpr int kAway = 0, kHome = 1;

  /// How the user takes part, by `Match::PlayType` and `Match::PlayPart`. `passInning` is the first inning that they
  /// play themselves.
  struct Settings {
    uint8_t playType = 0, playPart = 0, passInning = 0;
    bool isQuick = false, usedTicket = false;
    /// The user's side in an all-star game; 0 in any other game.
    int allStarTeamID = 0;
    KEPT(playType, playPart, passInning, isQuick, usedTicket, allStarTeamID)
  };

  /// What one side has done so far.
  struct Side {
    int score() const;

    Lines lines;
    /// Keyed by inning.
    std::map<int, int> runs;
    /// Substitutions in order: the player who left, and the one who came in.
    std::vector<std::pair<int, int>> changes;
    /// The stamina of those who have pitched, in thousandths, keyed by player.
    std::map<int, uint16_t> stamina;
    int pitcher = 0, pitchCount = 0;
    uint8_t batterIndex = 0, holdCondition = 0;
    KEPT(lines, runs, changes, stamina, pitcher, pitchCount, batterIndex, holdCondition)
  };

  /// An entry of the play-by-play. Its twelve bytes are sent back to the client as they came.
  struct Play {
    /// The id by which the match knows the player. If the first of the details is not 0, he is user-created.
    int matchID() const { return details.front() ? uniqueID : playerID; }

    int playerID = 0, uniqueID = 0;
    std::array<uint8_t, 12> details{};
    KEPT(playerID, uniqueID, details)
  };

  struct Progress {
    std::array<Side, 2> sides;
    uint8_t inning = 1, half = 0, outs = 0, strikes = 0, balls = 0;
    /// For each base, the runner on it and the pitcher who is charged if he scores.
    std::array<std::pair<int, int>, 3> runners{};
    /// The winning, the losing and the saving pitcher.
    std::array<int, 3> pitchersOfRecord{};
    std::vector<Play> plays;
    /// The streaks of the user's players.
    std::map<int, Streaks> streaks;
    KEPT(sides, inning, half, outs, strikes, balls, runners, pitchersOfRecord, plays, streaks)
  };

  /// `streaks` are those with which the user's players enter the game.
  static GameInProgress Begin(const Settings& settings, MatchTeam away, MatchTeam home, int userSide,
                              std::map<int, Streaks> streaks = {});

  bool isOn() const { return !teams[kHome].players.empty(); }
  bool isAllStar() const { return settings.allStarTeamID != 0; }
  const MatchTeam& userTeam() const { return teams[userSide]; }
  const Side& user() const { return now.sides[userSide]; }
  const Side& opponent() const { return now.sides[1 - userSide]; }

  // These take over the client's reports; each throws if something in it is impossible.
  void ReadTurn(PacketRead& in);
  void OpenHalf(int inning, int half);
  /// False if one of the two is not on that side's roster.
  bool Substitute(int side, int out, int in);
  /// Lets a quick game that was broken off begin again. The client simulates such a game at once and reports it only
  /// when it is over, without the runs of each inning, so there is nothing from which to resume it.
  void RewindIfQuick();

  /// Writes the body of the answer that resumes the game.
  void Write(PacketWriter& out) const;

  // Other modes use these, too, for their messages about a running match.
  /// Makes all the substitutions that are asked for and confirms them, or makes none and refuses.
  void AnswerPlayerChange(Session& session, PacketRead& in);
  void NoteStamina(int side, int playerID, int points);
  void ReadLines(PacketRead& in, int side);
  void ReadPlaysAndRunners(PacketRead& in);
  /// The teams, with the stamina that their pitchers have left.
  std::array<MatchTeam, 2> TiredTeams() const;
  void WriteRuns(PacketWriter& out) const;
  void WriteChanges(PacketWriter& out) const;
  void WriteLines(PacketWriter& out) const;
  void WritePlays(PacketWriter& out) const;
  void WriteRunners(PacketWriter& out) const;
  /// The winning, the losing and the saving pitcher; null where there is none.
  std::array<const MatchPlayer*, 3> PitchersOfRecord() const;
  /// Writes the pitchers' ids, then whether each is awakened.
  void WritePitchersOfRecord(PacketWriter& out) const;

  Settings settings;
  std::array<MatchTeam, 2> teams;
  int userSide = kAway;
  DateTime startedAt;
  std::map<int, Streaks> openingStreaks;
  Progress now;
  KEPT(settings, teams, userSide, startedAt, openingStreaks, now)

 private:
  void Rewind();
};

}  // namespace StandIn
